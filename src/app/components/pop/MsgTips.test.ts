import { beforeEach, expect, test } from 'vitest';
import { _R } from '#core/observer/_R';
import { R } from '#core/R';
import { clock, type RichText, Stage, tweens } from '#engine';
import { MsgTips } from './MsgTips';

_R.startup(new Stage());
beforeEach(() => {
  MsgTips.clear();
  R.app.topLayer.destroyChildren();
});

const shown = () => R.app.topLayer.children;
const heights = () => shown().map(toast => Math.round(toast.y));

test('a toast rises, fades out and is removed', () => {
  MsgTips.tipsInfo('获得金币');
  expect(shown()[0]).toMatchObject({ y: 650, visible: true, mouseEnabled: false });
  clock.tick(400);
  expect(shown()[0]).toMatchObject({ alpha: 1, y: 610 });
  clock.tick(500);
  expect(shown()[0].alpha).toBeLessThan(0.8);
  clock.tick(230);
  expect([shown().length, MsgTips.m_pQueue.length, tweens.count]).toEqual([0, 0, 0]);
});

test('a new toast moves the older ones up, and the fifth replaces the first', () => {
  MsgTips.tipsError('1');
  clock.tick(300);
  MsgTips.tipsError('2');
  expect(heights()).toEqual([590, 650]);
  clock.tick(300);
  expect(heights()).toEqual([560, 620]);
  for (const text of ['3', '4']) MsgTips.tipsError(text);
  // The first has risen and keeps its place.
  expect(heights()).toEqual([560, 530, 590, 650]);
  MsgTips.tipsError('5');
  expect(shown().map(toast => (toast.childAt(1) as RichText).content)).toEqual(['2', '3', '4', '5']);
  expect(heights()).toEqual([470, 530, 590, 650]);
});

test("a toast is as wide as its text, up to the stage's width", () => {
  for (const text of ['', '<color=ff0000>十五个字是三百六十加六十</color>', '很长的'.repeat(10)]) MsgTips.alog(text);
  expect(shown().map(toast => toast.width)).toEqual([498, 498, 750]);
});
