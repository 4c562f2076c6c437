/** Helpers for modules that are found by folder: `import.meta.glob('./*.ts', { eager: true })`. */

/** The result of an eager `import.meta.glob`: modules by path. */
export type Modules = Readonly<Record<string, unknown>>;

/** The default exports with their paths, sorted by path. A module without a default export is a helper, and left out. */
export function defaultsByFile<T>(modules: Modules): [file: string, value: T][] {
  return Object.keys(modules)
    .sort()
    .flatMap(file => {
      const value = (modules[file] as { default?: T }).default;
      return value === undefined ? [] : [[file, value] as [string, T]];
    });
}

/** The default exports, sorted by path. A module may export a list of them. */
export const defaultsOf = <T>(modules: Modules): T[] =>
  defaultsByFile<T | readonly T[]>(modules).flatMap(([, value]) => value) as T[];

/** Merges default exports that are records. A key that two files have is an error; `what` names it: "text". */
export function mergeDefaults<T>(what: string, modules: Modules): Record<string, T> {
  const merged: Record<string, T> = {};
  const owners = new Map<string, string>();
  for (const [file, record] of defaultsByFile<Record<string, T>>(modules))
    for (const [key, value] of Object.entries(record)) {
      if (owners.has(key)) throw new Error(`${what} ${key} is defined twice: in ${owners.get(key)} and in ${file}`);
      owners.set(key, file);
      merged[key] = value;
    }
  return merged;
}
