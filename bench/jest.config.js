module.exports = { ...require('../jest.config.js'), rootDir: '..', testMatch: ['<rootDir>/src/**/*.bench.ts'] };
