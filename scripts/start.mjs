import { spawn } from 'node:child_process';
import { install, node, root } from './install.mjs';

install();

const fieldServer = 'http://localhost:4600/';
const own = process.env.EXPO_PUBLIC_SERVER;
const env = { ...process.env, EXPO_PUBLIC_SERVER: own || fieldServer, EXPO_NO_TELEMETRY: '1' };
const parts = [spawn(node, ['node_modules/expo/bin/cli', 'start', '--web', ...process.argv.slice(2)], options())];
if (!own) parts.push(spawn(node, ['fieldserver/main.ts'], options()));

function options() {
  return { cwd: root, stdio: 'inherit', env };
}

const stop = () => {
  for (const part of parts) part.kill();
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
for (const part of parts) {
  part.on('exit', (code) => {
    stop();
    process.exitCode ||= code ?? 0;
  });
}
