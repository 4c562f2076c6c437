import { BattleType } from '#enums/battle';
import { RISK_CHAPTER_STAGES } from '#enums/warSpirits';
import { monsterGroups } from './battle/monsters';
import { diamonds, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { amend } from './seeds';
import { upTo } from './upTo';
import { piece, SPIRIT_SOUL } from './warSpirits';

const id = idsOf('warSpirits');
const CHAPTERS = 10;

/** Stages take turns through the parts and the suits. */
const pieceOf = (turn: number, quality: number) =>
  piece({ suit: 1 + (Math.floor(turn / 4) % 3), part: 1 + (turn % 4), quality, star: 1 });

const stages = Array.from({ length: CHAPTERS * RISK_CHAPTER_STAGES }, (_, i) => {
  const level = i + 1;
  const page = Math.ceil(level / RISK_CHAPTER_STAGES);
  const isLast = level % RISK_CHAPTER_STAGES === 0;
  const quality = page > 3 ? 4 : 3;
  return {
    level,
    page,
    mon: id(100 + level),
    firstReward: [
      pieceOf(i, isLast ? quality + 1 : quality),
      prop(SPIRIT_SOUL, 40 + 10 * page),
      diamonds(isLast ? 100 : 20),
    ],
    reward: [pieceOf(i, 3), prop(SPIRIT_SOUL, 10 + 5 * page), prop(Item.SpiritStone, 4 + 2 * page)],
    allStarCon: [1, 2, 3],
    power: Math.round((80_000 * 1.024 ** i) / 100) * 100,
  };
});

const starRewards = upTo(CHAPTERS).flatMap(page =>
  [
    [prop(Item.SpiritStone, 40 + 10 * page), diamonds(50)],
    [prop(Item.SpiritCandle, 2), prop(SPIRIT_SOUL, 100 + 20 * page)],
    [pieceOf(page - 1, 5), prop(Item.SpiritCandle, 3)],
  ].map((reward, i) => ({ rewardId: 10 * page + i + 1, page, star: 10 * (i + 1), reward })),
);

export default [
  { WarSpiritTryCfg: stages, WarSpiritTryStarRewardCfg: starRewards },
  amend({ FightTypeCfg: [{ id: BattleType.WarSpiritRisk, isStar: 1 }] }),
  monsterGroups(
    stages.map(({ level, page, mon, power }) => ({
      id: mon,
      power,
      camp: 1 + (page % 5),
      boss: level % RISK_CHAPTER_STAGES ? undefined : 'front',
    })),
  ),
];
