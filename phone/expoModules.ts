// Stands in for Expo's native modules. Which functions they have is read from their Kotlin and Swift.
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { answers } from './expoAnswers.ts';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './expoClasses.ts';
import { fail } from './fail.ts';

const root = join(import.meta.dirname, '..');
const sources = { android: 'android/src/main/**/*.kt', ios: 'ios/**/*.swift' };

/** Returns the native code of each package of Expo. */
const nativeCodes = (platform: keyof typeof sources) =>
  globSync('node_modules/expo{,-*}', { cwd: root }).map((folder) =>
    globSync(join(folder, sources[platform]), { cwd: root })
      .map((file) => readFileSync(join(root, file), 'utf8'))
      .join('\n'),
  );

/** The native code offers a function as `Function("name")`, or marks it with `@JS`. */
const isFunction = (name: string, code: string) =>
  new RegExp(`Function(<[^(]*>)?\\(\\s*"${name}"|@JS\\b[^{=]*\\bfunc? ${name}\\b`).test(code);

export function expo(platform: keyof typeof sources) {
  const codes = nativeCodes(platform);
  const make = (name: string) => {
    const code = codes.find((text) => text.includes(`"${name}"`));
    if (!code) return undefined;
    return new Proxy(new NativeModule(), {
      get(module, member: string) {
        if (member in module) return Reflect.get(module, member);
        const answer = answers[name]?.[member];
        if (isFunction(member, code))
          return answer ?? (member.endsWith('Async') ? async () => undefined : () => undefined);
        // Expo names classes with a capital letter. The other members are constants.
        if (/^[A-Z][a-z]/.test(member)) return answer ?? SharedObject;
        // The application may catch the error of a call to a missing function, so the run ends here.
        if (answer instanceof Function || member.endsWith('Async'))
          fail(`${name}.${member} does not exist on ${platform}`);
        return answer;
      },
    });
  };
  const made: Record<string, object | undefined> = {};
  const modules = new Proxy(made, {
    get(_, name: string) {
      made[name] ??= make(name);
      return made[name];
    },
  });
  const getViewConfig = () => ({
    validAttributes: {},
    directEventTypes: { topCameraReady: { registrationName: 'onCameraReady' } },
  });
  return { EventEmitter, NativeModule, SharedObject, SharedRef, modules, getViewConfig };
}
