import { expect, test } from 'vitest';
import { FetterData } from '#app/data/FetterData';
import { HeroData } from '#app/data/HeroData';
import { getHeroIdByCardId, getNameByCardId } from '#app/data/hero/cards';
import { getHeroPower } from '#app/data/hero/strength';
import { FetterModel } from '#app/model/FetterModel';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { heroesOf, pushHeroes, removeHeroes } from '../server/game/features/heroes';
import { roleOf } from '../server/game/role';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import * as game from './quietGame';

game.useGame();

const powers = () => heroesOf(game.me()).map(({ power }) => power);
const clientPowers = () => heroesOf(game.me()).map(({ id }) => getHeroPower(HeroData.getHeroById(id)!));

test('after lending, own and borrowed heroes make a bond, whose power both sides agree on', async () => {
  const before = powers();
  R.notifyView(EEvent.FetterAll);
  await game.tap('四方初誓');
  await game.tap('FetterSlot', 'HeroFetterView');
  await game.tap('一键设置');
  await game.see('替换');
  ViewMgr.history(ViewMgr.view!);
  for (const [slot, choice] of [0, -1, -1, -1].entries()) {
    await game.pass(500);
    await game.tap(game.findAll('FetterSlot', 'HeroFetterView')[slot]);
    await game.pass(1000);
    await game.tap(game.findAll('FetterSelectListItem').slice(0, 2).at(choice)!);
    await game.tap('确定');
    await game.miss('FetterOtherAid');
  }
  expect(FetterData.getFetter(1).activityFetters).toEqual(expect.arrayContaining([11, 12]));
  expect(powers()[0]).toBeGreaterThan(before[0]);
  expect(clientPowers()).toEqual(powers());

  removeHeroes(game.me(), [heroesOf(game.me())[0]]);
  await game.pass(500);
  expect([FetterData.getFetter(1).helpHero.length, FetterData.arrMyAid?.length]).toEqual([3, 2]);
  expect(clientPowers()).toEqual(powers());
});

test('a lent hero is shown as they are now', async () => {
  const [hero] = heroesOf(game.me());
  R.notifyView(EEvent.FetterMyAid);
  await game.tap('一键设置');
  await game.see('替换');
  await game.closeViews();
  // As after a replacement in the void array.
  Object.assign(hero, { level: hero.level - 1, cardId: 6360105 });
  pushHeroes(game.me(), [hero]);
  await game.pass(100);
  R.notifyView(EEvent.FetterMyAid);
  await game.see(String(hero.level), 'FetterMyAid');
  expect(game.sees(getNameByCardId(hero.cardId), 'FetterMyAid')).toBe(true);
});

test('the hero that was tapped last is lent, and can be replaced', async () => {
  R.notifyView(EEvent.FetterMyAid);
  const lent = [];
  for (const button of ['btn_add', '替换']) {
    await game.tap(button);
    await game.pass(1000);
    for (const cell of game.findAll('FetterSelectListItem').slice(0, 2).reverse()) await game.tap(cell);
    await game.tap('设置');
    await game.miss('FetterSelect');
    lent.push(FetterData.arrMyAid!.map(({ heroId }) => heroId));
  }
  const best = heroesOf(game.me())[0].id;
  expect(lent).toEqual([[best], [expect.any(Number)]]);
  expect(lent[1]).not.toEqual([best]);
});

test('a hero whom the filter hides is not lent', async () => {
  R.notifyView(EEvent.FetterMyAid);
  await game.tap('btn_add');
  await game.tap('FetterSelectListItem');
  const { team } = HeroData.getHeroById(heroesOf(game.me())[0].id)!;
  R.notifyView(EEvent.Bag_ChangeType, { sortType: TypeSort.Team, type: (team % 6) + 1, funType: EFuncType.HeroFetter });
  await game.tap('设置');
  expect(game.sent(ProtoDef.onFitHelpHeroReq_1321001)).toEqual([]);
});

test('a begun bond marks the kinds that can be borrowed, also after a login, until they are placed', async () => {
  const [own] = FetterData.getOneKeyMyAid().filter(({ heroId }) => FetterData.getFetterTypeList(heroId).includes(1));
  const others = tables.HeroFetterTypeCfg.get(1)!.fetterHero.filter(kind => kind !== own.heroId);
  expect(FetterData.checkBuildShowRed()).toBe(false);
  FetterModel.FitHelpHeroReq_1321001([own.id]);
  FetterModel.FettersDataReq_1321022(own.id, 1, game.me().rid, own.heroId);
  await game.pass(500);
  expect(FetterData.arrServerPushHeroId).toEqual(others);
  await game.enterAs(game.me().record.openId);
  expect(FetterData.arrServerPushHeroId).toEqual(others);

  for (const heroId of others) {
    R.notifyView(EEvent.FetterOtherAid, { heroId, type: 1 });
    await game.pass(1000);
    await game.tap('FetterSelectListItem');
    await game.tap('确定');
    await game.miss('FetterOtherAid');
  }
  expect(FetterData.checkBuildShowRed()).toBe(false);
});

test('a hero marks the free slots of their kind, also while they stand in another bond', async () => {
  const kinds = new Set(heroesOf(game.me()).map(({ id }) => HeroData.getHeroById(id)!.heroId));
  const kind = [...kinds].find(each => FetterData.getFetterTypeList(each).length > 1)!;
  const [type, other] = FetterData.getFetterTypeList(kind);
  const [own, ...more] = heroesOf(game.me()).filter(({ id }) => HeroData.getHeroById(id)!.heroId === kind);
  removeHeroes(game.me(), more);
  await game.pass(500);
  expect(FetterData.checkHelpHeroShowRed(kind, other)).toBe(true);
  FetterModel.FitHelpHeroReq_1321001([own.id]);
  FetterModel.FettersDataReq_1321022(own.id, type, game.me().rid, kind);
  await game.pass(500);
  const isMarked = () => [type, other].map(each => FetterData.checkHelpHeroShowRed(kind, each));
  expect([FetterData.getMyFreeHero(kind, other), isMarked()]).toEqual([null, [false, true]]);
  removeHeroes(game.me(), [own]);
  await game.pass(500);
  expect(isMarked()).toEqual([false, false]);
});

test('the server refuses placing before lending, in a foreign bond, twice, and a hero that is not lent', async () => {
  const { client, player } = await game.joinAs('borrower');
  const heroId = heroesOf(player)[0].id;
  const place = (type: number, id = heroId, fid = player.rid) =>
    client.ask(ProtoDef.onFettersDataReq_1321022, { heroId: id, fid, type });
  expect(await place(1)).toEqual({ error: Refusal.NotReached });
  client.send(client.frame(ProtoDef.onFitHelpHeroReq_1321001, { heroId: [heroId] }));
  await client.next(ProtoDef.onGetHelpHeroReq_1321000);
  expect(await place(3)).toEqual({ error: Refusal.BadRequest });
  expect(await place(1, heroesOf(game.me())[0].id, game.me().rid)).toEqual({ error: Refusal.NoHero });
  expect(await place(1)).toMatchObject({ fetters: [{ type: 1 }] });
  expect(await place(2)).toEqual({ error: Refusal.BadRequest });
});

test('a lender sees who uses the hero, until another takes its place', async () => {
  const { client, player } = await game.joinAs('borrower');
  const [lent, own] = [game.me(), player].map(owner => heroesOf(owner)[0].id);
  const place = (heroId: number, fid: number) =>
    client.ask(ProtoDef.onFettersDataReq_1321022, { heroId, fid, type: 1 });
  client.send(client.frame(ProtoDef.onFitHelpHeroReq_1321001, { heroId: [own] }));
  FetterModel.FitHelpHeroReq_1321001([lent]);
  await game.pass(500);

  await place(lent, game.me().rid);
  await game.pass(500);
  expect(FetterData.arrMyAid).toMatchObject([{ heroId: lent, nicks: [roleOf(player).nick] }]);
  await place(own, player.rid);
  await game.pass(500);
  expect(FetterData.arrMyAid).toMatchObject([{ heroId: lent, nicks: [] }]);
});

test('a hero whom the lender has taken back is not offered again', async () => {
  const { client, player } = await game.joinAs('lender');
  const lend = (...heroId: number[]) =>
    client.during(() => client.send(client.frame(ProtoDef.onFitHelpHeroReq_1321001, { heroId })));
  const [hero, ...others] = FetterData.getOneKeyMyAid().map(
    ({ heroId: kind }) => heroesOf(player).find(({ cardId }) => getHeroIdByCardId(cardId) === kind)!,
  );
  const kind = getHeroIdByCardId(hero.cardId);
  FetterModel.FitHelpHeroReq_1321001([heroesOf(game.me())[0].id]);
  await lend(hero.id);
  R.notifyView(EEvent.FetterOtherAid, { heroId: kind, type: FetterData.getFetterTypeList(kind)[0] });
  await game.tap(roleOf(player).nick);
  await lend(...others.slice(0, 2).map(({ id }) => id));
  await game.tap('确定');
  await game.miss(roleOf(player).nick);
  await game.tap('确定');
  expect([game.toasts, game.topView()]).toEqual([['没有这名英雄'], 'FetterOtherAid']);
});
