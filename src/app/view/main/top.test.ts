import '#generated/views';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ActivityNoticeData, type CalendarEntry } from '#app/data/ActivityNoticeData';
import { RoleData } from '#app/data/RoleData';
import { GameConst } from '#client/GameConst';
import { C } from '#core/config/C';
import type { ANotification } from '#core/observer/ANotification';
import { Observer } from '#core/observer/Observer';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { clock } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { changeRow } from '../../../../tests/rows';
import { stage, tap } from '../../../../tests/stage';
import { CLOCKS } from './countdowns';
import { MainCoinList } from './MainCoinList';
import { MainItem } from './MainItem';
import { MainTopComp } from './MainTopComp';

vi.spyOn(console, 'error').mockImplementation(() => {});
const FUNC = 99;
const TICKET = 10013;
const price = (num: number) => ({ attr: RoleAttrEnum.Diamond, id: 0, num });

const notifications: [string, unknown][] = [];
for (const name of [EEvent.ItemInfo, EEvent.ItemBuyTips, EEvent.MidaOpen, EEvent.RulesView, EEvent.HangUpDrop2]) {
  const record = (note: ANotification) => notifications.push([note.getName(), note.getBody()]);
  R.router.registerObserver(name, new Observer(record, { hashCode: -7 }));
}

beforeEach(() => {
  notifications.length = 0;
  RoleData.clear();
  Object.assign(RoleData, { level: 60, propDict: { [RoleAttrEnum.Gold]: 123_456, [RoleAttrEnum.Diamond]: 50 } });
  GameConst._isPay = true;
});
afterEach(() => {
  for (const child of [...stage.children]) if (child instanceof MainCoinList) child.destroy();
});

const bar = (resBar?: { attr: number; id: number }[]): MainCoinList => {
  if (resBar) C.FunctionOpenCfg[FUNC] = { ...C.FunctionOpenCfg[EFuncType.Shop]!, resBar } as never;
  else delete C.FunctionOpenCfg[FUNC];
  const list = stage.addChild(new MainCoinList());
  list.setCoinFun(FUNC);
  clock.tick(50);
  return list;
};

test.each([
  ['no row shows the usual ones', undefined, ['12.34万', '50'], [true, true]],
  ['an empty one shows none', [], [], []],
  ['a ticket without a price has no way to more', [{ attr: RoleAttrEnum.Prop, id: TICKET }], ['0'], [false]],
])('a bar of currencies: %s', (_, resBar, amounts, plus) => {
  C.PropCfg[TICKET]!.buyPrice = price(0);
  const { coins } = bar(resBar);
  expect(coins.map(({ lbl_num, img_add }) => [lbl_num.text, img_add.visible])).toEqual(
    amounts.map((amount, i) => [amount, plus[i]]),
  );
});

test('many currencies are all in sight, and so is the rules button', () => {
  const gold = { attr: RoleAttrEnum.Gold, id: 0 };
  const list = bar([gold, gold, gold, gold, gold]);
  const rightEdge = () => Math.max(...list.children.map(child => child.toStage(child.width, 0).x));
  const before = rightEdge();
  list.showRules(11);
  expect([before <= stage.width, rightEdge() <= stage.width]).toEqual([true, true]);
});

test.each([
  ['gold', 'its function is locked', 0, (on: boolean) => (RoleData.level = on ? 60 : 1), EEvent.LevelUp],
  ['diamonds', 'there are no payments', 1, (on: boolean) => (GameConst._isPay = on), EEvent.PayUpdateShow],
])('the button for %s is hidden only while %s', (_, _reason, i, turn, name) => {
  turn(false);
  const { coins } = bar([
    { attr: RoleAttrEnum.Gold, id: 0 },
    { attr: RoleAttrEnum.Diamond, id: 0 },
  ]);
  const before = coins[i].img_add.visible;
  turn(true);
  R.notifyView(name);
  expect([before, coins[i].img_add.visible]).toEqual([false, true]);
});

test('a tap on a currency opens its source or its tips', () => {
  const prop = C.PropCfg[TICKET]!;
  const { coins } = bar([
    { attr: RoleAttrEnum.Gold, id: 0 },
    { attr: RoleAttrEnum.Prop, id: TICKET },
  ]);
  for (const coin of coins) tap(coin.box);
  prop.buyPrice = price(5);
  coins[1].doRefresh();
  tap(coins[1].box);
  expect(notifications.map(([name]) => name)).toEqual([EEvent.MidaOpen, EEvent.ItemInfo, EEvent.ItemBuyTips]);
  expect(notifications[2][1]).toEqual({ itemId: TICKET, funcId: FUNC });
});

test('the rules button follows the last currency, only for shops with rules', () => {
  const list = bar();
  const before = list.width;
  list.showRules(11);
  const button = list.children.at(-1)!;
  expect([button.x, button.visible]).toEqual([before, true]);
  tap(button);
  expect(notifications).toEqual([[EEvent.RulesView, 11]]);
  list.showRules(EFuncType.SuperShop);
  expect(button.visible).toBe(true);
  Object.assign(C.FunctionOpenCfg[EFuncType.SuperShop]!, { desBar: 0, desCon: 0 });
  list.showRules(EFuncType.SuperShop);
  expect(button.visible).toBe(false);
});

test('the top bar shows the player, and is the target of flying gold', () => {
  changeRow('FunctionOpenCfg', EFuncType.Vip, { con: [{ vip: 14 }], showBtn: 0 });
  const top = new MainTopComp();
  top.doOpen();
  const looks = [13, 14].map(level => {
    Object.assign(RoleData, { vipLv: level, nick: `贵族${level}` });
    R.notifyView(EEvent.MainTopUpRole);
    return [top.m_pNameLbl.text, top.m_pVipBtn.scaleX, top.m_pVipBtn.visible];
  });
  expect(looks).toEqual([
    ['贵族13', 0.8, false],
    ['贵族14', 0.7, true],
  ]);
  const start = { x: 1, y: 2 };
  R.notifyView(EEvent.HangUpDrop1, { 10006: start });
  expect(notifications).toEqual([
    [EEvent.HangUpDrop2, { 10006: start, p2: top.m_pCoinList.coins[0].img_icon.toStage() }],
  ]);
  top.destroy();
});

test.each([
  [1801, ''],
  [1800, '00:30:00后开启'],
  [0, '01:00:00'],
  [-3600, ''],
])('an announced event that begins in %i seconds says "%s"', (ahead, text) => {
  const now = 1_700_000_000;
  TimeUtils.sync(now * 1000);
  vi.spyOn(Date, 'now').mockReturnValue(TimeUtils.ServerTimeStamp);
  const notice = { icon: 'a.png', rTime: now - 9999, sTime: now + ahead, eTime: now + ahead + 3600 };
  ActivityNoticeData.msgActivityNotice = [notice as CalendarEntry];
  expect(CLOCKS[EFuncType.ActivityNotice]!().text).toBe(text);
});

test('the calendar button counts down the first announced event, also one that is still closed to the player', () => {
  const now = 1_700_000_000;
  TimeUtils.sync(now * 1000);
  vi.spyOn(Date, 'now').mockReturnValue(TimeUtils.ServerTimeStamp);
  const running = (getPath: string, rTime: number, seconds: number) =>
    ({ icon: 'a.png', getPath: Number(getPath), rTime, sTime: rTime, eTime: now + seconds }) as CalendarEntry;
  ActivityNoticeData.msgActivityNotice = [
    running(EEvent.LuckyQueOpen, now + 1, 30),
    running(EEvent.WBossMain, now, 60),
    running(EEvent.LuckyQueOpen, now, 120),
  ];
  RoleData.level = 1;
  expect(CLOCKS[EFuncType.ActivityNotice]!().text).toBe('00:01:00');
});

test('an amount cell accepts values before it is on the stage', () => {
  const item = new MainItem();
  item.setIcon(RoleAttrEnum.Prop, TICKET, 7);
  item.setLbName('门票');
  stage.addChild(item);
  expect([item.lbl.text, item.lname.text, item.addBtn.visible]).toEqual(['7', '门票', false]);
  item.destroy();
});
