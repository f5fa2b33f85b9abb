// Checks that imports only point downwards, and that there are no circular ones.
import { existsSync, globSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/**
 * From the lowest layer to the highest. The longest path that matches a file decides its layer. Folders that match only
 * `src` are features.
 */
const layers = [
  ['src/editions/config', 'src/storage/tables', 'src/core/format/read.ts'],
  ['src/platform', 'src/core/session/record.ts'],
  ['src/Themes'],
  ['src/core'],
  ['src/storage'],
  ['src/core/session', 'src/core/messages'],
  ['src/components'],
  ['src/photos'],
  ['src/inputs'],
  ['src/reports/kit'],
  ['src/core/screens', 'src/components/gallery', 'src'],
  ['src/core/shell', 'index.ts'],
];
const features = layers.length - 2;

const root = dirname(import.meta.dirname);
const files = globSync('{src/**/*.{ts,tsx},index.ts}', { cwd: root }).filter(
  (file) => !/\.test\.tsx?$|\.fake\.tsx?$/.test(file),
);

const layerOf = (file: string) => {
  let found = { length: -1, layer: 0 };
  layers.forEach((paths, layer) => {
    for (const path of paths) {
      if ((file === path || file.startsWith(`${path}/`)) && path.length > found.length) {
        found = { length: path.length, layer };
      }
    }
  });
  return found.layer;
};

/** The folder of a feature: the first one below `src`, `src/editions`, `src/core/screens` or a wing of the reports. */
const featureOf = (file: string) =>
  file.match(/^src\/(?:core\/screens|reports\/[^/]+|editions)\/[^/]+|^src\/[^/]+/)?.[0] ?? file;

const endings = ['', '.ts', '.tsx', '/index.ts', '/index.tsx'];
const webEndings = ['.web.ts', '.web.tsx', '/index.web.ts', '/index.web.tsx', ...endings];

function resolve(from: string, name: string): string | undefined {
  const path = name.startsWith('@/') ? join('src', name.slice(2)) : join(dirname(from), name);
  const found = (from.includes('.web.') ? webEndings : endings).find(
    (end) => /\.\w+$/.test(path + end) && existsSync(join(root, path + end)),
  );
  return found === undefined ? undefined : path + found;
}

const imports = new Map<string, string[]>();
for (const file of files) {
  const text = readFileSync(join(root, file), 'utf8').replaceAll(/^import type [^;]*;/gm, '');
  const names = [...text.matchAll(/(?:from|import|require\(|import\()\s*'((?:\.|@\/)[^']*)'/g)].map((m) => m[1] ?? '');
  const found = names.map((name) => resolve(file, name)).filter((path) => path !== undefined && path !== file);
  imports.set(file, found as string[]);
}

const faults: string[] = [];

for (const [file, targets] of imports) {
  const layer = layerOf(file);
  for (const target of targets) {
    if (layerOf(target) > layer) faults.push(`${file} imports ${target}, which lies above it`);
    if (file.startsWith('src/core/shell') && layerOf(target) === features && !/\/(routes|root)\.tsx?$/.test(target)) {
      faults.push(`${file} imports ${target}: the shell knows a feature by its routes only`);
    }
  }
}

/** Reports each circular import once, with its path. */
function circles(graph: Map<string, Iterable<string>>) {
  const done = new Set<string>();
  const path: string[] = [];
  const visit = (node: string) => {
    const start = path.indexOf(node);
    if (start >= 0) {
      faults.push(`a circle: ${[...path.slice(start), node].join(' → ')}`);
      return;
    }
    if (done.has(node)) return;
    path.push(node);
    for (const next of graph.get(node) ?? []) visit(next);
    path.pop();
    done.add(node);
  };
  for (const node of graph.keys()) visit(node);
}

circles(imports);

const wingOf = (file: string) => file.match(/^src\/reports\/[^/]+/)?.[0];

const between = new Map<string, Set<string>>();
for (const [file, targets] of imports) {
  if (layerOf(file) !== features) continue;
  const own = featureOf(file);
  for (const target of targets) {
    if (layerOf(target) !== features) continue;
    if (wingOf(file) && wingOf(target) && wingOf(file) !== wingOf(target)) {
      faults.push(`${file} imports ${target}: what two wings need lies in src/reports/kit`);
    }
    if (featureOf(target) !== own) {
      between.set(own, (between.get(own) ?? new Set()).add(featureOf(target)));
    }
  }
}
circles(between);

/** The data of other wings that a wing's reports may import. */
const shared: Record<string, string[]> = {
  display: ['otherBrands/', 'materials/products.'],
  kit: ['materials/products.'],
  prices: ['display/products.'],
  sellIn: ['stock/inventory.'],
};

for (const [file, targets] of imports) {
  const own = wingOf(file)?.replace('src/reports/', '');
  if (!own) continue;
  for (const target of targets) {
    const [, wing] = target.match(/^src\/storage\/([^/]+)\//) ?? [];
    if (!wing || wing === own || !existsSync(join(root, 'src/reports', wing))) continue;
    if (!shared[own]?.some((data) => target.startsWith(`src/storage/${data}`))) {
      faults.push(`${file} imports ${target}: the data of another wing, which \`shared\` does not name`);
    }
  }
}

const allRoutes = 'src/core/shell/routes.ts';

/** The file that defines each route name. If two files define the same name, one would silently replace the other. */
const named = new Map<string, string>();
for (const file of files.filter((name) => name.endsWith('/routes.ts'))) {
  const text = readFileSync(join(root, file), 'utf8');
  const isMerged = [...imports].some(([other, targets]) => targets.includes(file) && /\/routes\.ts$/.test(other));
  if (!isMerged && file !== allRoutes) faults.push(`no \`routes.ts\` merges ${file}: its screens do not open`);
  for (const [, name = ''] of text.matchAll(/^ {2}(\w+): /gm)) {
    const other = named.get(name);
    if (other) faults.push(`${file} gives a screen the name ${name}, which ${other} has given already`);
    named.set(name, file);
  }
}

for (const fault of faults) console.error(fault);
console.log(`${files.length} files, ${faults.length} faults of imports`);
process.exitCode = faults.length ? 1 : 0;
