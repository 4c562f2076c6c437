import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Problem } from './problem';

/** Texts by file path. */
type Texts = ReadonlyMap<string, string>;
/** Whether "Class" or "Class.member" can be reached by name in the running game. */
type Exists = (name: string) => boolean;

/** One file a feature, one "Class.member" a line. Whoever builds a member imports it and removes its line. */
const AWAITED_FOLDER = 'build/check/awaited';
/** Declares the calls by name, and passes the start-up lists to them. */
const REGISTRY = 'src/core/features.ts';

const CALL = /\b(?:askFeature|callFeature|tellFeature|hasFeature)(?:<[^()]*>)?\(\s*(?:'([^']*)'|([^,)]*))/g;
const EXPORT = /^export (?:abstract )?(?:class|const) (\w+)/gm;

/** Checks the game's calls by name against the lists of awaited members. */
export function checkAwaitedMembers(exists: Exists): Problem[] {
  const isCode = (file: string) => file.endsWith('.ts') && !file.endsWith('.test.ts') && file !== REGISTRY;
  const lists = readFolder(AWAITED_FOLDER, file => file.endsWith('.txt'));
  return compareCalls(readFolder('src', isCode), lists, exists);
}

/** Every call needs an entry; every entry needs a call, and a member that does not exist yet. */
export function compareCalls(code: Texts, lists: Texts, exists: Exists): Problem[] {
  const entries = [...lists].flatMap(([file, text]) => (text.match(/\S+/g) ?? []).map(name => ({ file, name })));
  const awaited = new Set(entries.map(({ name }) => name));
  const exported = new Set([...code.values()].flatMap(text => [...text.matchAll(EXPORT)].map(([, name]) => name)));
  const called = new Set<string>();
  const problems: Problem[] = [];
  for (const [file, text] of code) {
    for (const [, name, expression] of text.matchAll(CALL)) {
      called.add(name);
      if (name === undefined) problems.push({ file, node: expression, reason: 'a call by name needs a plain string' });
      else if (exists(name)) problems.push({ file, node: name, reason: 'exists: import it, or use a port' });
      else if (!awaited.has(name)) problems.push({ file, node: name, reason: `is not listed in ${AWAITED_FOLDER}/` });
    }
  }
  for (const { file, name } of entries) {
    const [owner] = name.split('.');
    const report = (reason: string) => problems.push({ file, node: name, reason });
    if (exists(name)) report('exists now: remove this line');
    else if (!called.has(name)) report('nothing calls it: remove this line');
    else if (exported.has(owner) && !exists(owner)) report(`${owner} is written, but never passed to \`collect\``);
  }
  return problems;
}

function readFolder(folder: string, accepts: (file: string) => boolean): Texts {
  const names = existsSync(folder) ? readdirSync(folder, { recursive: true, encoding: 'utf8' }) : [];
  const files = names.map(name => join(folder, name)).filter(accepts);
  return new Map(files.sort().map(file => [file, readFileSync(file, 'utf8')]));
}
