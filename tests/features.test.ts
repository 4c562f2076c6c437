import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import '#core/main';
import '#generated/views';
import { CLEARED, CONTROLLERS, FIRST_REQUESTS, hasFeature, MODELS, VIEW_CONTROLLERS } from '#core/features';

const sources = execFileSync('git', ['ls-files', 'src/app'], { encoding: 'utf8' }).split('\n').filter(Boolean);
const made = new Set(
  sources.flatMap(file =>
    [...readFileSync(file, 'utf8').matchAll(/^export (?:class|const) (\w+)/gm)].map(([, name]) => name),
  ),
);

// Those that live among their views have to call `collect` themselves.
test('the start-up finds every feature of its lists that exists', () => {
  const requests = FIRST_REQUESTS.split(' ')
    .map(request => request.split(':').at(-1))
    .join(' ');
  const names = [MODELS, VIEW_CONTROLLERS, CONTROLLERS, CLEARED, requests]
    .join(' ')
    .split(' ')
    .map(what => what.split('.')[0]);
  expect(names.filter(name => made.has(name) && !hasFeature(name))).toEqual([]);
});
