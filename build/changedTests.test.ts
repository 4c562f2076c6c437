import { expect, test } from 'vitest';
import { testsOf } from './changedTests';

const TESTS = ['src/engine/tree/Node.test.ts', 'src/engine/tree/tree.test.ts', 'tests/daily.test.ts'];

test.each([
  ['src/engine/tree/Node.ts', [TESTS[0]]],
  ['src/engine/tree/Look.ts', [TESTS[0], TESTS[1]]],
  ['src/app/model/DailyModel.ts', [TESTS[2]]],
  ['server/game/features/daily.ts', [TESTS[2]]],
  ['tests/daily.test.ts', [TESTS[2]]],
  ['docs/tools.md', []],
])('a changed %s selects the tests %j', (path, expected) => {
  expect(testsOf([path], TESTS)).toEqual(expected);
});
