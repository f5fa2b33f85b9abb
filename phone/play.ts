// Starts a release bundle with stand-ins for the native side: `node phone/play.ts android|ios BUNDLE SERVER`.
import { readFileSync } from 'node:fs';
import process from 'node:process';
import vm from 'node:vm';
import { playDay } from './day.ts';
import { becomePhone, startApplication } from './engine.ts';
import { expo } from './expoModules.ts';
import { fail } from './fail.ts';
import { reactModules } from './reactModules.ts';

const [platform, bundle, server] = process.argv.slice(2) as ['android' | 'ios', string, string];

// By itself, Node would first print the line of the error, which for a worklet is its whole code.
process.on('uncaughtException', (error) => fail(`${error?.stack ?? error}`));
// Attendance needs a clock in Vietnam's time zone.
process.env.TZ = 'Asia/Ho_Chi_Minh';
becomePhone({ expo: expo(platform), nativeModuleProxy: {}, __turboModuleProxy: reactModules(platform, server) });
vm.runInThisContext(readFileSync(bundle, 'utf8'), { filename: bundle });
startApplication();
await playDay();
process.exit();
