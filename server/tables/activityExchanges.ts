import { EActRedType, EGrayDwarfType } from '#enums/activity';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem, HeroNeed } from '#formats/records';
import { activity } from './activityCalendar';
import { Act, ActProp } from './activityProps';
import { CHOICE, HERO_PIECES, SUPPLIES, TREASURE } from './chests';
import { gear } from './gear';
import { equipId } from './gearIds';
import { diamonds, give, gold, hero, prop } from './give';
import { Item } from './items';
import type { Seed, Seeds } from './seeds';

const NO_LIMIT = -1;
const red = EActRedType.LogicAndLogin;

const goods = (rows: [reward: GItem, cost: GItem, exTimes: number][]) =>
  rows.map(([reward, cost, exTimes], order) => ({ reward, cost, exTimes, order }));

const shop = activity(
  6011001,
  { text: '商队只停留七天，货物一律特价，售完即止。', red },
  'ActivityStoresCfg',
  goods([
    [prop(Item.HighTicket), diamonds(150), 10],
    [prop(HERO_PIECES, 10), diamonds(240), 5],
    [prop(Item.VoidCrystal), diamonds(350), 3],
    [prop(Item.BreakStone, 200), gold(240_000), 5],
    [prop(Item.LuckCoin), diamonds(35), 20],
    [prop(TREASURE), diamonds(70), 1],
    [prop(Item.CrystalPowder, 100), gold(300_000), 5],
    [prop(Item.Spirit, 10_000), diamonds(40), NO_LIMIT],
  ]),
);

const merchant = activity(
  6011002,
  { text: '神秘商人带来了压箱底的珍品，只停留七天。', red, layout: 2 },
  'ActivityStoresCfg',
  goods([
    [prop(5160105, 50), diamonds(2800), 1],
    [prop(CHOICE), diamonds(260), 3],
    [prop(Item.HighLuckCoin, 2), diamonds(180), 5],
    [prop(Item.TotemHeart, 50), gold(800_000), 2],
    [prop(SUPPLIES), diamonds(20), NO_LIMIT],
  ]),
);

const lanterns = (count: number) => prop(ActProp.Lantern, count);
const cakes = (count: number) => prop(ActProp.Mooncake, count);

const holiday = activity(
  Act.Exchange,
  { text: '活动期间挂机会掉落花灯和月饼，集齐即可兑换好礼。', red, coins: [lanterns(0), cakes(0)] },
  'HolidayForCfg',
  [
    { cost: [lanterns(120), cakes(50)], reward: [prop(4560105, 50)], exchageTimes: 1 },
    { cost: [lanterns(20), cakes(8)], reward: [prop(Item.HighTicket, 2), gold(50_000)], exchageTimes: 5 },
    { cost: [cakes(10), gold(100_000)], reward: [prop(HERO_PIECES, 10)], exchageTimes: 3 },
    { cost: [lanterns(10)], reward: [prop(Item.BreakStone, 100)], exchageTimes: 10 },
    { cost: [lanterns(2)], reward: [gold(20_000)], exchageTimes: 0 },
  ],
);

const acorns = (count: number) => prop(ActProp.Acorn, count);

const drop = activity(
  Act.Drop,
  {
    text: '活动期间挂机会掉落金橡果，可以在兑换商店换取奖励。\n最后一天不再掉落，只能兑换。',
    values: { param: 1 },
    coins: [acorns(0), diamonds(0)],
  },
  'ActivityDropCfg',
  goods([
    [prop(3360105, 25), acorns(200), 2],
    [prop(Item.HighTicket), acorns(30), 10],
    [prop(Item.VoidCrystal), acorns(80), 2],
    [prop(TREASURE), acorns(40), 3],
    [prop(Item.BreakStone, 100), acorns(15), 10],
    [gold(20_000), acorns(5), NO_LIMIT],
  ]),
);

// --- The forge -------------------------------------------------------------------------------

const PARTS = [1, 2, 3, 4];
const JOBS = ['战士', '守卫', '游侠', '法师', '祭司'];
const WEAPONS = ['之剑', '之锤', '之弓', '之杖', '之灯'];
const PART_NAMES = ['战甲', '长靴', '挂坠'];
const TOP_QUALITY = 7;

const piece = (id: number, count = 1): GItem => give(RoleAttrEnum.Equip, count, id);
const set = (quality: number, count = 1): GItem[] => PARTS.map(part => piece(equipId(part, quality), count));
const classPieceId = (part: number, job: number): number => equipId(part, TOP_QUALITY) + job;

/** The top quality, with the bonus of all four pieces for one job. */
const classSuits: Seeds = {
  EquipCfg: JOBS.flatMap((name, i) =>
    PARTS.map(
      (part): Seed<'EquipCfg'> => ({
        ...gear.EquipCfg!.find(row => row.equipId === equipId(part, TOP_QUALITY)),
        equipId: classPieceId(part, i + 1),
        equipName: name + [WEAPONS[i], ...PART_NAMES][part - 1],
        icon: `class_${part}_${i + 1}.png`,
        specialType: i + 1,
        getPath: '',
      }),
    ),
  ),
};

const plain = (from: number, exchangeNum: number, cost: GItem[]): Seed<'BusActEquipCfg'> => ({
  type: EGrayDwarfType.Normal,
  needEquip: set(from),
  reward: [set(from + 1)],
  exchangeNum,
  cost,
});

const forge = activity(6202001, { text: '矮人工匠点燃了锻炉：\n交出一套装备，换回更好的。', red }, 'BusActEquipCfg', [
  plain(2, 3, [gold(50_000)]),
  plain(4, 2, [gold(500_000), diamonds(300)]),
  {
    type: EGrayDwarfType.Suit,
    needEquip: set(TOP_QUALITY - 1),
    reward: JOBS.map((_, i) => PARTS.map(part => piece(classPieceId(part, i + 1)))),
    exchangeNum: 1,
    cost: [gold(5_000_000), diamonds(3000)],
  },
]);

// --- The sanctuary ---------------------------------------------------------------------------

const heroes = (num: number, team: number, star: number, job = 0) => ({ team, job, star, num });
const sacrifice = (cardId: number, ...needs: (HeroNeed | GItem)[]): Seed<'BusActSanctuaryCfg'> => ({
  need: Object.fromEntries(needs.map((need, i) => [i + 1, need])),
  reward: [hero(cardId), prop(Item.BreakStone, 200)],
  model: cardId,
});

const sanctuary = activity(
  6012001,
  { text: '在圣殿献上指定的英雄，迎来传说中的伙伴。\n每位只能兑换一次。', red },
  'BusActSanctuaryCfg',
  [
    sacrifice(4160105, heroes(2, 1, 5), diamonds(500)),
    sacrifice(5160205, heroes(1, 1, 5, 4), heroes(1, 6, 4), gold(1_000_000)),
    sacrifice(4460105, heroes(2, 2, 5), prop(Item.VoidCrystal, 2)),
    sacrifice(6460105, heroes(2, 3, 5), diamonds(800)),
    sacrifice(3460205, heroes(3, 3, 4), heroes(3, 2, 4)),
  ],
);

export default [shop, merchant, holiday, drop, classSuits, forge, sanctuary];
