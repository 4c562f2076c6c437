import '#generated/views';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { ItemTipsCtrl } from '#app/controllers/ItemTipsCtrl';
import { RewardShowData } from '#app/data/RewardShowData';
import { RoleData } from '#app/data/RoleData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import '#app/manager/panels';
import { announceLevelUp } from '#app/manager/popup/levels';
import { RoleModel } from '#app/model/RoleModel';
import { GameConst } from '#client/GameConst';
import { SDKUtils } from '#client/native/SDKUtils';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { prop } from '../../../../server/tables/give';
import { Item } from '../../../../server/tables/items';
import { click } from '../../../../tests/click';
import { changeRow } from '../../../../tests/rows';
import { stage, tap } from '../../../../tests/stage';
import type { FuncNoticeView } from './FuncNoticeView';
import type { ItemTips } from './ItemTips';
import type { LevelRewardView } from './LevelRewardView';

ItemTipsCtrl.register();

let guided = 0;
beforeEach(() => {
  vi.restoreAllMocks();
  ViewMgr.close(true);
  PopUpMgr.clear();
  GameConst.client = GameConst.ClientEnum.H5;
  RoleData.level = 60;
  guided = 0;
  vi.spyOn(ports.guide, 'checkGuideAfterViews').mockImplementation(() => void guided++);
});

const top = <View>() => ViewMgr.view as View;
const rise = (oldLevel: number, nowLevel: number): LevelRewardView => {
  announceLevelUp(oldLevel, nowLevel);
  clock.tick(600);
  return top();
};
const icons = ({ rewardList }: LevelRewardView) => rewardList.children.map(icon => (icon as ItemIcon).data.num);

test('the level-up window shows all rewards, and then the unlocked functions', () => {
  RoleData.level = 14;
  const view = rise(12, 14);
  expect([view.$viewName, view.myView.visible, view.funBox.visible, view.btn_adv.visible]).toEqual([
    ...['LevelRewardView', true, true, false],
  ]);
  expect([view.fucName.text, RewardShowData.levelUp]).toEqual(['无尽之塔', null]);
  ViewMgr.history();
  clock.tick(100);
  const notice = top<FuncNoticeView>();
  expect([notice.$viewName, notice.funcName.text, guided]).toEqual(['FuncNoticeView', '无尽之塔', 1]);
  clock.tick(3100);
  expect([ViewMgr.view, RewardShowData.newFunData]).toEqual([null, null]);
});

test('after a jump of several levels, one notice shows the first new function', () => {
  rise(12, 17);
  ViewMgr.history();
  clock.tick(100);
  expect(top<FuncNoticeView>().funcName.text).toBe('无尽之塔');
  clock.tick(5000);
  expect(ViewMgr.view).toBeNull();
});

test('a level that rises while another waits is announced in its place', () => {
  PopUpMgr.setLock();
  announceLevelUp(7, 8);
  announceLevelUp(8, 12);
  PopUpMgr.openLock();
  clock.tick(600);
  const { oldLevel, nowLevel } = top<LevelRewardView>();
  expect([oldLevel.text, nowLevel.text]).toEqual(['8', '12']);
});

test('the growth fund opens by itself once a day at most', () => {
  const opened = vi.spyOn(ports.activities, 'openFunction').mockReturnValue(true);
  for (const level of [18, 19, 20]) {
    rise(level, level + 1);
    // The notice of a new function may follow.
    for (; ViewMgr.view; clock.tick(600)) ViewMgr.history();
  }
  expect(opened.mock.calls).toEqual([[EFuncType.GroupGift, { isSysPop: true }]]);
});

test('rewards of several levels are merged without changing the table rows', () => {
  const first = icons(rise(16, 18));
  ViewMgr.close(true);
  PopUpMgr.clear();
  expect([first.length, icons(rise(16, 18))]).toEqual([2, first]);
});

test('the rewards of many levels are all in sight', () => {
  const goods = [Item.Gold, Item.Diamond, Item.Exp, Item.GuildExp, Item.VipExp, Item.Score, Item.GuildCoin];
  changeRow('RewalevelCfg', 91, { reWard: goods.map(id => prop(id)) });
  const { rewardList } = rise(90, 91);
  const [left, right] = [0, rewardList.width].map(x => rewardList.toStage(x, 0).x);
  expect([rewardList.numChildren, left >= 0, right <= stage.width]).toEqual([goods.length, true, true]);
});

test("a tap on a new level's reward shows what it is, and closes nothing", () => {
  const view = rise(60, 61);
  tap(view.rewardList.childAt(0)!);
  clock.tick(600);
  expect([top<ItemTips>().$viewName, view.destroyed]).toEqual(['ItemTips', false]);
});

test('a watched advertisement is rewarded and closes the level-up window', () => {
  GameConst.client = GameConst.ClientEnum.Wx;
  let watched!: (result: { code: number }) => void;
  vi.spyOn(SDKUtils, 'openVideoAd').mockImplementation((_, callback, target) => {
    watched = callback.bind(target as never) as typeof watched;
  });
  const view = rise(60, 61);
  click(view.btn_adv);
  watched({ code: 0 });
  expect(ViewMgr.view).toBe(view);
  watched({ code: 1 });
  expect(view.destroyed).toBe(true);
});

test('a tap beside the level-up window opens the reminder of the advertisement', () => {
  GameConst.client = GameConst.ClientEnum.Wx;
  const notify = vi.spyOn(R, 'notifyView');
  const view = rise(60, 61);
  notify.mockClear();
  click(ViewMgr.mask);
  expect([notify.mock.calls[0][0], view.destroyed, stage.width]).toEqual([EEvent.Tips, false, 750]);
});

test('the level-up window offers the advertisement on the very level that opens it', () => {
  GameConst.client = GameConst.ClientEnum.Wx;
  RoleData.level = 4;
  RoleModel.onLevelUp({ level: 5, exp: 0 });
  clock.tick(600);
  expect(top<LevelRewardView>().btn_adv.visible).toBe(true);
});

test("in the mini-game host a tap outside opens the advertisement's reminder, and closes nothing", () => {
  GameConst.client = GameConst.ClientEnum.Wx;
  const view = rise(60, 61);
  const posted = vi.spyOn(R, 'notifyView').mockImplementation(() => {});
  click(view.bgImg);
  expect([posted.mock.calls.map(([name]) => name), view.destroyed]).toEqual([[EEvent.Tips], false]);
});
