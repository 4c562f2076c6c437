import { expect, test } from 'vitest';
import { getHeroByTeam } from '#app/data/hero/lists';
import { R } from '#core/R';
import type { Point } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { RequestId } from '#formats/messages';
import { heroesOf } from '../server/game/features/heroes';
import { addPieces, makePiece } from '../server/game/warSpirits/pieces';
import { diamonds, gold, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { pieceId } from '../server/tables/warSpirits';
import * as game from './quietGame';

game.useGame();

const SPARE_TEN = 1260210;

const placeOf = async (target: string): Promise<Point> => game.middleOf(await game.see(target));

/** The server answers between the taps. */
async function tapEvery(ms: number, count: number, place: Point): Promise<void> {
  await game.pass(1000);
  for (let i = 0; i < count; i++) {
    game.tapQuickly(place);
    await game.pass(ms);
  }
  await game.pass(1000);
}

async function openRollback(): Promise<Point> {
  await game.setGoods(prop(Item.VoidDust, 100));
  R.notifyView(EEvent.HeroResolveView, { funType: EFuncType.HeroBack });
  await game.see('HeroFallBackListItem');
  const cells = game.findAll('HeroFallBackListItem') as unknown as { itemData: { heroData: { cardId: number } } }[];
  await game.tap(cells.find(({ itemData }) => itemData.heroData.cardId === SPARE_TEN) as never);
  return placeOf('回退');
}

async function openReplacement(): Promise<Point> {
  await game.openFunction(EFuncType.FZ_XuKong);
  await game.tap(game.findAll('ATabItem1')[1]);
  await game.tap('XuKongChangeItem');
  const { x, y } = await placeOf('btn_change');
  // There the button that saves comes up.
  return { x: x + 75, y };
}

async function openCrystal(event: EEvent.Equip_CrystalChange | EEvent.Equip_CrystalUpgrade): Promise<void> {
  for (const hero of heroesOf(game.me())) Object.assign(hero, { crisId: 3, crisAttrId: 31 });
  await game.enterAs();
  R.notifyView(event, { heroInfo: getHeroByTeam(0, true)[0] });
}

async function openReroll(): Promise<Point> {
  await openCrystal(EEvent.Equip_CrystalChange);
  await game.tap('btn_change');
  return placeOf('btn_change');
}

async function openUpgrade(): Promise<Point> {
  await openCrystal(EEvent.Equip_CrystalUpgrade);
  return placeOf('btn_up');
}

async function openBaptism(): Promise<Point> {
  const piece = makePiece(game.me(), pieceId({ suit: 1, part: 1, quality: 5, star: 1 }));
  addPieces(game.me(), [piece]);
  await game.pass(200);
  R.notifyView(EEvent.WarSpiritXiLian, { id: piece.id });
  await game.tap('btn_baptize');
  return placeOf('btn_baptize');
}

const CASES: [what: string, unread: RequestId, sent: number, open: () => Promise<Point>][] = [
  ['the question whether to roll a hero back', ProtoDef.HeroBackReq, 0, openRollback],
  ['a replacement of a hero', ProtoDef.SummonReplaceSave, 0, openReplacement],
  ["a crystal's new roll", ProtoDef.onHeroCristaTrans, 1, openReroll],
  ['what an upgraded crystal has become', ProtoDef.onHeroCristaUp, 1, openUpgrade],
  ["a war spirit's new roll", ProtoDef.onWarSpiritBaptizeReq_1362007, 1, openBaptism],
];
const SERIES = [
  { ms: 100, taps: 2 },
  { ms: 150, taps: 3 },
  { ms: 190, taps: 3 },
  { ms: 230, taps: 2 },
  { ms: 280, taps: 2 },
];

test.for(CASES.flatMap(([what, ...rest]) => SERIES.map(series => [what, series, ...rest] as const)))(
  '%s is not answered unread: %o',
  async ([, { ms, taps }, unread, sent, open]) => {
    const goods = [Item.CrystalPowder, Item.SpiritStone, Item.VoidDust].map(id => prop(id, 1e4));
    await game.giveGoods(gold(1e9), diamonds(1e6), ...goods);
    const place = await open();
    const before = game.sent(unread).length;
    await tapEvery(ms, taps, place);
    expect(game.sent(unread).length - before).toBe(sent);
  },
);

test.each([3, 4, 5, 6, 8])('whoever taps %i times a second claims as much as slower players', async rate => {
  game.me().record.kept.achievements = {};
  await game.enterAs();
  R.notifyView(EEvent.AchievementView);
  await tapEvery(1000 / rate, 3 * rate, await placeOf('领取'));
  expect(game.sent(ProtoDef.onRecAchieveRewReq_1318001).length).toBeGreaterThanOrEqual(5);
});

test('an invitation that takes the place of another one is not accepted in its stead', async () => {
  const invite = async (rid: number) => {
    game.me().push(ProtoDef.onInviteJoin, { rid, nick: `friend ${rid}`, teamId: rid, copyId: 1, friendId: rid });
    await game.pass(100);
  };
  await invite(1);
  const place = await placeOf('btn_agree');
  await game.pass(1000);
  await invite(2);
  game.tapQuickly(place);
  await game.pass(500);
  expect(game.sent(ProtoDef.onAgreeInvite)).toEqual([]);
  game.tapQuickly(place);
  expect(game.sent(ProtoDef.onAgreeInvite)).toMatchObject([{ teamId: 2 }]);
});
