import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import { withoutPage } from './build/load.mjs';

/** Only against hangs: on a busy machine everything takes many times as long. */
const HANGS = { testTimeout: 900_000, hookTimeout: 900_000, expect: { poll: { timeout: 120_000 } } };

const END_TO_END = 'tests/e2e/**/*.test.ts';

/** Started last, these would run on alone for minutes. */
const LONGEST =
  /\/tests\/(?:countdowns|doubleTap|lostAnswers|tour|updates)\/|\/(?:activityKinds|coveredControls|guideWaysOut|kit|playback|redPointsDone)\./;

class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isLong = ({ moduleId }: TestSpecification) => LONGEST.test(moduleId);
    const sorted = await super.sort(files);
    return [...sorted.filter(isLong), ...sorted.filter(file => !isLong(file))];
  }
}

export default defineConfig({
  test: {
    sequence: { sequencer: LongestFirst },
    projects: [
      {
        plugins: [withoutPage],
        test: {
          name: 'unit',
          // Keeps transformed modules between runs: transforming the whole game takes longer than most test files.
          experimental: { fsModuleCache: true },
          include: ['{src,art,page,server,build,screens,tests}/**/*.test.ts'],
          exclude: [END_TO_END],
          globalSetup: ['build/beforeTests.ts', 'build/bundleTests.ts', 'tests/lostAnswers/total.ts'],
          setupFiles: 'tests/setup.ts',
          runner: 'tests/BundledRunner.ts',
          // In other time zones computer players have other names, and summer time makes a week longer or shorter.
          env: { TZ: 'UTC' },
          // With a process on each core, the garbage collector's helper threads cost more than they bring. A larger nursery
          // saves a tenth of the time.
          execArgv: ['--no-parallel-scavenge', '--max-semi-space-size=64'],
          ...HANGS,
        },
      },
      {
        // End-to-end tests in a real browser. Each one is heavy.
        test: {
          name: 'e2e',
          include: [END_TO_END],
          globalSetup: ['tests/buildForTests.ts', 'build/bundleTests.ts'],
          runner: 'tests/BundledRunner.ts',
          maxWorkers: 3,
          maxConcurrency: 2,
          sequence: { groupOrder: 1 },
          // On a busy machine a tap may come too late.
          retry: 1,
          ...HANGS,
        },
      },
    ],
  },
});
