/*
 * Starts the demonstration server from the command line on port 4600, with its database file in
 * the system's temporary folder, and prints the address and the accounts.
 */
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { accounts, firstPassword } from './data/people.ts';
import { startFieldServer } from './server.ts';

const { values } = parseArgs({ options: { scale: { type: 'string', default: '1' } } });
const file = join(tmpdir(), 'quellora-fieldserver.db');
const { url } = await startFieldServer({ port: 4600, scale: Number(values.scale), file }).catch((error) => {
  // An occupied port ends in a hint and exit code 1. Other errors keep their stack.
  if (error.code !== 'EADDRINUSE') throw error;
  console.error('Port 4600 is taken: `npm start` already runs, and shows the application at http://localhost:8081/');
  process.exit(1);
});
const names = accounts.map(({ login }) => login).join(', ');
console.log(`The demonstration field server listens on ${url} (accounts: ${names}; password: ${firstPassword})`);
