import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { accounts, firstPassword } from './data/people.ts';
import { startFieldServer } from './server.ts';

const { values } = parseArgs({ options: { scale: { type: 'string', default: '1' } } });
const file = join(tmpdir(), 'quellora-fieldserver.db');
const { url } = await startFieldServer({ port: 4600, scale: Number(values.scale), file });
const names = accounts.map(({ login }) => login).join(', ');
console.log(`The demonstration field server listens on ${url} (accounts: ${names}; password: ${firstPassword})`);
