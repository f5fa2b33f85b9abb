import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { accounts, firstPassword } from './data/people.ts';
import { startFieldServer } from './server.ts';

const { url } = await startFieldServer({ port: 4600, file: join(tmpdir(), 'quellora-fieldserver.db') });
const names = accounts.map(({ loginName }) => loginName).join(', ');
console.log(`The demonstration field server listens on ${url} (accounts: ${names}; password: ${firstPassword})`);
