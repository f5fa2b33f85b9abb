import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { install, node, root } from './install.mjs';

install();

const address = new URL(process.env.EXPO_PUBLIC_SERVER || 'http://localhost:4600/');
// With the "/" that many forget.
const server = address.href;
const isDemonstration = isFieldServer(address);
const env = {
  ...process.env,
  EXPO_PUBLIC_SERVER: server,
  EXPO_PUBLIC_FIELD_SERVER: isDemonstration ? server : '',
  EXPO_NO_TELEMETRY: '1',
  // `npx expo install --check` lists packages with newer versions.
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
};
// The key "a" and the QR code open the application's own build, because Expo Go can't run it.
const build = ['--dev-client', '--scheme', `vn.quellora.${process.env.EXPO_PUBLIC_EDITION || 'demo'}`];
const expo = ['node_modules/expo/bin/cli', 'start', '--web', ...build];
const parts = [spawn(node, [...expo, ...process.argv.slice(2)], options())];
if (isDemonstration) parts.push(spawn(node, ['fieldserver/main.ts'], options()));
else console.log(`The application uses ${server}, which is not the demonstration server of this computer`);

/**
 * Whether the address is that of the demonstration server on this computer. A phone uses the computer's network
 * address.
 */
function isFieldServer({ hostname, port }) {
  const addresses = Object.values(networkInterfaces()).flatMap((all = []) => all.map(({ address }) => address));
  return port === '4600' && ['localhost', ...addresses].includes(hostname);
}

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
