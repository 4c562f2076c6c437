import { FORMATION_SIZE } from '#enums/formation';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Battlefield, Venue } from '#formats/battlefields';
import type { GItem } from '#formats/records';
import { chapterOf, FIRST_STAGE, isLord, LEVELS, levelOf, stageId } from '#formats/stage';
import { ACTIVITY_DROP } from './activityProps';
import { mapOf } from './battle/fights';
import { type MonsterGroup, monsterGroups } from './battle/monsters';
import { artifactId, CAMPAIGN_QUALITY, equipId } from './gearIds';
import { diamonds, give, gold, hero, prop } from './give';
import { heroes } from './heroes';
import { Item } from './items';
import type { Seed, Seeds } from './seeds';

/** The chapters, the camp that holds each of them, and where its fights take place. */
const CHAPTERS: [name: string, camp: number, field: Battlefield | Venue][] = [
  ['沉钟高地', 5, 'moor'],
  ['风车坡', 3, 'farm'],
  ['低语石环', 6, 'henge'],
  ['松影林', 1, 'forest'],
  ['镜湖渡', 2, 'lake'],
  ['红瓦村', 4, 'farm'],
  ['余烬山', 1, 'crater'],
  ['霜晶峰', 6, 'henge'],
  ['暮灯塔', 5, 'tower'],
  ['羽笔王城', 4, 'moor'],
];
const MAP = 1;

const exp = (num: number): GItem => give(RoleAttrEnum.Exp, num);
const round = (value: number): number => Number(value.toPrecision(2));

// --- Whom the player meets -----------------------------------------------------------------------

/** Groups are numbered by the stage's place in the campaign. */
const GROUPS = 2000;

/**
 * The enemies' power at some stages, by their place; between them it grows by a steady factor. A beginner wins the
 * first chapter with the heroes that it gives, a new player who follows the game's advice comes through the last one
 * after five to seven weeks, and stage 65 is a match for the sample player (campaignBalance.test.ts).
 */
const POWERS = [
  [1, 1000],
  [2, 1200],
  [5, 1900],
  [10, 3300],
  [20, 16_000],
  [30, 55_000],
  [40, 115_000],
  [50, 160_000],
  [65, 242_000],
  [80, 330_000],
  [100, 650_000],
];

function powerAt(n: number): number {
  const next = Math.max(
    1,
    POWERS.findIndex(([place]) => place >= n),
  );
  const [from, low] = POWERS[next - 1];
  const [to, high] = POWERS[next];
  return low * (high / low) ** ((n - from) / (to - from));
}

const foeCount = (n: number): number => Math.min(FORMATION_SIZE, 2 + Math.floor(n / 4));
/** Every fifth stage has a boss. It stands in the back row, so that it falls last. */
const bossOf = (n: number): MonsterGroup['boss'] => (n % 5 ? undefined : 'back');

const stages = CHAPTERS.flatMap(([name, camp, field], i) =>
  Array.from({ length: LEVELS }, (_, level) => ({
    id: stageId(i + 1, level + 1),
    n: i * LEVELS + level + 1,
    name,
    camp,
    field,
  })),
);

const monsters = monsterGroups(
  stages.map(({ n, camp }) => ({
    id: GROUPS + n,
    power: powerAt(n),
    count: foeCount(n),
    camp,
    boss: bossOf(n),
  })),
);

// --- What the player gains -----------------------------------------------------------------------

/** Enough pieces for a four-star healer: the guide has a beginner put them together. */
const FIRST_PIECES = prop(2560104, 30);

/** The guide has a beginner wear it. */
const FIRST_WEAPON = give(RoleAttrEnum.Equip, 1, equipId(1, 1));

/** The parts take turns, and the quality rises with the stage's number. */
const equipmentPrize = (n: number): GItem =>
  give(RoleAttrEnum.Equip, 1, equipId(1 + (n % 4), Math.min(CAMPAIGN_QUALITY, 1 + Math.floor(n / 20))));
/** Heroes who stay in a chapter find gear to forge: so many in 10,000 of each part. */
const GEAR_FINDS = 100;
const gearFinds = (chapter: number) =>
  [1, 2, 3, 4].map(part => ({
    ...give(RoleAttrEnum.Equip, 1, equipId(part, 1 + Math.floor(chapter / 3))),
    prob: GEAR_FINDS,
    activityid: 0,
  }));
/** By chapter, the plainest first. */
const ARTIFACTS = [1, 5, 9, 2, 6, 10, 3, 7, 11, 4];
const artifactPrize = (id: number): GItem => give(RoleAttrEnum.Shenqi, 1, artifactId(ARTIFACTS[chapterOf(id) - 1]));

/** The first-clear reward, the best item last. */
function prize(id: number, n: number): GItem[] {
  const common = [exp(150 + n * 50), gold(round(2000 + n * 1500)), prop(Item.Spirit, round(400 + n * 260))];
  if (id === FIRST_STAGE) return [...common, FIRST_WEAPON, FIRST_PIECES];
  if (isLord(id)) return [...common, diamonds(200), prop(Item.HighTicket, 2)];
  if (levelOf(id) === 5) return [...common, prop(Item.BreakStone, 40 + n * 4), artifactPrize(id)];
  return [...common, equipmentPrize(n), diamonds(20)];
}

/** From the third chapter on the earnings grow half as fast, because the heroes stay longer on each stage. */
const worthOf = (n: number): number => Math.min(n, 10 + Math.floor(n / 2));

/** Earnings per unit of idle time. */
function earnings(n: number): GItem[] {
  const worth = worthOf(n);
  return [gold(20 + worth * 4), prop(Item.Spirit, 8 + worth), exp(3 + Math.floor(worth / 3))];
}

/** Random idle finds. `prob` is the chance in 10,000, rolled every ten minutes. */
const FINDS: [Item, prob: number, num?: number][][] = [
  [
    [Item.BreakStone, 5000, 5],
    [Item.CommonTicket, 800],
  ],
  [
    [Item.BreakStone, 6000, 6],
    [Item.CommonTicket, 1000],
    [Item.CrystalPowder, 2000],
  ],
  [
    [Item.BreakStone, 7000, 7],
    [Item.HighTicket, 150],
    [Item.CrystalPowder, 3000],
  ],
  [
    [Item.BreakStone, 8000, 8],
    [Item.HighTicket, 200],
    [Item.LuckCoin, 800],
  ],
  [
    [Item.BreakStone, 9000, 9],
    [Item.HighTicket, 250],
    [Item.TotemBlood, 1500],
  ],
  [
    [Item.BreakStone, 9000, 10],
    [Item.HighTicket, 300],
    [Item.CrystalPowder, 4000, 2],
  ],
  [
    [Item.BreakStone, 9000, 11],
    [Item.HighTicket, 300],
    [Item.LuckCoin, 1000],
  ],
  [
    [Item.BreakStone, 9000, 12],
    [Item.HighTicket, 350],
    [Item.TotemBlood, 2000],
  ],
  [
    [Item.BreakStone, 9000, 13],
    [Item.HighTicket, 350],
    [Item.InscriptionDust, 2000],
  ],
  [
    [Item.BreakStone, 9000, 14],
    [Item.HighTicket, 400],
    [Item.SpiritStone, 1500],
  ],
];

/** A hero's lowest card, as a reward. */
const friend = (name: string): GItem => {
  const id = heroes.HeroBaseCfg!.find(base => base.name === name)?.heroId;
  return hero(Number(heroes.HeroCfg!.find(({ heroId }) => heroId === id)!.cardId));
};

/** One-time rewards for passing a stage. The first ones fill a new player's team. */
const MILESTONES: [chapter: number, level: number, ...GItem[]][] = [
  [1, 1, diamonds(100), prop(Item.Spirit, 1000)],
  [1, 2, friend('铁翎'), gold(10_000)],
  [1, 5, friend('潮音'), prop(Item.Spirit, 1000)],
  [1, 10, friend('烬羽'), diamonds(200)],
  [2, 5, prop(Item.HighTicket, 2), gold(50_000)],
  [2, 10, prop(Item.HighTicket, 5), prop(Item.Spirit, 5000)],
  [3, 5, prop(Item.BreakStone, 200), diamonds(200)],
  [3, 10, friend('曦冠'), diamonds(300)],
  [4, 5, prop(Item.HighTicket, 5), prop(Item.BreakStone, 300)],
  [4, 10, friend('石楠'), diamonds(400)],
  [5, 5, prop(Item.HighTicket, 5), prop(Item.Spirit, 20_000)],
  [5, 10, friend('墨隐'), diamonds(400)],
  [6, 5, prop(Item.HighTicket, 5), prop(Item.BreakStone, 500)],
  [6, 10, prop(Item.VoidCrystal), diamonds(400)],
  [7, 5, prop(Item.HighTicket, 5), prop(Item.TotemHeart, 10)],
  [7, 10, prop(Item.VoidCrystal), diamonds(400)],
  [8, 5, prop(Item.HighTicket, 5), prop(Item.TotemHeart, 20)],
  [8, 10, prop(Item.VoidCrystal, 2), diamonds(500)],
  [9, 5, prop(Item.HighTicket, 5), prop(Item.InscriptionDust, 500)],
  [9, 10, prop(Item.VoidCrystal, 2), diamonds(500)],
  [10, 5, prop(Item.HighTicket, 5), prop(Item.SpiritStone, 300)],
  [10, 10, prop(Item.VoidCrystal, 5), diamonds(1000)],
];

const rows = stages.map(
  ({ id, n, name, field }): Seed<'MainLineCfg'> => ({
    id,
    map: MAP,
    chap: chapterOf(id),
    chapName: name,
    mapId: mapOf(field),
    level: levelOf(id),
    openLel: 1 + Math.floor((n - 1) / 2.5),
    mons: GROUPS + n,
    reward: prize(id, n),
    dropExp: earnings(n),
    dropItems: [chapterOf(id), ACTIVITY_DROP],
    lvOfDif: n,
  }),
);

export const campaign: Seeds = {
  MainLineCfg: rows,
  MainLineCharCfg: CHAPTERS.map((_, i) => {
    const chapter = i + 1;
    const file = `chapter_${chapter}`;
    return {
      id: chapter,
      res: `${file}.png`,
      res1: '',
      res2: `${file}.png`,
      mainMap: `climb_${chapter}.jpg`,
      hangMap: `field_${chapter}.jpg`,
    };
  }),
  MainLineDifCfg: [{ id: MAP, name: '普通', res: 'campaign_1.png' }],
  CustomrRewardCfg: MILESTONES.map(([chapter, level, ...reward], i) => ({
    cid: i + 1,
    id: stageId(chapter, level),
    reward,
  })),
  DropCfg: FINDS.map((finds, i) => ({
    dropId: i + 1,
    dropItems: [...finds.map(([id, prob, num]) => ({ ...prop(id, num), prob, activityid: 0 })), ...gearFinds(i + 1)],
  })),
  ...monsters,
};

export default campaign;
