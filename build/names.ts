import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';

export const NAMES = 'docs/names.md';
const MODELS = 'src/app/model';
const MESSAGES = 'src/formats/messages';
const FEATURES = 'server/game/features';
/** A file with fewer of a model's messages than this part of the most is left out. */
const SHARED = 0.2;

const INTRODUCTION = `# Names of features

The client's names are fixed, the server's say what a feature is. This table joins them by the messages that they share. \`node build/run.mjs build/names.ts\` writes it.

Code outside this project may use the client's names. So keep them, also where they are misspelt, and keep members that nothing here calls.

| client model | view folder | server features | messages | what it does |
|---|---|---|---|---|
`;

/** Writes the table of names. */
export default function main(): void {
  writeFileSync(NAMES, namesPage());
}

export function namesPage(): string {
  const messages = idsByFile(MESSAGES, /\[ProtoDef\.(\w+)\]/g);
  const features = idsByFile(FEATURES, /\[ProtoDef\.(\w+)\]/g);
  const rows = [...idsByFile(MODELS, /\b(?:ProtoDef|P)\.(\w+)/g, registered)].flatMap(([model, ids]) => {
    if (!model.endsWith('Model') || !ids.size) return [];
    return `| ${[model, folderOf(model), sharing(features, ids), sharing(messages, ids), purposeOf(model)].join(' | ')} |\n`;
  });
  return INTRODUCTION + rows.join('');
}

/** The part of a model in which it names its own messages. It may also follow those of others. */
const registered = (text: string): string =>
  (/static register\(.*?\n {2}\}/s.exec(text)?.[0] ?? '').replaceAll(/registerProxy\([^;]*;/g, '');

/** The message ids in each source file of a folder, by the file's name. */
function idsByFile(folder: string, pattern: RegExp, partOf = (text: string) => text): Map<string, Set<string>> {
  const files = readdirSync(folder).filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  return new Map(
    files.sort().map(file => {
      const text = partOf(readFileSync(`${folder}/${file}`, 'utf8'));
      return [basename(file, '.ts'), new Set([...text.matchAll(pattern)].map(([, id]) => id))];
    }),
  );
}

/** The files that share the most ids. */
function sharing(files: ReadonlyMap<string, Set<string>>, ids: ReadonlySet<string>): string {
  const counts = [...files].map(([name, own]) => [name, [...own].filter(id => ids.has(id)).length] as const);
  const most = Math.max(...counts.map(([, count]) => count));
  return counts
    .filter(([, count]) => count && count >= most * SHARED)
    .sort(([, a], [, b]) => b - a)
    .map(([name]) => name)
    .join(', ');
}

const folderOf = (model: string): string =>
  readdirSync('src/app/view')
    .filter(folder => model.toLowerCase().startsWith(folder.toLowerCase()))
    .sort((a, b) => b.length - a.length)[0] ?? '';

/** The first sentence of the comment above the class. */
function purposeOf(model: string): string {
  const text = readFileSync(`${MODELS}/${model}.ts`, 'utf8');
  const comment = /\/\*\*((?:(?!\*\/).)*)\*\/\s*export class \w+Model\b/s.exec(text)?.[1] ?? '';
  return comment
    .replaceAll(/\s*\n \* ?|\s+/g, ' ')
    .trim()
    .replace(/(?<=\.) .*/, '');
}
