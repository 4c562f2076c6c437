import { expect, test } from 'vitest';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { HeroData } from '#app/data/HeroData';
import { getHeroPower } from '#app/data/hero/strength';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { MingFrom } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { heroesOf, pushHeroes } from '../server/game/features/heroes';
import { artifactId, equipId, inscriptionId } from '../server/tables/gearIds';
import { give, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

const hero = () => heroesOf(game.me())[0];
const heroInfo = () => HeroData.getHeroById(hero().id)!;

test.each([
  ['Fountain', true],
  ['Common', false],
] as const)('equipment tips from the source %s show the odds: %s', async (source, shows) => {
  const itemData = { equipId: equipId(1, 3) };
  R.notifyView(EEvent.EquipInfo, { itemData, clkSource: EClkSource[source], param: { showWt: '2.5%' } });
  await game.see('EquipTips');
  expect(game.sees(/2\.5%$/)).toBe(shows);
});

test("the tips of another player's piece count that hero's suit, and offer nothing", async () => {
  const other = { ...heroInfo(), equipId: [equipId(1, 6), equipId(2, 6)] };
  R.notifyView(EEvent.EquipInfo2, { itemData: { equipId: equipId(1, 6), heroInfo: other } });
  await game.see(/\(2\/4\)$/);
  expect(['btn_1', 'btn_2', 'btn_3'].filter(name => game.sees(name, 'EquipTips2'))).toEqual([]);
});

test('a star-up material is added up to the missing points, and taken back one by one', async () => {
  hero().churingaId = artifactId(1, 3);
  pushHeroes(game.me(), [hero()]);
  await game.pass(200);
  R.notifyView(EEvent.Equip_ShenqiUpgrade, { heroInfo: heroInfo() });
  await game.pass(1000);
  const points = () => game.textOf('lbl_amount').split('/').map(Number);
  for (const target of ['ShenqiUpgradeListItem', 'img_max', '确定']) await game.tap(target);
  const [chosen, needed] = points();
  expect(chosen).toBe(needed);

  await game.tap('ShenqiUpgradeListItem');
  await game.see('强化点数已满');
  ViewMgr.history();
  await game.tap('img_reduce');
  expect(points()[0]).toBeLessThan(needed);
  expect(game.topView()).toBe('ShenqiUpgradeView');
});

test('one key fills a star-up in the order of its list, and leaves what is better than the worn artifact', async () => {
  const artifact = (kind: number, num: number) => give(Kind.Shenqi, num, artifactId(kind));
  hero().churingaId = artifactId(7);
  pushHeroes(game.me(), [hero()]);
  await game.setGoods(artifact(1, 0), artifact(2, 0), artifact(4, 1), artifact(5, 8), artifact(3, 1));
  R.notifyView(EEvent.Equip_ShenqiUpgrade, { heroInfo: heroInfo() });
  await game.tap('一键填充');
  await game.tap('强化', 'ShenqiUpgradeView');
  await game.until(() => hero().churingaId === artifactId(7, 2));
  expect([3, 4, 5].map(kind => game.owned(artifact(kind, 0)))).toEqual([0, 1, 8]);
});

test('a single resolve takes the typed count, at most what the bag holds', async () => {
  const temId = inscriptionId(1, 5);
  const dust = game.owned(prop(Item.InscriptionDust));
  R.notifyView(EEvent.Equip_MingInfo, { heroInfo: null, temId, from: MingFrom.Bag });
  for (const target of ['分解', 'box_num', 'num_9', 'num_sure']) await game.tap(target);
  const shown = game.textOf('lbl_gain');
  for (const target of ['btn_resolve', '确定']) await game.tap(target);
  await game.miss('MingResolve');
  expect(game.sent(ProtoDef.onEpigraphResolveReq_1320004)).toEqual([{ resolveData: [{ temId, num: 6 }] }]);
  expect(`x${game.owned(prop(Item.InscriptionDust)) - dust}`).toBe(shown);
});

test('the manager fills five inscription slots with the best that fit, and returns them all', async () => {
  // A raised one is worth more than a fresh one of the next quality.
  const best = [inscriptionId(1, 4, 4), ...[2, 3, 4, 5].map(type => inscriptionId(type, 5))];
  await game.giveGoods(give(Kind.Ming, 1, best[0]));
  const owned = () => best.map(id => game.owned(give(Kind.Ming, 0, id)));
  const before = owned();
  R.notifyView(EEvent.Equip_EquipOneKeyManager, { funcType: EFuncType.HeroMingOneKeyManager });
  await game.tap('btn_wear', 'MingManager');
  expect([hero().epigraphId, getHeroPower(heroInfo())]).toEqual([best, hero().power]);
  await game.tap('全部卸下');
  expect([heroInfo().epigraphId, owned()]).toEqual([[], before]);
});

test('holding a compose material shows its details and does not choose it', async () => {
  R.notifyView(EEvent.MingComposeSelView, []);
  await game.pass(1000);
  await game.hold('MingComposeSelItem', 900);
  expect(game.topView()).toBe('MingInfo');
  ViewMgr.history();
  await game.see(/0\/5$/);
});

test('the tips of an artifact in a shop sell it', async () => {
  const artifact = give(Kind.Shenqi, 0, artifactId(3));
  const before = game.owned(artifact);
  ShopCtrl.OpenShop(EFuncType.Sacred_Shop);
  await game.pass(2000);
  await game.tap('icon', game.findAll('ShopListItemView')[4]);
  await game.tap('btn_buy', 'ShenqiTips');
  await game.tap('确定');
  await game.until(() => game.owned(artifact) === before + 1);
});
