import { dirname } from 'node:path/posix';
import { nameOf, type References } from './References';

const isTest = (file: string): boolean => file.endsWith('.test.ts');
/** Of each changed file, those with most to do with it. Shared code is used by hundreds. */
const TESTS_PER_FILE = 6;
/** What the sheet of all components shows, which this test draws. */
const KIT = /^(?:art\/kit|screens\/(?:components|kit|sheet)|src\/app\/components)\//;
const KIT_TEST = 'tests/kit.test.ts';

/** The tests that a change can break first. */
export function testsOf(changed: readonly string[], references: References): string[] {
  const tests = changed.flatMap(file => {
    if (isTest(file)) return file;
    const nearest = references.nearest(file, isTest).slice(0, TESTS_PER_FILE);
    return [...testsBeside(file, references), ...nearest, ...(KIT.test(file) ? [KIT_TEST] : [])];
  });
  return [...new Set(tests)];
}

/**
 * The few tests of a folder are for all its files, and for those of folders in it without tests. Where there are more,
 * each is for the file of its name.
 */
function testsBeside(file: string, references: References, folder = dirname(file)): string[] {
  // These play the whole game.
  if (file.startsWith('tests/')) return [];
  const tests = [...references.files].filter(path => isTest(path) && dirname(path) === folder);
  if (!tests.length && folder.includes('/')) return testsBeside(file, references, dirname(folder));
  return tests.length <= TESTS_PER_FILE ? tests : tests.filter(test => nameOf(test) === nameOf(file));
}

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
