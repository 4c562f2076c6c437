import { DAILY_TYPES, DailyType } from '#enums/daily';
import { EFuncType } from '#enums/EFuncType';
import { GuideModelShow } from '#enums/guide';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { monsterGroups } from './battle/monsters';
import { inscriptionId } from './gearIds';
import { diamonds, give, gold, prop } from './give';
import { guideRows, point, talk, toCity } from './guideRows';
import { heroes } from './heroes';
import { idsOf } from './ids';
import { Item } from './items';

interface Dungeon {
  /** The role level that opens level 1; the same as in the function's row. */
  opensAt: number;
  /** Role levels from then until each of its levels opens. */
  steps: readonly number[];
  /** Of the heroes shown on its pages. */
  camp: number;
  rewards: (level: number) => GItem[];
}

const id = idsOf('dailyDungeon');

/** The cards of a camp's heroes at one star. Their ids are also those of their pieces. */
function cardsOf(camp: number, star: number): number[] {
  const heroIds = heroes.HeroBaseCfg!.filter(({ team }) => team === camp).map(({ heroId }) => heroId);
  return heroes
    .HeroCfg!.filter(card => card.star === star && heroIds.includes(card.heroId))
    .map(card => Number(card.cardId));
}
const inTurn = (cards: readonly number[], level: number): number => cards[(level - 1) % cards.length];

const STEPS = [0, 10, 22, 36, 50, 64, 78, 90];
/** Each of the first five levels gives the inscription of another slot, so they open soon after each other. */
const INSCRIPTION_STEPS = [0, 2, 4, 6, 8, 16, 26, 38];

const inscription = (level: number, quality: number): GItem =>
  give(RoleAttrEnum.Ming, 1, inscriptionId(1 + ((level - 1) % 5), quality));

const DUNGEONS: Record<DailyType, Dungeon> = {
  [DailyType.Gold]: {
    opensAt: 16,
    steps: STEPS,
    camp: 4,
    rewards: level => [gold(40_000 * level ** 2), diamonds(5 * level)],
  },
  [DailyType.Upgrade]: {
    opensAt: 18,
    steps: STEPS,
    camp: 3,
    rewards: level => [prop(Item.Spirit, 20_000 * level ** 2), prop(Item.BreakStone, 60 * level)],
  },
  [DailyType.Hero]: {
    opensAt: 22,
    steps: STEPS,
    camp: 1,
    rewards: level => [prop(inTurn(cardsOf(1, 5), level), 2 + level), prop(Item.CommonTicket, level)],
  },
  [DailyType.Ming]: {
    opensAt: 60,
    steps: INSCRIPTION_STEPS,
    camp: 5,
    rewards: level => [
      inscription(level, 2 + Math.floor(level / 3)),
      prop(Item.InscriptionDust, 100 * level),
      // Without it some slots would have none of the lowest quality.
      ...(level < 3 ? [] : [inscription(level, 1 + Math.floor(level / 3))]),
    ],
  },
};

/** A little below what a player of that role level usually has. */
const powerAt = (roleLevel: number): number => Math.round((roleLevel ** 2.25 * 8.5) / 100) * 100;

const levels = DAILY_TYPES.flatMap(type => {
  const { opensAt, steps, camp, rewards } = DUNGEONS[type];
  return steps.map((step, i) => {
    const level = i + 1;
    const levelLock = opensAt + step;
    return {
      id: type * 100 + level,
      monsterId: id(type * 100 + level),
      showHero: inTurn(cardsOf(camp, 5), level),
      type,
      level,
      dropId: rewards(level),
      levelLock,
      fight: powerAt(levelLock),
    };
  });
});

export default [
  { DailyCfg: levels },
  monsterGroups(levels.map(({ monsterId, fight }) => ({ id: monsterId, power: fight }))),
  guideRows('DailyFB', { sort: 216, start: DUNGEONS[DailyType.Gold].opensAt, funType: EFuncType.Daily }, [
    toCity,
    talk(5, '城里的三道古门亮起来了！门后是日常副本，每天都能从那里带回金币和养成材料。'),
    point(10),
    talk(15, '每个副本每天都有免费次数。打赢一次以后，就能直接扫荡了。', GuideModelShow.Right),
    point(20),
  ]),
];
