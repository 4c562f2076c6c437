import { posix } from 'node:path';

/** Where a path names its feature. */
const FEATURE_IN_PATH = [
  /^src\/app\/view\/(\w+)\//,
  /^screens\/app\/(\w+)\//,
  /^src\/app\/(?:model|data|controllers)\/(\w+?)(?:Model|Data|Ctrl|Requests)\./,
  /^(?:server\/game\/features|server\/tables|src\/formats\/messages|tests\/openings)\/(\w+)\./,
];

/** The features that changed files belong to, in lower case: "daily" for `DailyModel.ts`. */
export function featuresOf(changed: readonly string[]): string[] {
  const names = changed.flatMap(path => FEATURE_IN_PATH.flatMap(pattern => pattern.exec(path)?.[1] ?? []));
  return [...new Set(names.map(name => name.toLowerCase()))];
}

/** The tests that changed, that bear the name of a changed file or feature, or that stand beside a file without its own. */
export function testsOf(changed: readonly string[], tests: readonly string[]): string[] {
  const features = featuresOf(changed);
  const ownTestOf = (path: string) => path.replace(/(\.test)?\.ts$/, '.test.ts');
  const own = changed.map(ownTestOf);
  const folders = own.filter(test => test.endsWith('.test.ts') && !tests.includes(test)).map(posix.dirname);
  return tests.filter(
    test =>
      own.includes(test) ||
      folders.includes(posix.dirname(test)) ||
      features.some(feature => test.toLowerCase().includes(feature)),
  );
}
