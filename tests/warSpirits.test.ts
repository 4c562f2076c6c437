import { expect, test } from 'vitest';
import { HeroData } from '#app/data/HeroData';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { cloneHeroInfo } from '#app/data/hero/HeroInfo';
import { getHeroPower } from '#app/data/hero/strength';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import type { WarSpiritItem } from '#app/view/warSpirit/WarSpiritItem';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import type { List } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { WarSpiritFrom } from '#enums/warSpirits';
import { heroesOf, removeHeroes } from '../server/game/features/heroes';
import { seatOf } from '../server/game/fight/camps';
import type { Player } from '../server/game/Player';
import {
  addPieces,
  findPiece,
  makePiece,
  piecesOf,
  type Roll,
  removePieces,
  unsavedOf,
} from '../server/game/warSpirits/pieces';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { piece, pieceId, SPIRIT_SOUL } from '../server/tables/warSpirits';
import * as game from './quietGame';
import { changeRow } from './rows';

game.useGame();

const BAPTIZE = ProtoDef.onWarSpiritBaptizeReq_1362007;
const COMPOSE = ProtoDef.onWarSpiritComposeReq_1362008;
const stones = prop(Item.SpiritStone);
const wearer = () => heroesOf(game.me())[0];
const onClient = () => HeroData.getHeroById(wearer().id)!;
const kind = (quality: number, star: number, part = 1, suit = 1) => pieceId({ suit, part, quality, star });

/** Replaces the player's pieces, and gives the ids of the new ones. */
async function own(...pieces: [tid: number, roll?: Roll][]): Promise<number[]> {
  const made = pieces.map(([tid, roll]) => makePiece(game.me(), tid, roll));
  removePieces(game.me(), [...piecesOf(game.me())]);
  addPieces(game.me(), made);
  await game.pass(200);
  return made.map(({ id }) => id);
}

async function wear(...ids: number[]): Promise<void> {
  for (const id of ids) {
    WarSpiritModel.WarSpiritUseReq_1362011(id, wearer().id, true);
    await game.pass(200);
  }
}

async function open(event: EEvent, body?: unknown): Promise<void> {
  R.notifyView(event, body);
  await game.pass(1500);
}

test('the tab wears, replaces and takes off a piece, with the same power on both sides', async () => {
  const [plain, better] = await own([kind(4, 1)], [kind(5, 1)]);
  const before = wearer().power;
  await open(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, arrHeroInfo: [onClient()] });
  await game.tap('战灵', 'HeroMainView');
  await wear(plain);
  expect(game.findAll('img_red', 'HeroWarSpiritEquip')).toHaveLength(1);

  await game.tap('WarSpiritItem');
  await game.see('逐风套装(1/4)');
  await game.tap('替换');
  await game.tap('WarSpiritItem', 'HeroWarSpiritUseSelect');
  await game.tap('穿戴', 'WarSpiritTips');
  await game.miss('HeroWarSpiritUseSelect');
  expect([plain, better].map(id => HeroWarSpiritData.getInfoById(id)!.use)).toEqual([false, true]);
  expect(wearer().power).toBeGreaterThan(before);
  expect(getHeroPower(onClient())).toBe(wearer().power);

  await game.tap('WarSpiritItem');
  await game.tap('脱下');
  await game.miss('WarSpiritTips');
  expect([onClient().warSpirits, wearer().power]).toEqual([[], before]);
});

test.each([
  ['four of a suit', [1, 1, 1, 1], [3, 3, 2, 1], { attack: 800, speed: 500, skills: 0 }],
  ['three of a suit', [1, 1, 1, 2], [1, 2, 3, 3], { attack: 600, speed: undefined, skills: 0 }],
  ['four of a suit with a skill', [3, 3, 3, 3], [2, 2, 3, 3], { attack: undefined, speed: undefined, skills: 1 }],
])('suit bonuses of %s', async (_, suits, stars, expected) => {
  const skills = () => seatOf(game.me(), wearer(), 0).skillIds!.length;
  const before = skills();
  await wear(...(await own(...suits.map((suit, i): [number] => [kind(3, stars[i], i + 1, suit)]))));
  const rate = (attr: number) =>
    HeroWarSpiritData.getTotalAttr(onClient().warSpirits).find(gain => gain.attr === attr && gain.type === 2)?.num;
  expect({ attack: rate(106), speed: rate(105), skills: skills() - before }).toEqual(expected);
  expect(getHeroPower(onClient())).toBe(wearer().power);
});

test.each([
  [4, 3, true],
  [5, 2, true],
  [5, 1, false],
  [3, 3, false],
])(
  'beside a worn piece of quality 4 and star 2, one of quality %i and star %i is better: %s',
  async (quality, star, isRed) => {
    const [worn] = await own([kind(4, 2)], [kind(quality, star)]);
    await wear(worn);
    expect(HeroWarSpiritData.checkWarSpiritUseRed(onClient(), 1)).toBe(isRed);
  },
);

test("the tips of another player's piece show what that hero wears", async () => {
  await wear(...(await own([kind(5, 1)])));
  const heroInfo = cloneHeroInfo(onClient());
  const rolled = structuredClone(heroInfo.warSpirits[0].extraAttr);
  // The pieces of a battle report have no ids.
  heroInfo.warSpirits = [{ ...heroInfo.warSpirits[0], id: 0 }];
  await open(EEvent.WarSpiritTips, { heroInfo, propCode: 0, tid: kind(5, 1), from: WarSpiritFrom.OtherHero });
  for (const attr of rolled) await game.see(new RegExp(`^${HeroWarSpiritData.getAttrName(attr)}  \\+`));
  expect([game.sees('逐风套装(1/4)'), game.sees('???'), game.sees('脱下')]).toEqual([true, false, false]);
});

test('compose spends no more of the chosen pieces than the recipe needs', async () => {
  const ids = await own([kind(3, 1)], [kind(3, 1)], [kind(3, 1)]);
  const { equipCost } = C.WarSpiritComposeCfg[kind(3, 2)]!;
  changeRow('WarSpiritComposeCfg', kind(3, 2), { equipCost: { ...equipCost, num: 2 } });
  game.delay(COMPOSE, Number.POSITIVE_INFINITY);
  await open(EEvent.WarSpiritCompose);
  await open(EEvent.WarSpiritComposeSelect, ids);
  await game.tap('合成');
  await game.pass(200);
  expect(game.sent(COMPOSE)).toMatchObject([{ costIds: ids.slice(0, 2) }]);
});

test('the compose opens with the empty hint of its attributes, and chosen pieces that leave the player leave their slots', async () => {
  await own([kind(3, 1)], [kind(3, 1)], [kind(3, 1)]);
  await open(EEvent.WarSpiritCompose);
  const shown = () => ['没有可以选择的随机属性', 'icon_target'].map(target => game.sees(target));
  const opened = shown();
  await game.tap('一键放入');
  const chosen = shown();
  await own([kind(4, 1)]);
  expect([opened, chosen, shown()]).toEqual([
    [true, false],
    [true, true],
    [false, false],
  ]);
});

test('a reconnect leaves chosen pieces in their slots, and the bag where the player has scrolled it', async () => {
  // They come in several pages.
  const ids = await own(...Array<[number]>(120).fill([kind(3, 1)]));
  await game.tap('背包');
  await game.drag('铭文', -400, 0);
  await game.tap('战灵', 'BagTemplateView');
  const list = await game.see<List>('m_pList', 'BagTemplateView');
  list.scrollTo(100);
  const { value } = list.scrollBar;
  const reconnect = async () => {
    game.me().connection!.drop();
    await game.reconnect();
  };
  await reconnect();
  expect(list.scrollBar.value).toBe(value);
  await open(EEvent.WarSpiritCompose);
  await open(EEvent.WarSpiritComposeSelect, ids.slice(-3));
  await reconnect();
  expect(game.sees('icon_target')).toBe(true);
});

test('a hero that is consumed releases its pieces', async () => {
  const [id] = await own([kind(5, 1)]);
  await wear(id);
  removeHeroes(game.me(), [wearer()]);
  await game.pass(200);
  expect([findPiece(game.me(), id).use, HeroWarSpiritData.getInfoById(id)!.use]).toEqual([false, false]);
});

test('a baptism pays once, waits on the server until it is saved, and locks the attribute now shown', async () => {
  // Rows of star 2 on a piece of star 1, as no baptism rolls them: the saved ones must differ.
  const [id] = await own([
    kind(5, 1),
    [
      { id: 201, num: 100 },
      { id: 204, num: 10 },
    ],
  ]);
  await wear(id);
  await game.setGoods({ ...stones, num: 100 }, diamonds(100));
  await open(EEvent.WarSpiritXiLian, { id });
  expect(game.sees('保存')).toBe(false);
  await game.doubleTap('洗练');
  await game.see('保存');
  const result = unsavedOf(game.me())[id]!;
  expect(game.owned(stones)).toBe(70);

  await game.tap('lock_1');
  await game.closeViews();
  await open(EEvent.WarSpiritXiLian, { id });
  expect(game.texts()).toContain('100/0');
  await game.tap('lock_1');
  await game.tap('保存');
  await game.miss('保存');
  expect(onClient().warSpirits[0].extraAttr).toEqual(result);
  expect(getHeroPower(onClient())).toBe(wearer().power);
  await game.tap('洗练');
  await game.see('保存');
  expect(game.sent(BAPTIZE).at(-1)!.lockAttrId).toEqual([result[0].id]);
  expect([unsavedOf(game.me())[id]![0].id, game.owned(diamonds(0))]).toEqual([result[0].id, 50]);
});

test('a piece whose locked attributes are all at their maximum is not baptised', async () => {
  const [id] = await own([kind(4, 1), [{ id: 101, num: tables.WarSpiritAttrCfg.get(101)!.attrMax }]]);
  await open(EEvent.WarSpiritXiLian, { id });
  await game.tap('lock_1');
  await game.tap('洗练');
  expect([game.toasts, game.sent(BAPTIZE)]).toEqual([['属性已满,不能洗练'], []]);
});

test('resolving gives the previewed items, with half the stones of the baptisms', async () => {
  const [id] = await own([kind(4, 1)]);
  await game.setGoods({ ...stones, num: 20 });
  WarSpiritModel.WarSpiritBaptizeReq_1362007(id, []);
  await open(EEvent.WarSpiritTips, { heroInfo: null, propCode: id, tid: kind(4, 1), from: WarSpiritFrom.Bag });
  await game.tap('分解');
  await game.see(/^x18\b/);
  await game.tap('确定');
  await game.miss('WarSpiritTips');
  expect([game.owned(stones), HeroWarSpiritData.getInfoById(id)]).toEqual([18, undefined]);
});

test('the shop sells a limited piece from its tips until it is sold out', async () => {
  const bought = piece({ suit: 1, part: 1, quality: 5, star: 1 });
  await own();
  await game.setGoods(prop(SPIRIT_SOUL, 2000));
  await open(EEvent.WarSpiritShop);
  await game.tap('ItemIcon', 'WarSpiritShop');
  await game.tap('btn_buy');
  await game.tap('购买', 'ComBuyTips');
  await game.tap('确定');
  await game.until(() => game.owned(bought) === 1);
  await game.closeViews();
  await open(EEvent.WarSpiritShop);
  await game.tap('box_body');
  expect([game.textOf('lbl_money'), game.toasts.at(-1)]).toEqual(['1200', '这件商品已售罄']);
});

test('after quick taps on two tabs, what is sold out is not on sale for a moment', async () => {
  await game.setGoods(prop(SPIRIT_SOUL, 800));
  WarSpiritModel.ExchangeGoodsReq_1334001(17, 1);
  await game.closeRewards();
  await open(EEvent.WarSpiritShop);
  game.delay(ProtoDef.onExchangeDataReq_1334000, 1000);
  for (const tab of ['守夜', '燎原']) await game.tap(tab);
  await game.see('燎原圣剑');
  expect(game.sees('img_soldOut')).toBe(true);
});

test('compose keeps the chosen attributes, each row once', async () => {
  const rolls = [
    [101, 104],
    [101, 105],
    [106, 108],
  ].map(ids => ids.map(id => ({ id, num: 20 })));
  const ids = await own([kind(5, 1, 1, 2)], [kind(5, 3)], ...rolls.map((roll): [number, Roll] => [kind(5, 1), roll]));
  await game.setGoods({ ...stones, num: 100 });
  await open(EEvent.WarSpiritCompose);
  await game.tap('MingComposeItem');
  const cells = () => game.findAll('WarSpiritComposeItem');
  await game.see('已选择：0/3');
  expect(cells()).toHaveLength(4);
  for (const i of [1, 0, 2, 3]) await game.tap(cells()[i]);
  await game.tap('确定');
  await game.miss('WarSpiritComposeSelView');
  await game.tap('合成');
  for (const i of [0, 2, 5, 4]) await game.tap(game.findAll('WarSpiritComposeRandomItem')[i]);
  expect(game.toasts).toEqual(['只能选择同一种战灵', '请选择2条属性', '该属性已经选择', '最多继承2条属性']);
  await game.doubleTap('合成');
  await game.until(() => !HeroWarSpiritData.getInfoById(ids[2]));
  expect(game.sent(COMPOSE)).toHaveLength(1);
  expect(piecesOf(game.me()).slice(2)).toMatchObject([{ tid: kind(5, 2), extraAttr: [{ id: 101 }, { id: 108 }] }]);
});

test("a piece that is won on the way from a material's details can be chosen at once", async () => {
  const three = [1, 2, 3].map((): [number] => [kind(5, 1)]);
  await own(...three);
  await open(EEvent.WarSpiritCompose);
  await game.tap('MingComposeItem');
  await game.hold('WarSpiritComposeItem', 900);
  addPieces(game.me(), [makePiece(game.me(), kind(5, 1))]);
  await game.pass(200);
  ViewMgr.history();
  await game.until(() => game.findAll('WarSpiritComposeItem').length === 4);
});

test('a second smithy, to which a piece may lead, is used without the first one', async () => {
  const roll = [101, 102].map(id => ({ id, num: 20 }));
  await own(...[1, 2, 3].map((): [number, Roll] => [kind(5, 2), roll]));
  await open(EEvent.Equip_ComposeMain);
  for (const key of ['战灵合成', '一键放入', 'MingComposeItem']) await game.tap(key);
  await game.hold('WarSpiritComposeItem', 900);
  await game.tap('PathItem');
  await game.pass(1500);
  await game.tap('一键放入');
  for (const attr of game.findAll('WarSpiritComposeRandomItem').slice(-2)) await game.tap(attr);
  expect([game.findAll('img_tick').length, game.toasts]).toEqual([2, []]);
});

test('a second album, to which a piece may lead, leaves the first one at its star', async () => {
  await open(EEvent.Bag_WarSpiritTujian);
  const pieces = () => game.findAll('WarSpiritItem').map(cell => (cell as WarSpiritItem).itemData!.equipId);
  await game.tap('item_3');
  const chosen = pieces();
  for (const key of ['WarSpiritItem', 'PathItem', '战灵图鉴']) {
    await game.tap(key);
    await game.pass(1500);
  }
  expect(pieces()).not.toEqual(chosen);
  for (let i = 0; i < 2; i++) ViewMgr.history();
  await game.pass(1500);
  expect(pieces()).toEqual(chosen);
});

test('"add all" takes the lowest quality that has enough material', async () => {
  const three = (tid: number) => [1, 2, 3].map((): [number] => [tid]);
  const ids = await own(...three(kind(4, 1)), ...three(kind(3, 2, 2)));
  await game.setGoods({ ...stones, num: 100 });
  await open(EEvent.WarSpiritCompose);
  await game.tap('一键放入');
  await game.tap('合成');
  expect(game.sent(COMPOSE)).toEqual([{ tid: kind(3, 3, 2), costIds: ids.slice(3), selects: [] }]);
});

const ofKind = (player: Player, tid: number) =>
  piecesOf(player).flatMap(piece => (piece.tid === tid ? [piece.id] : []));

test.each<[string, ProtoDef, (ids: number[], heroid: number) => object, Refusal]>([
  [
    'taking off an unworn piece',
    ProtoDef.onWarSpiritUseReq_1362011,
    ([id], heroid) => ({ id, heroid }),
    Refusal.BadRequest,
  ],
  [
    'resolving one piece twice',
    ProtoDef.onWarSpiritResolveReq_1362009,
    ([id]) => ({ costIds: [id, id] }),
    Refusal.BadRequest,
  ],
  ['a lock on an attribute that the piece lacks', BAPTIZE, ([id]) => ({ id, lockAttrId: [301] }), Refusal.BadRequest],
  ['a save without a result', ProtoDef.onWarSpiritBaptizeSaveReq_1362015, ([id]) => ({ id }), Refusal.BadRequest],
  ['the material of another recipe', COMPOSE, costIds => ({ tid: kind(3, 2), costIds }), Refusal.BadRequest],
  [
    'an attribute that no material has',
    COMPOSE,
    costIds => ({ tid: kind(4, 2), costIds, selects: [{ id: costIds[0], value: 301 }] }),
    Refusal.BadRequest,
  ],
  ['a negative purchase', ProtoDef.onExchangeGoodsReq_1334001, () => ({ id: 1, num: -1 }), Refusal.BadRequest],
  ['more than the limit', ProtoDef.onExchangeGoodsReq_1334001, () => ({ id: 1, num: 2 }), Refusal.SoldOut],
])('the server refuses %s', async (_, id, request, error) => {
  const { client, player } = await game.joinAs('bob');
  expect(await client.askUnchecked(id, request(ofKind(player, kind(4, 1)), heroesOf(player)[0].id))).toEqual({ error });
});
