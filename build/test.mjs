// npm test: everything that has to hold before a change is taken. With names it runs only those tests.
import { spawnSync } from 'node:child_process';

const names = process.argv.slice(2);
const steps = [`npx --no-install vitest run ${names.join(' ')}`];
if (!names.length) steps.unshift('npm run -s check');

for (const step of steps) {
  const { status } = spawnSync(step, { shell: true, stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}
