import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['{src,art,page,server,build,screens,tests}/**/*.test.ts'],
    globalSetup: 'build/beforeTests.ts',
    testTimeout: 20_000,
  },
});
