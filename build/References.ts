import { readFileSync } from 'node:fs';
import { basename, posix } from 'node:path';

/** By these names files meet without an import: messages, notifications, screens and functions. */
const NAME = /\b(?:ProtoDef|EEvent|SkinEnum|EFuncType)\.\w+/g;
const QUOTED = /'([^'\s]+)'/g;
const VIEW = /^src\/app\/(?:view|components)\//;
/** Lists that name every feature: they lead from one to all others. */
const LIST = /^(?:src\/(?:enums|formats|generated|app\/session)|screens|tests\/(?!.*\.test\.ts))/;
/** A list with more references belongs to no feature: it leads only to files of its own name. */
const MAX_REFERENCES_OF_LIST = 50;
const STEPS = 5;
const NEGLIGIBLE = 1e-4;
/** What has a smaller part of the best one's weight is left out. */
const RELATED = 0.1;

/** A screen and its view, or the server's parts of a feature, bear the same name in each folder. */
export const nameOf = (file: string): string => basename(file).replace(/(?<=.)(View)?(\.test)?\.ts$/, '');

/** Which source files refer to each other: by imports, by the class name of a view, and by the names of ids. */
export class References {
  readonly files: ReadonlySet<string>;
  readonly #links = new Map<string, Set<string>>();
  /** How many references each file contains, and how many others have to it. */
  readonly #counts = new Map<string, number>();
  readonly #views: ReadonlyMap<string, string>;

  constructor(files: readonly string[], read = (file: string) => readFileSync(file, 'utf8')) {
    this.files = new Set(files);
    this.#views = new Map(files.filter(file => VIEW.test(file)).map(file => [basename(file, '.ts'), file]));
    for (const file of files) {
      const text = read(file);
      for (const [, quoted] of text.matchAll(QUOTED)) {
        const other = this.#find(file, quoted);
        if (!other) continue;
        this.#link(file, other);
        for (const end of [file, other]) this.#counts.set(end, (this.#counts.get(end) ?? 0) + 1);
      }
      for (const [name] of text.matchAll(NAME)) this.#link(file, name);
      this.#link(file, nameOf(file), true);
    }
  }

  /**
   * The wanted files that have most to do with one, best first. Each file passes its weight on to all that it is linked
   * with, in equal parts: so a link counts the more, the fewer share it.
   */
  nearest(file: string, isWanted: (path: string) => boolean): string[] {
    if (LIST.test(file) && this.#counts.get(file)! > MAX_REFERENCES_OF_LIST)
      return [...this.#links.get(nameOf(file))!].filter(isWanted);
    const scores = new Map<string, number>();
    let weights = new Map([[file, 1]]);
    for (let step = 0; step < STEPS; step++) {
      const next = new Map<string, number>();
      for (const [node, weight] of weights) {
        if (weight < NEGLIGIBLE) continue;
        const links = this.#links.get(node) ?? new Set();
        for (const other of links) next.set(other, (next.get(other) ?? 0) + weight / links.size);
      }
      for (const [path, weight] of next) if (isWanted(path)) scores.set(path, (scores.get(path) ?? 0) + weight);
      weights = next;
    }
    const best = Math.max(...scores.values());
    return [...scores.keys()]
      .filter(path => scores.get(path)! >= best * RELATED)
      .sort((a, b) => scores.get(b)! - scores.get(a)!);
  }

  #link(file: string, other: string, isName = false): void {
    if (other === file || LIST.test(other)) return;
    this.#add(file, other);
    if (isName || !LIST.test(file)) this.#add(other, file);
  }

  #add(from: string, to: string): void {
    if (!this.#links.has(from)) this.#links.set(from, new Set());
    this.#links.get(from)!.add(to);
  }

  #find(file: string, quoted: string): string | undefined {
    if (this.#views.has(quoted)) return this.#views.get(quoted);
    const path = quoted.startsWith('.') ? posix.join(posix.dirname(file), quoted) : `src/${quoted.replace('#', '')}`;
    return [path, `${path}.ts`, `${path}/index.ts`].find(each => this.files.has(each));
  }
}
