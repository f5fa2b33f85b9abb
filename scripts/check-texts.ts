// Checks that texts for the user are made by `phrase` if a value may be missing. A plain template would say "null".
import { dirname, relative } from 'node:path';
import type { Expression, Node } from 'typescript/ast';
import { isElementAccessExpression, isTaggedTemplateExpression, isTemplateExpression } from 'typescript/ast/is';
import { API, type Type, TypeFlags } from 'typescript/sync';

const root = dirname(import.meta.dirname);
const api = new API({ cwd: root });
const [opened] = api.createSnapshot({ openFiles: [`${root}/index.ts`] }).operation.openedFiles ?? [];
if (!opened) throw new Error('index.ts belongs to no project');
const { program, checker } = opened.project;

/** Texts for the user have Vietnamese letters, or punctuation that keys, addresses and SQL don't have. */
const isForPeople = (text: string) => /[À-ỹ]|: | - | \(/.test(text);

/**
 * Whether a value is a text that may be missing. Numbers are ignored, because most are tested before. An entry of a
 * list only counts if it may be null, because its type always has undefined.
 */
function mayBeMissing(value: Expression, type: Type | undefined): boolean {
  const kinds = type?.isUnionType() ? type.getTypes() : [];
  const has = (flags: number) => kinds.some((kind) => kind.flags & flags);
  return has(TypeFlags.StringLike) && has(isElementAccessExpression(value) ? TypeFlags.Null : TypeFlags.Nullable);
}

const faults: string[] = [];
for (const path of program.getSourceFileNames()) {
  const file = relative(root, path);
  // Only developers see the gallery.
  if (!file.startsWith('src/') || /\.test\.|\/gallery\//.test(file)) continue;
  const source = program.getSourceFile(path);
  const values: Expression[] = [];
  const visit = (node: Node) => {
    if (isTemplateExpression(node) && !isTaggedTemplateExpression(node.parent)) {
      const words = [node.head, ...node.templateSpans.map(({ literal }) => literal)].map(({ text }) => text);
      if (isForPeople(words.join('…'))) values.push(...node.templateSpans.map(({ expression }) => expression));
    }
    node.forEachChild(visit);
  };
  source?.forEachChild(visit);
  const types = values.length ? checker.getTypeAtLocation(values) : [];
  for (const [index, value] of values.entries()) {
    if (!mayBeMissing(value, types[index])) continue;
    const line = source?.text.slice(0, value.getStart()).split('\n').length;
    faults.push(`${file}:${line} tells people "${value.getText()}", which may be missing: phrase\`…\``);
  }
}
api.close();

for (const fault of faults) console.error(fault);
console.log(`${faults.length} texts with holes`);
process.exitCode = faults.length ? 1 : 0;
