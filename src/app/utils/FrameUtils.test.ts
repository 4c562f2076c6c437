import { expect, test } from 'vitest';
import { clock, Handler } from '#engine';
import { FrameUtils } from './FrameUtils';

test('a trigger counts 60 frames a second, and ends with its caller', () => {
  const ran: string[] = [];
  const caller = {};
  const wait = (name: string, owner = caller) => new Handler(owner, () => ran.push(name));
  FrameUtils.regTrigger(-1, wait('never'));
  FrameUtils.regTrigger2(10, wait('at once'));
  FrameUtils.regTrigger2(2000, wait('after 120'));
  FrameUtils.regTrigger(120, wait("another caller's", {}));
  clock.tick(1000 / 60);
  expect(ran).toEqual(['at once']);
  clock.tick((1000 / 60) * 118);
  expect(ran).toHaveLength(1);
  FrameUtils.remove2Caller(caller);
  clock.tick(1000 / 60);
  expect(ran).toEqual(['at once', "another caller's"]);
});
