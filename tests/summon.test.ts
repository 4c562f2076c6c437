import { describe, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { FountainData } from '#app/data/FountainData';
import { HeroData } from '#app/data/HeroData';
import { getNameByCardId } from '#app/data/hero/cards';
import { MatrixData } from '#app/data/MatrixData';
import { RewardShowData } from '#app/data/RewardShowData';
import { TaskFinishMgr } from '#app/manager/TaskFinishMgr';
import { HeroRequests } from '#app/model/HeroRequests';
import type { XuKongChangeItem } from '#app/view/xukongFZ/XuKongChangeItem';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { type List, Skeleton } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { SummonPool } from '#enums/summon';
import type { Hero } from '#formats/messages/heroes';
import { findHero, heroesOf, pushHeroes, removeHeroes } from '../server/game/features/heroes';
import { scheduleNotice } from '../server/game/features/notices';
import { mailboxOf } from '../server/game/mail';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { BAD_LUCK_MAIL, SUMMON_ODDS, SUMMON_POOLS } from '../server/tables/summon';
import * as game from './quietGame';

game.useGame();

const owned = (item: Item): number => game.owned(prop(item));
const hasInput = (): boolean => R.app.popLayer.mouseEnabled !== false;

/** Waits for a result's buttons, and closes each rare hero's show on the way. Returns the number of shows. */
async function reveal(): Promise<number> {
  let shows = 0;
  for (let turn = 0; !game.sees('btn_sure') || game.topView() === 'CallRareHeroShow'; turn++) {
    expect(turn, `stuck in ${game.topView()}`).toBeLessThan(80);
    await game.pass(500);
    if (game.topView() !== 'CallRareHeroShow') continue;
    shows++;
    await game.tap('img_bg', 'CallRareHeroShow');
  }
  return shows;
}

describe('the summon', () => {
  const open = async () => {
    await game.openFunction(EFuncType.FZ_ZhaoHuan);
    await game.pass(1000);
  };

  test('notices of what a summon has completed wait until its result is closed', async () => {
    await game.setGoods(prop(Item.HighTicket, 10));
    await open();
    await game.tap('btn_ten');
    await reveal();
    expect([TaskFinishMgr.isPoping, TaskFinishMgr.taskQueue.length > 0]).toEqual([false, true]);
    await game.tap('确定');
    await game.see('TaskFinishTips');
  });

  test.each([
    ['high', 0, Item.HighTicket, 10, ProtoDef.SummonHighHero],
    ['normal', 330, Item.CommonTicket, 10, ProtoDef.SummonNormalHero],
    ['love', -330, Item.Heart, 110, ProtoDef.SummonLoveHero],
  ] as const)('%s: draws once, then ten times by "again"', async (_, dragBy, item, price, request) => {
    const before = { heroes: heroesOf(game.me()).length, items: owned(item) };
    await open();
    if (dragBy) await game.drag(game.findAll('MatrixPlatform')[2], dragBy, 0);
    await game.doubleTap('btn_once');
    await reveal();
    expect(game.findAll('card')).toHaveLength(1);

    await game.tap('btn_callTen');
    expect([hasInput(), game.sees('btn_ten'), HeroData.isCalling]).toEqual([false, false, true]);
    const shows = await reveal();
    const drawn = heroesOf(game.me()).slice(before.heroes + 1);
    expect(game.findAll('card')).toHaveLength(10);
    expect(shows).toBe(drawn.filter(({ cardId }) => cardId % 100 === 5).length);
    await game.tap('确定');

    expect(game.sent(request).map(({ count }) => count)).toEqual([1, 10]);
    expect([before.items - owned(item), drawn.length]).toEqual([price, 10]);
    expect([game.sees('btn_ten'), HeroData.isCalling]).toEqual([true, false]);
  });

  test('of two open screens only the upper one draws again', async () => {
    await open();
    await game.openFunction(EFuncType.DailyTasks);
    await game.openFunction(EFuncType.NormalMatrix);
    await game.tap('btn_once');
    await reveal();
    await game.tap('btn_callOne');
    await reveal();
    await game.tap('确定');
    for (let i = 0; i < 2; i++) ViewMgr.history();
    // The lower one still offers high summons.
    await game.see(/首次十连/);
  });

  test('the result offers another draw for tickets that have come since', async () => {
    await game.setGoods(prop(Item.HighTicket, 10));
    await open();
    await game.tap('btn_ten');
    await reveal();
    const before = game.textOf('lbl_num', 'btn_callTen');
    await game.giveGoods(prop(Item.HighTicket, 10));
    await game.pass(500);
    expect([before, game.textOf('lbl_num', 'btn_callTen')]).toEqual(['2200', '10']);
  });

  test('a free draw is offered as soon as its countdown has ended', async () => {
    await game.setGoods(prop(Item.HighTicket, 0), diamonds(0));
    await open();
    await game.tap('btn_once');
    await reveal();
    await game.tap('确定');
    await game.skipTime(48 * 3600 - 20);
    expect(game.sees(/后免费/)).toBe(true);
    await game.see('免费1次', undefined, 25_000);
  });

  test('a single card is enlarged, and takes taps as far as its edge', async () => {
    await open();
    await game.tap('btn_once');
    await reveal();
    const [box] = game.findAll('m_pRewBox');
    const { x, y } = box.toStage(box.width / 2, box.height / 2);
    game.tapAt({ x: x + 100, y });
    await game.see('HeroPreviewWindowView');
  });

  test.each([
    ['at once', 0],
    // The player may tap again before it comes.
    ['late', 6000],
  ])('notices, the news strip and toasts wait for a draw that is answered %s, invitations do not', async (_, ms) => {
    await open();
    game.delay(ProtoDef.SummonHighHero, ms);
    await game.tap('btn_ten');
    await game.pass(1500);
    MsgTips.tipsInfo('a toast');
    scheduleNotice(game.server.game, 'news of the server');
    R.notifyView(EEvent.TaskFinishTips, { id: 1, func: EFuncType.Achievement, state: 1 });
    game.me().push(ProtoDef.onInviteJoin, { rid: 1, nick: 'a friend', teamId: 1, copyId: 1, friendId: 1 });
    await game.see('teamInvite');
    const news = () => game.sees('TaskFinishTips');
    const seen = new Set<string | undefined>();
    // The last card may be a rare hero, whose show covers the buttons.
    const isOver = () => game.topView() === 'CallHeroReward' && game.sees('btn_sure', 'CallHeroReward');
    for (let i = 0; i < 100 && !isOver(); i++) {
      if (news() || (!ms && (game.sees('a toast') || game.sees('MainMarquee')))) seen.add(game.topView());
      // A rare hero stays long enough for the strip to be due.
      if (game.topView() === 'CallRareHeroShow' && i % 20 === 19) await game.tap('img_bg', 'CallRareHeroShow');
      await game.pass(200);
    }
    if (!ms) await game.see('a toast');
    await game.pass(5000);
    expect([[...seen], news(), game.sees('MainMarquee')]).toEqual([[], false, false]);
    await game.tap('确定');
    await game.see('TaskFinishTips');
    await game.see('MainMarquee');
  });

  test('a ten-draw in diamonds asks first, keeps the free draw, and a cancelled "again" gives everything back', async () => {
    await game.setGoods(prop(Item.HighTicket, 3), diamonds(5000));
    await open();
    await game.tap('btn_ten');
    await game.tap('_confirm');
    expect(await reveal()).toBeGreaterThan(0);
    expect([game.owned(diamonds(0)), MatrixData.hFreeCount]).toEqual([2800, 1]);

    await game.tap('btn_callTen');
    await game.see('InfoDialog');
    await game.tap('_cancel');
    expect([HeroData.isCalling, game.sent(ProtoDef.SummonHighHero).length]).toEqual([false, 1]);
  });

  test.each(['confirmed', 'again without tickets', 'again unanswered, then left'])(
    'the returns of automatic resolves are shown after the summon: %s',
    async ending => {
      HeroRequests.setHeroAutoResolve(1);
      await game.setGoods(prop(Item.CommonTicket, ending === 'again without tickets' ? 10 : 20));
      R.notifyView(EEvent.MatrixView, { funType: EFuncType.NormalMatrix });
      // Seven normal draws in ten bring a hero that is resolved.
      await game.tap('btn_ten');
      await reveal();
      expect(RewardShowData.heroResolveData).not.toBeNull();
      expect([game.topView(), game.findAll('card').length]).toEqual(['CallHeroReward', 10]);

      game.delay(ProtoDef.SummonNormalHero, Number.POSITIVE_INFINITY);
      await game.tap(ending === 'confirmed' ? 'btn_sure' : 'btn_callTen');
      if (ending === 'again unanswered, then left') {
        await game.pass(6000);
        expect(game.topView()).toBe('MatrixView');
        ViewMgr.history(ViewMgr.view!);
      }
      await game.see('AwardTips');
      expect([HeroData.isCalling, hasInput()]).toEqual([false, true]);
    },
  );

  test('the ranking is not called empty before the server has told it', async () => {
    await open();
    game.delay(ProtoDef.SummonHeroBadLuckRankResp, 2000);
    await game.tap('厄运榜');
    await game.see('UnfortunateRankView');
    expect([game.sees('ItemEmpty'), game.sees(/连续未出五星/)]).toEqual([false, false]);
    await game.see('RankingRow');
  });

  test('the ranking is paid by mail on Monday', async () => {
    await open();
    MatrixData.noAniSummon = true;
    for (let i = 0; i < 3; i++) {
      await game.tap(i ? 'btn_callTen' : 'btn_ten');
      await reveal();
    }
    await game.tap('确定');
    await game.tap('厄运榜');
    await game.see(/我的排名/);
    await game.setTime('mon 00:01');
    expect(mailboxOf(game.me()).mails.filter(({ tid }) => tid === BAD_LUCK_MAIL)).toHaveLength(1);
  });

  test('the weights of each pool are the odds that are shown', () => {
    for (const type of Object.keys(SUMMON_ODDS).map(Number) as SummonPool[]) {
      const odds = SUMMON_ODDS[type];
      const rows = SUMMON_POOLS[type];
      const weigh = (list: typeof rows) => list.reduce((sum, { weight }) => sum + weight, 0);
      for (const [star, percent] of Object.entries(odds)) {
        const ofStar = rows.filter(({ cardId }) => tables.HeroCfg.get(cardId)!.star === Number(star));
        expect((100 * weigh(ofStar)) / weigh(rows)).toBeCloseTo(percent);
      }
    }
  });
});

describe.each([
  ['summon', EFuncType.FZ_ZhaoHuan, 'btn_ten', ProtoDef.SummonHighHero],
  ['void array', EFuncType.FZ_XuKong, 'btn_ten', ProtoDef.SummonDirHero],
  ['wishing pool', EFuncType.CommonFountain, 'm_pBtn10', ProtoDef.onFountainTurn],
] as const)('a draw of the %s', (_, func, button, request) => {
  test.each(['refused', 'unanswered', 'cut off'])('that is %s enables the buttons and input again', async fate => {
    await game.openFunction(func);
    if (fate === 'refused') game.refuseNext(request);
    else game.delay(request, Number.POSITIVE_INFINITY);
    await game.tap(button);
    await game.pass(2500);
    if (fate === 'cut off') await game.reconnect();
    if (fate === 'unanswered') await game.pass(15_000);
    expect([hasInput(), game.sees(button), HeroData.isCalling]).toEqual([true, true, false]);
    await game.tap(button);
    await game.until(() => game.sent(request).length === 2);
  });
});

describe('the void array', () => {
  test('draws heroes of the chosen camp, also by "again"', async () => {
    const before = heroesOf(game.me()).length;
    await game.openFunction(EFuncType.FZ_XuKong);
    await game.drag('box_main', 80, 0);
    await game.tap('btn_once');
    await reveal();
    await game.tap('btn_callTen');
    await reveal();
    const camps = heroesOf(game.me())
      .slice(before)
      .map(({ cardId }) => Math.floor(cardId / 1_000_000));
    expect(camps).toEqual(Array(11).fill(2));
  });

  test('"again" draws at once, also when the result has come late, over the other tab', async () => {
    await game.openFunction(EFuncType.FZ_XuKong);
    game.delay(ProtoDef.SummonDirHero, 6000);
    await game.tap('btn_once');
    await game.pass(5500);
    await game.tap(game.findAll('ATabItem1')[1]);
    await reveal();
    await game.tap('btn_callOne');
    expect(game.sent(ProtoDef.SummonDirHero)).toHaveLength(2);
  });

  test('a swipe of one pixel turns the ring, and a late count does not end a draw', async () => {
    game.delay(ProtoDef.SummonXKInfo, 1500);
    await game.openFunction(EFuncType.FZ_XuKong);
    await game.dragBetween({ x: 375, y: 380 }, { x: 374, y: 380 });
    game.refuseNext(ProtoDef.SummonDirHero);
    await game.tap('btn_once');
    await game.until(() => game.sent(ProtoDef.SummonDirHero).length === 1);
    await game.pass(200);
    expect([game.sent(ProtoDef.SummonDirHero), hasInput()]).toEqual([[{ count: 1, dirType: 5 }], true]);
  });

  const openChange = async () => {
    await game.openFunction(EFuncType.FZ_XuKong);
    await game.tap(game.findAll('ATabItem1')[1]);
  };

  test('a chosen hero who was swapped in another window is shown anew, and one who was dissolved is gone', async () => {
    const visitMail = async (change: (hero: Hero) => void) => {
      await game.openFunction(EFuncType.Mail);
      change(findHero(game.me(), id));
      await game.pass(500);
      ViewMgr.history();
      await game.pass(500);
    };
    await openChange();
    await game.tap('XuKongChangeItem');
    const { id } = (game.findAll('XuKongChangeItem')[0] as XuKongChangeItem).itemData!.data;
    const other = heroesOf(game.me()).find(({ cardId }) => cardId !== findHero(game.me(), id).cardId)!;
    await visitMail(hero => {
      Object.assign(hero, { cardId: other.cardId, level: 1 });
      pushHeroes(game.me(), [hero]);
    });
    expect([game.textOf('lbl_name', 'side_old'), game.sees('btn_change')]).toEqual([
      getNameByCardId(other.cardId),
      true,
    ]);

    await visitMail(hero => removeHeroes(game.me(), [hero]));
    const listed = (game.findAll('XuKongChangeItem') as XuKongChangeItem[]).map(({ itemData }) => itemData!.data.id);
    expect([listed.includes(id), game.sees('btn_change')]).toEqual([false, false]);
  });

  test('a replacement waits on the server until it is saved', async () => {
    const dust = owned(Item.VoidDust);
    await openChange();
    await game.tap('XuKongChangeItem');
    await game.doubleTap('btn_change');
    const [{ oldHeroId }] = game.sent(ProtoDef.SummonHeroReplace);
    const hero = heroesOf(game.me()).find(({ id }) => id === oldHeroId)!;
    const { cardId, level } = hero;
    await game.closeViews();
    game.delay(ProtoDef.HeroGetReplaceHeroResp, 2000);
    await openChange();
    await game.tap('XuKongChangeItem');
    await game.tap('btn_change');
    const titles = vi.spyOn(Skeleton.prototype, 'setPicture');
    await game.tap('保存');
    await game.see('ComposeReward');
    expect(titles).toHaveBeenCalledWith('1', 'pack/a__shows/gold_合.png');
    expect([hero.level, hero.cardId % 100]).toEqual([level, cardId % 100]);
    expect(game.sent(ProtoDef.SummonHeroReplace)).toHaveLength(1);
    expect(HeroData.getHeroById(oldHeroId)?.cardId).not.toBe(cardId);
    expect(owned(Item.VoidDust)).toBeLessThan(dust);
  });
});

describe('the wishing pool', () => {
  test('the arrow rests on the best prize, and the box opens when it is full', async () => {
    const coins = owned(Item.LuckCoin);
    await game.openFunction(EFuncType.CommonFountain);
    await game.doubleTap('m_pBtn10');
    await reveal();
    const orderOf = ({ id }: { id: number }) => tables.WishingWellCfg.get(id)!.order;
    const won = FountainData.commonPoolData!.msgPosGoods.filter(({ getNum }) => getNum);
    const [best] = won.sort((a, b) => orderOf(b) - orderOf(a));
    expect(game.findAll('m_pHand')[0].rotation).toBe(45 * best.pos - 22.5);
    expect(game.findAll('TurnRewardItem')).toHaveLength(10);

    for (let i = 0; i < 4; i++) {
      await game.tap('btn_callTen');
      await reveal();
    }
    await game.tap('确定');
    await game.tap('img_box');
    await game.see('AwardTips');
    expect([coins - owned(Item.LuckCoin), FountainData.commonPoolData!.boxSch]).toEqual([50, 0]);
  });

  test('the rare pool draws for its own coin, also by "again", while the common tab exists', async () => {
    await game.setGoods(prop(Item.LuckCoin, 20), prop(Item.HighLuckCoin, 20));
    await game.openFunction(EFuncType.CommonFountain);
    await game.tap('高级许愿');
    await game.tap('m_pBtn1');
    await reveal();
    await game.tap('btn_callTen');
    await reveal();
    expect([owned(Item.LuckCoin), owned(Item.HighLuckCoin)]).toEqual([20, 9]);
    expect(game.findAll('TurnRewardItem')).toHaveLength(10);
  });

  test.each([
    [100, 2],
    [30, 0],
  ])('with %i diamonds the purchase dialog stops at %i coins', async (held, most) => {
    await game.setGoods(diamonds(held), prop(Item.LuckCoin, 0));
    R.notifyView(EEvent.Fountain_FountainItemBuy, { buyItem: prop(Item.LuckCoin), price: diamonds(40) });
    await game.hold('btn_plus', 1200);
    expect(game.textOf('lbl_cost', 'FountainItemBuy')).toBe(String(40 * most));
    await game.tap('购买');
    await game.miss('FountainItemBuy');
    expect([owned(Item.LuckCoin), game.owned(diamonds(0))]).toEqual([most, held - 40 * most]);
  });

  test('a refresh is free, then paid after a question, then free again', async () => {
    await game.setGoods(diamonds(100));
    await game.openFunction(EFuncType.CommonFountain);
    await game.tap('免费刷新');
    await game.pass(2000);
    await game.tap('刷新');
    await game.tap('_confirm');
    expect(game.owned(diamonds(0))).toBe(80);
    await game.pass(2100);
    expect(hasInput()).toBe(true);
    await game.skipTime(3 * 3600 + 5);
    await game.see('免费刷新');
    expect(game.sent(ProtoDef.onFountainTimesAdd)).toHaveLength(1);
  });

  test('no coin pays for a wheel that the player has not seen, as the page opens or after a late refresh', async () => {
    game.delay(ProtoDef.onGetFountainData, 3000);
    await game.openFunction(EFuncType.CommonFountain);
    await game.tap('m_pBtn1');
    await game.pass(2000);
    game.delay(ProtoDef.onFountainUpdateFree, 4000);
    await game.tap('免费刷新');
    await game.pass(2300);
    await game.tap('m_pBtn1');
    expect(game.sent(ProtoDef.onFountainTurn)).toEqual([]);
    await game.pass(2000);
    await game.tap('m_pBtn1');
    expect(game.sent(ProtoDef.onFountainTurn)).toHaveLength(1);
  });

  test('a tap on an empty wheel asks for it again, if the first answer was refused', async () => {
    game.refuseNext(ProtoDef.onGetFountainData);
    await game.openFunction(EFuncType.CommonFountain);
    game.takeErrors();
    await game.tap('m_pBtn1');
    await game.tap('m_pBtn1');
    expect(game.sent(ProtoDef.onFountainTurn)).toHaveLength(1);
  });

  test('a free refresh is announced also after the answer about the one before was lost', async () => {
    await game.openFunction(EFuncType.CommonFountain);
    for (const isLost of [true, false]) {
      await game.tap('免费刷新');
      await game.see('刷新');
      const wait = () => game.skipTime(3 * 3600 + 5);
      await (isLost ? game.loseAnswer(ProtoDef.onFountainTimesAdd, wait) : wait());
      await game.see('免费刷新');
    }
  });

  test("another player's prize leaves the log where it is read", async () => {
    await game.openFunction(EFuncType.CommonFountain);
    const log = (await game.see('list_log')) as List;
    await game.drag(log, 0, -60);
    const place = log.scrollBar.value;
    game.me().push(ProtoDef.onFountainLog, { msgLuckLog: [] });
    await game.pass(500);
    expect([place > 0, log.scrollBar.value]).toEqual([true, place]);
  });
});

test.each([
  { func: EFuncType.FZ_ZhaoHuan, request: ProtoDef.SummonHighHero },
  { func: EFuncType.FZ_XuKong, request: ProtoDef.SummonDirHero },
] as const)('a tap soon after a lost answer pays for no second summon, $func', async ({ func, request }) => {
  await game.openFunction(func);
  await game.pass(1000);
  await game.loseAnswer(request, async () => {
    await game.tap('btn_once');
    await game.until(() => game.sent(request).length);
    await game.tap('btn_once');
  });
  await game.pass(3000);
  expect(game.sent(request)).toHaveLength(1);
});

test('waiting totems are shown one after the other, by name and without stars', async () => {
  const [first, second] = rowsOf(C.TotemUpCfg).filter((row, i, all) => row.name !== all[i - 1]?.name);
  RewardShowData.newTotem = [second];
  R.notifyView(EEvent.RewCallRareHero, { cardId: first });
  for (const { name } of [first, second]) {
    await game.see(`图腾·${L.getLan(name)}`);
    expect(game.sees('com_star', 'CallRareHeroShow')).toBe(false);
    await game.tap('img_bg', 'CallRareHeroShow');
  }
  await game.miss('CallRareHeroShow');
});

test('the server refuses invalid requests', async () => {
  const { client } = await game.joinAs('bob');
  const bad = { error: Refusal.BadRequest };
  expect(await client.ask(ProtoDef.SummonHighHero, { count: -1 })).toEqual(bad);
  expect(await client.ask(ProtoDef.SummonDirHero, { count: 1, dirType: 6 })).toEqual(bad);
  expect(await client.ask(ProtoDef.onFountainTurn, { type: 3, luckType: 1 })).toEqual(bad);
  expect(await client.ask(ProtoDef.onFountainTurn, { type: 1, luckType: 0 })).toEqual(bad);
  expect(await client.ask(ProtoDef.onFountainGetRew, {})).toEqual({ error: Refusal.NotReached });
});
