import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: { include: ['{src,art,server,build,screens,tests}/**/*.test.ts'], testTimeout: 20_000 },
});
