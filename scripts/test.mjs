import { install, node, run } from './install.mjs';

install();
run(node, ['node_modules/jest/bin/jest.js', ...process.argv.slice(2)]);
