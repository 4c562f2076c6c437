import { beforeEach, expect, test, vi } from 'vitest';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { clock, type RichText } from '#engine';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import '../../../../tests/stage';
import { AwardMsgTips } from './AwardMsgTips';

const play = vi.spyOn(SoundUtils, 'play').mockImplementation(() => {});
beforeEach(() => {
  R.app.topLayer.destroyChildren();
  play.mockClear();
});

const lines = () => R.app.topLayer.children;
const gold = (num: number) => ({ item: { attr: Kind.Gold, id: 0, num } });

test('a reward line rises, fades out and is removed after 1.5 seconds', () => {
  AwardMsgTips.tipsAwards([gold(123456)]);
  const [line] = lines();
  expect((line.childAt(2) as RichText).content).toBe('金币 X12.34万');
  const { y } = line;
  clock.tick(1000);
  expect([y - line.y, line.alpha]).toEqual([60, 1]);
  clock.tick(520);
  expect([lines().length, AwardMsgTips.m_pQueue.length]).toEqual([0, 0]);
});

test('of six reward lines at once the last four are shown, the newest lowest, and each plays its sound', () => {
  AwardMsgTips.tipsAwards([1, 2, 3, 4, 5, 6].map(gold));
  const heights = lines().map(({ y }) => Math.round(y));
  expect([lines().length, heights, play.mock.calls.length]).toEqual([4, [341, 465, 590, 662], 6]);
  AwardMsgTips.tipsAwards([]);
  expect(play).toHaveBeenCalledTimes(6);
});

test('a custom text is centred, with the icon after it', () => {
  AwardMsgTips.tipsAwards([gold(1)], '送给好友<color=ff0000>一颗心</color>');
  const [, icon, text] = lines()[0].children;
  const width = (text as RichText).contentWidth;
  expect([text.x + width / 2, icon.x]).toEqual([300, 310 + width / 2]);
});
