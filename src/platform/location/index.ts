export * from './index.fake';
