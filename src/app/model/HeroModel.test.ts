import { beforeEach, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { addBagExCfg, checkHeroBagCapacity, maxBagExNum } from '#app/data/hero/room';
import { C } from '#core/config/C';
import { completeResponse } from '#core/net/parse/Reader';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { _R } from '#core/observer/_R';
import { R } from '#core/R';
import { Stage } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import { records } from '#formats/records';
import { HeroModel } from './HeroModel';
import { LoginModel } from './LoginModel';

_R.startup(new Stage());
HeroModel.register();
const posted = vi.spyOn(R, 'notifyView').mockImplementation(() => {});
const names = () => posted.mock.calls.map(([name]) => name);

const WARRIOR = 101;
const RISEN = 102;
const MAGE = 201;
const SKIN = 9;
for (const [cardId, heroId, star] of [
  [WARRIOR, 1, 1],
  [RISEN, 1, 2],
  [MAGE, 2, 1],
])
  C.HeroCfg[cardId] = { ...records.HeroCfg, cardId, heroId, star };
for (const heroId of [1, 2]) C.HeroBaseCfg[heroId] = { ...records.HeroBaseCfg, heroId, team: heroId, job: heroId };

const receive = (id: ProtoDef, body?: object): void => ServiceBuilder.notifyModel(id, completeResponse(id, body));
const hero = (id: number | string, cardId = WARRIOR, more: Partial<HeroInfo> = {}) => ({
  id,
  cardId,
  level: 1,
  ...more,
});
const owned = () => Object.keys(HeroData.heroData).map(Number);

beforeEach(() => {
  HeroData.clear();
  HeroSkinData.clear();
  receive(ProtoDef.onLoadHero, { hero: [hero('1'), hero(2, MAGE)], num: 100, isEnd: false });
  receive(ProtoDef.onLoadHero, { hero: [hero(3)], num: 100, isEnd: true });
  posted.mockClear();
});

test('the hero list loads page by page, and cached values are updated with the heroes', () => {
  expect(owned()).toEqual([1, 2, 3]);
  const own = HeroData.getHeroById(1)!;
  expect(own).toMatchObject({ id: 1, star: 1, team: 1, job: 1, heroId: 1, equipId: [], guiseId: 0 });
  const push = { hero: [hero(1, RISEN, { level: 7 }), hero(9)] };
  receive(ProtoDef.onUpdateHero, push);
  expect([own.star, own.level, owned().length]).toEqual([2, 7, 3]);
  expect(posted.mock.calls).toEqual([[HeroNav.onUpdateHero1, push]]);
  expect(push.hero[0]).toMatchObject({ star: 2 });
});

test('a hero list loaded after a reconnect removes missing heroes and keeps the record objects', () => {
  const held = HeroData.getHeroById(1)!;
  receive(ProtoDef.onLoadHero, { hero: [hero(1, WARRIOR, { level: 5 })], num: 100 });
  receive(ProtoDef.onGetHero, { hero: [hero(4)] });
  receive(ProtoDef.onLoadHero, { num: 100, isEnd: true });
  expect([owned(), held.level]).toEqual([[1, 4], 5]);
});

test('heroes of an interrupted load are not kept by the next one', () => {
  receive(ProtoDef.onLoadHero, { hero: [hero(1), hero(2, MAGE)], num: 100 });
  LoginModel.entries++;
  receive(ProtoDef.onLoadHero, { hero: [hero(1), hero(3)], num: 100, isEnd: true });
  expect(owned()).toEqual([1, 3]);
});

test('consumed heroes are removed from every screen', () => {
  receive(ProtoDef.onCostHero, { hero: [{ id: '2' }, { id: 77 }] });
  expect(owned()).toEqual([1, 3]);
  expect(names()).toEqual([HeroNav.HeroCostHeroUpdate, HeroNav.onHeroBagChange, HeroNav.onHeroComposeBuildShowRed]);
});

test.each([
  [{ heroCode: '1', heroLv: 2 }, [HeroNav.onHeroUpgrade]],
  [{ heroCode: 1, heroLv: 0 }, []],
  [{ heroCode: 77, heroLv: 2 }, []],
])('a level-up message is shown: %o', (reply, told) => {
  receive(ProtoDef.onHeroUpgrade, reply);
  expect(names()).toEqual(told);
});

test('bought hero slots are announced once', () => {
  const toast = vi.spyOn(MsgTips, 'tipsInfo');
  vi.spyOn(ServiceBuilder, 'sendMessage').mockReturnValue(true);
  vi.spyOn(ServiceBuilder, 'newClazz').mockReturnValue({} as never);
  HeroModel.onPackageCapacityBuyReq(1);
  for (const num of [105, 110]) receive(ProtoDef.onHeroBagChange, { num });
  expect([toast.mock.calls.length, HeroData.bagNum, HeroData.buyCount]).toEqual([1, 110, 0]);
});

test('the price of hero slots depends on the number bought', () => {
  C.BagExCfg[1] = { id: 1, min: 1, max: 10, num: 5, price: 50 };
  C.BagExCfg[2] = { id: 2, min: 11, max: 20, num: 10, price: 90 };
  const sale = (buyCount: number) => {
    HeroData.buyCount = buyCount;
    return [maxBagExNum(), addBagExCfg()?.id];
  };
  expect([sale(4), sale(10), sale(20)]).toEqual([
    [130, 1],
    [100, 2],
    [0, undefined],
  ]);
});

test('a full hero list offers more slots, unless asking is switched off', () => {
  HeroData.bagNum = 3;
  expect([checkHeroBagCapacity(0), checkHeroBagCapacity(10, false)]).toEqual([false, true]);
  expect(names()).toEqual([]);
  expect(checkHeroBagCapacity(1)).toBe(true);
  expect(names()).toEqual([EEvent.Tips]);
});

test('a skin change is applied to its hero only', () => {
  C.HeroSkinCfg[SKIN] = { ...records.HeroSkinCfg, skinId: SKIN, heroId: 1, model: 500 };
  const skin = (id: number, heroId: number, guiseId = SKIN) => ({ id, guiseId, heroId, isNew: false });
  receive(ProtoDef.onGuiseDataReq_1313001, { guiseData: [skin(50, 1), skin(51, 0), skin(52, 0, 404)] });
  const [worn, free] = [
    () => HeroSkinData.getSkinList(WARRIOR, false, true)!.map(({ id }) => id),
    () => HeroSkinData.getSkinList(WARRIOR, true, false)!.map(({ id }) => id),
  ];
  expect([worn(), free()]).toEqual([[50], [51]]);
  receive(ProtoDef.onGuiseWearReq_1313002, { newGuise: skin(51, 1), oldGuise: skin(50, 0), guiseShow: true });
  const own = HeroData.getHeroById(1)!;
  expect([worn(), free(), own.guiseId, own.guiseTemId]).toEqual([[51], [50], 51, SKIN]);
  expect(HeroSkinData.getModel(WARRIOR, own.guiseTemId, own.guiseShow)).toBe(500);
  receive(ProtoDef.onGuiseHideReq_1313004, { heroId: 1, state: false });
  expect(HeroSkinData.getModel(WARRIOR, own.guiseTemId, own.guiseShow)).toBe(0);
  receive(ProtoDef.onUpdateGuiseResp_1313051, { guiseData: [skin(50, 3, 404)] });
  receive(ProtoDef.onGuiseTakeOffReq_1313003, { guiseData: skin(51, 0), heroId: 1 });
  expect([worn(), own.guiseId]).toEqual([[], 0]);
  posted.mockClear();
  receive(ProtoDef.onLookGuiseReq_1313006, { guiseData: [skin(50, 0)] });
  expect(names()).toEqual([HeroNav.hero_1313051]);
});
