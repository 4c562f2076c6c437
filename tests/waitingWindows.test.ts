import { beforeAll, expect, test, vi } from 'vitest';
import { BattleStudio } from '#app/battle/play/BattleStudio';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { RewardShowData } from '#app/data/RewardShowData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { ScreenShow } from '#app/manager/ScreenShow';
import type { AwardTips } from '#app/view/tips/AwardTips';
import { Ctrl } from '#core/Ctrl';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { files } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { PanelType } from '#enums/view';
import { standingOf } from '../server/game/features/ladder';
import { addVipExp } from '../server/game/features/vip';
import { reward } from '../server/game/goods';
import { tables } from '../server/tables';
import { prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { showActivity } from './activityKinds/kindCase';
import * as game from './quietGame';

game.useGame();

const NEW_LEVEL = 'LevelRewardView';
const NEW_VIP_LEVEL = 'VipLevelUp';
const OFFER = 'TriggerGiftMain';
/** The windows that may open unasked, and those of a reward and of a new best rank, which they must not cover. */
const WINDOWS = [NEW_LEVEL, NEW_VIP_LEVEL, OFFER, 'FuncNoticeView', 'AwardTips', 'JJCArenaRankUp'];
const LOTTERY = 6209001;
/** This level brings an offer. */
const LEVEL = 60;

/** What was open each time that a view opened. */
const openings: { windows: string[]; isBusy: boolean }[] = [];

class Openings extends Ctrl {
  protected override readonly routes = {
    [EEvent.AddNewView]: () => {
      const names = ViewMgr.openViews.map(view => view.constructor.name);
      const windows = names.filter(name => WINDOWS.includes(name));
      openings.push({ windows, isBusy: ports.battle.isInBattle || ScreenShow.isPlaying });
    },
  };
}
beforeAll(() => Openings.register());

async function prepare(): Promise<void> {
  SevenLoginData.popPanel = true;
  await game.setLevel(LEVEL - 1);
  // The sample player has passed the level before.
  delete game.me().record.kept.triggerGifts;
  await game.pass(3000);
  while (game.topView()) await game.tap('btn_close');
}

/** Brings a level with its offer, and a VIP level. */
async function rise(): Promise<void> {
  addVipExp(game.me(), 2400);
  await game.giveGoods({ attr: RoleAttrEnum.Exp, id: 0, num: tables.RoleUpCfg.get(LEVEL - 1)!.exp });
  await game.pass(1000);
}

async function startFight(): Promise<void> {
  await game.tap('战役');
  await game.tap('btn_fight', 'HangUpView');
  await game.tap('挑战', 'HangUpSureView');
}

/** Waits for the buttons of a draw, and closes the shows of rare heroes. */
async function reveal(): Promise<void> {
  while (!game.sees('btn_callTen') || game.topView() === 'CallRareHeroShow') {
    await game.pass(500);
    if (game.topView() === 'CallRareHeroShow') await game.tap('img_bg', 'CallRareHeroShow');
  }
}

const ALL = [NEW_LEVEL, OFFER, NEW_VIP_LEVEL];

test.each<[what: string, windows: string[], play: () => Promise<unknown>]>([
  [
    'a fight',
    ALL,
    async () => {
      await startFight();
      await game.tap('btnFight', 'BattleSetView');
      await rise();
      await game.skipBattle();
    },
  ],
  [
    'the result of a skipped fight',
    ALL,
    async () => {
      await startFight();
      await game.tap('跳过战斗');
      await game.tap('btnFight', 'BattleSetView');
      await rise();
    },
  ],
  [
    'a fight that brings a new best rank',
    ALL,
    async () => {
      const own = standingOf(game.me());
      Object.assign(own, { bestRank: 9999, opponents: [game.server.game.computers.at(-1)!.rid] });
      for (const rival of game.server.game.computers) standingOf(rival).point = own.point + 1;
      await game.openFunction(EFuncType.JJC);
      for (const button of ['挑战', '挑战', '挑战']) await game.tap(button, game.topView());
      await rise();
      await game.skipBattle();
      await game.tap('确定');
      await game.see('JJCArenaRankUp');
    },
  ],
  [
    'a draw and the next one',
    ALL,
    async () => {
      await game.setGoods(prop(Item.HighTicket, 30));
      await game.openFunction(EFuncType.FZ_ZhaoHuan);
      await game.tap('btn_once');
      await rise();
      await reveal();
      await game.tap('btn_callTen');
      await reveal();
      await game.tap('确定');
    },
  ],
  [
    'a reward',
    ALL,
    async () => {
      R.notifyView(EEvent.AchievementView);
      await game.tap('领取');
      await rise();
    },
  ],
  [
    'a jump to another page',
    ALL,
    async () => {
      await rise();
      await game.openFunction(EFuncType.ThresHold);
    },
  ],
  [
    'a reconnect',
    ALL,
    async () => {
      await rise();
      await game.reconnect();
    },
  ],
  [
    // No lesson is interrupted for a new level.
    'a lesson',
    [OFFER, NEW_VIP_LEVEL],
    async () => {
      await game.resetGuide(GuideId.Market);
      await game.until(game.isAsking);
      await rise();
      await game.followGuide(GuideId.Market, async () => game.topView() === NEW_VIP_LEVEL && closeTop());
    },
  ],
])('windows that open unasked come one at a time, and none is lost: %s', async (_, windows, play) => {
  await prepare();
  openings.length = 0;
  await play();
  for (let taps = 0; taps < 12 && game.topView(); taps++) await closeTop();
  const opened = openings.filter(({ windows }) => windows.length);
  expect(opened.filter(({ windows, isBusy }) => isBusy || windows.length > 1)).toEqual([]);
  const names = opened.flatMap(({ windows }) => windows);
  expect(names.filter(name => ALL.includes(name)).sort()).toEqual(windows);
});

async function closeTop(): Promise<void> {
  game.tapAt({ x: 4, y: 4 });
  await game.pass(1500);
}

test('a window that is wanted while a page loads opens as soon as the page is there', async () => {
  await prepare();
  const load = vi.spyOn(files, 'loadScene').mockReturnValueOnce();
  R.notifyView(EEvent.AchievementView);
  const [page] = load.mock.calls;
  load.mockRestore();
  await rise();
  expect(game.topView()).toBeUndefined();
  files.loadScene(...page);
  await game.until(() => game.topView() === NEW_LEVEL);
});

const explore = async (): Promise<void> => {
  await game.openFunction(EFuncType.FastExp);
  await game.tap('btn_buy', 'FastExpView');
};

test.each<[what: string, open: () => Promise<unknown>]>([
  [
    'a reward',
    async () => {
      await game.openFunction(EFuncType.DailyTasks);
      await game.tap('领取');
      await game.see('AwardTips');
    },
  ],
  [
    'an offer',
    async () => {
      PopUpMgr.addPopPanel(PanelType.GrowthFund);
      await game.see('ActivityMainView');
    },
  ],
  [
    "a draw's result",
    async () => {
      await game.setGoods(prop(Item.HighTicket, 30));
      await game.openFunction(EFuncType.FZ_ZhaoHuan);
      await game.tap('btn_once');
      await reveal();
    },
  ],
  [
    "a battle's result",
    async () => {
      await startFight();
      await game.tap('btnFight', 'BattleSetView');
      await game.until(() => BattleStudio.battleView);
      await game.pass(1000);
      BattleStudio.close();
      await game.until(() => game.topView() === 'BattleResult');
    },
  ],
])('what the player wins shows at once, also after going on from %s', async (_, open) => {
  await prepare();
  await open();
  await explore();
  // The clock runs for 2.5 s.
  await game.pass(3000);
  expect(game.topView()).toBe('AwardTips');
});

test.each<[what: string, open: () => unknown, view: string]>([
  ['a question', () => askToConfirm('?', () => {}), 'InfoDialog'],
  ['a purchase', () => R.notifyView(EEvent.ItemBuyTips, { itemId: Item.HighTicket }), 'ItemBuyTips'],
])('a late prize waits for %s', async (_, open, view) => {
  await prepare();
  game.delay(ProtoDef.AdventureBuyResp, 2000);
  await explore();
  open();
  await game.pass(4000);
  expect(game.topView()).toBe(view);
  ViewMgr.history();
  await game.until(() => game.topView() === 'AwardTips');
});

test("a draw's extra prize waits for its result, for the tips of an item there, and for the run of the next draw", async () => {
  await prepare();
  await game.giveGoods(prop(Item.LotteryTicket, 200));
  await showActivity(LOTTERY);
  for (let draws = 0; !RewardShowData.allRewData.length; draws++) {
    await game.tap(draws ? 'btn_callTen' : 'btn_callAll');
    await reveal();
  }
  await game.tap('ItemIcon', 'CommonReward');
  await game.pass(1000);
  expect(game.topView()).toMatch(/Tips$/);
  ViewMgr.history();
  await game.tap('btn_callTen', 'CommonReward');
  await game.pass(1000);
  expect(game.topView()).toBe('ActivityMainView');
  await game.until(() => game.topView() === 'AwardTips');
  ViewMgr.history();
  await game.until(() => game.topView() === 'CommonReward');
});

test.each([false, true])('each of several rewards is shown, and none during a fight (%s)', async isFighting => {
  await prepare();
  if (isFighting) {
    await startFight();
    await game.tap('btnFight', 'BattleSetView');
    await game.until(() => BattleStudio.battleView);
  }
  const amounts = [3, 5, 4];
  for (const amount of amounts) reward(game.me(), RewardType.GET_ITEM, [prop(Item.HighTicket, amount)]);
  await game.pass(1000);
  expect(game.topView()).toBe(isFighting ? 'BattleView' : 'AwardTips');
  if (isFighting) await game.skipBattle();
  const shown: number[] = [];
  for (const _ of amounts) {
    await game.until(() => game.topView() === 'AwardTips');
    shown.push((ViewMgr.view as AwardTips).viewInfo!.data!.itemList[0].num);
    ViewMgr.history();
  }
  expect(shown).toEqual(amounts);
});
