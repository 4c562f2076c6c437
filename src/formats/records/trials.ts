import { attrs, item, items, lan, num, text } from './forms';

/** Team dungeon, trials, expedition, camp relics. */
export const trials = {
  CampNumCfg: { id: num, num: num, cost: item },
  ExploreCfg: { id: num, floor: num, boxIcon: text, passDropId: num, degree: num, openLevel: num, boxId: num },
  HalidomAdvanceCfg: { id: num, camp: num, level: num, attr: attrs, cost: items },
  HalidomCfg: {
    id: num,
    camp: num,
    name: lan,
    level: num,
    attr: attrs,
    cost: items,
    exp: num,
    onceExp: num,
    onceAttr: attrs,
  },
  HalidomChallengeCfg: {
    id: num,
    type: num,
    number: num,
    mon: num,
    point: num,
    secondPoint: num,
    reward: items,
    secondReward: items,
  },
  HalidomRankCfg: { id: num, maxRank: num, minRank: num, des: lan, reward: items, minimum: num },
  TeamAchCfg: { id: num, level: num, rew: items },
  TeamCfg: { id: num, nextId: num, monsterId: num, monsterModel: num, reward: items },
  TrialOneCfg: { id: num, monsterId: num, type: num, dropId: num, reward: items, lockType: num, battleNum: num },
  TrialTwoCfg: {
    id: num,
    type: num,
    chanpterId: num,
    monsterId: num,
    dropId: num,
    secondReward: items,
    battleNum: num,
  },
};
