import { nameOf, type References } from './References';

const isTest = (file: string): boolean => file.endsWith('.test.ts');
/** Of each changed file, those with most to do with it. Shared code is used by hundreds. */
const TESTS_PER_FILE = 6;

/** The tests that a change can break first. */
export const testsOf = (changed: readonly string[], references: References): string[] => [
  ...new Set(
    changed.flatMap(file => (isTest(file) ? file : references.nearest(file, isTest).slice(0, TESTS_PER_FILE))),
  ),
];

const SCREEN = /^(?:src\/app\/view|screens\/app)\/(\w+)\//;
/** Files of one feature, of which screens may show something. */
const FEATURE =
  /^(?:src\/app\/(?:model|data|controllers)|server\/(?:game\/features|tables)|src\/formats\/messages|tests\/openings)\//;

/** The folders of the screens that a change can break. */
export function screensOf(changed: readonly string[], references: References): string[] {
  const nearest = changed.flatMap(file =>
    FEATURE.test(file) ? references.nearest(file, other => SCREEN.test(other)).slice(0, 1) : file,
  );
  return [...new Set(nearest.flatMap(file => SCREEN.exec(file)?.[1] ?? []))];
}

/** The names of changed views and of what they consist of: "ShopMain" for `ShopMainView.ts` and its screen. */
export const viewsOf = (changed: readonly string[]): string[] => [
  ...new Set(changed.filter(file => SCREEN.test(file) && !isTest(file)).map(nameOf)),
];
