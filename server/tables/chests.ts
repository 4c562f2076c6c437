import { PropType } from '#enums/ItemEnums';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { DAY } from '#enums/time';
import type { GItem } from '#formats/records';
import { diamonds, give, gold, prop } from './give';
import { heroes } from './heroes';
import { goodsText, Item } from './items';
import { inWords } from './lines';
import { oddsList } from './odds';
import { FIREWORK_DAYS } from './rules';
import type { Seed, Seeds } from './seeds';

/** Usable props: chests, choice boxes and pieces. */
export const SUPPLIES = 12_001;
export const TREASURE = 12_002;
export const CHOICE = 12_003;
export const FIREWORK = 12_004;
export const HERO_PIECES = 12_101;

type Content = Seed<'GiftCfg'>['item'];

const weigh = (weight: number, items: readonly GItem[]): NonNullable<Content> =>
  items.map(item => ({ ...item, weight }));

const heroCards = heroes.HeroCfg!.filter(({ star }) => star === 5).map(({ cardId }) => Number(cardId));

/** Materials that a player takes from a choice box. */
const CHOSEN = 2;

/** The treasure chest holds one of these. */
const TREASURES = [
  ...weigh(
    1,
    heroCards.slice(0, 3).map(cardId => prop(cardId, 10)),
  ),
  ...weigh(20, [prop(Item.BreakStone, 40), diamonds(200), prop(Item.CrystalPowder, 20), prop(Item.LuckCoin, 5)]),
  ...weigh(40, [prop(Item.Spirit, 2000)]),
];
const treasureOdds = oddsList(
  TREASURES.map(({ weight, ...item }) => [
    heroCards.includes(item.id) ? `五星英雄碎片×${item.num}` : goodsText(item),
    weight,
  ]),
);

const gifts: Seed<'GiftCfg'>[] = [
  { id: 1, mustGetItem: weigh(1, [gold(20_000), prop(Item.Spirit, 500)]) },
  { id: 2, item: TREASURES },
  {
    id: 3,
    item: weigh(1, [
      prop(Item.HighTicket, 2),
      prop(Item.BreakStone, 100),
      prop(Item.CrystalPowder, 100),
      prop(Item.CastingSoul, 5),
      prop(Item.SpiritStone, 50),
    ]),
  },
  { id: 4, mustGetItem: weigh(1, [gold(88_888)]) },
  {
    id: 5,
    item: weigh(
      1,
      heroCards.map(cardId => give(Kind.Hero, 1, cardId)),
    ),
  },
];

const chest = (id: number, type: PropType, more: Seed<'PropCfg'>): Seed<'PropCfg'> => ({
  id,
  type,
  showInBag: 1,
  showNum: 1,
  redPoint: 1,
  ...more,
});

const props = [
  chest(SUPPLIES, PropType.CommonGift, {
    icon: 'gift.png',
    name: '旅人补给包',
    quality: 3,
    des: '旅人公会分发的补给，打开后获得金币和灵焰。',
    value: [{ giftId: 1 }],
  }),
  chest(TREASURE, PropType.CommonGift, {
    icon: 'chest.png',
    name: '石楠秘宝箱',
    quality: 5,
    des: `从石楠丛里挖出的旧箱子，打开后随机获得一种珍宝。<br>${treasureOdds}`,
    value: [{ giftId: 2 }],
  }),
  chest(CHOICE, PropType.SelectGift, {
    icon: 'egg_5.png',
    name: '自选材料蛋',
    quality: 5,
    des: `里面装着什么，由你决定：可以选择其中${inWords(CHOSEN)}种材料。`,
    value: [{ giftId: 3, value: CHOSEN }],
    redPoint: 2,
  }),
  chest(FIREWORK, PropType.CommonGift, {
    icon: 'spark.png',
    name: '灯节花火',
    quality: 4,
    des: `灯节剩下的花火，${inWords(FIREWORK_DAYS)}天内随时可以点燃，放完还能捡到不少金币。`,
    value: [{ giftId: 4 }],
    numLimit: 1,
    timeLimit: FIREWORK_DAYS * DAY,
    autoDestory: 1,
    redPoint: 3,
  }),
  chest(HERO_PIECES, PropType.HeroPieceGift, {
    icon: 'book_5.png',
    name: '五星英雄残页',
    quality: 5,
    des: '集齐后可以随机召唤一名五星英雄，每名英雄机会均等。',
    value: [{ giftId: 5 }],
    redPoint: 0,
  }),
];

export const chests: Seeds = { GiftCfg: gifts, PropCfg: props };

export default chests;
