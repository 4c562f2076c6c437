import { test } from 'vitest';
import { clock, timers } from '#engine';

test.fails('a timer that throws fails the test', () => {
  const fail = () => {
    throw new Error('on purpose');
  };
  timers.once(10, fail, fail);
  clock.tick(100);
});
