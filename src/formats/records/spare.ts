import { num, unread } from './forms';

/** Tables that only the server reads. */
export const spare = {
  ArenaRobotCfg: {
    id: num,
    npcIds: unread,
    level: unread,
    head: unread,
    name: unread,
    robotNum: unread,
    robotPower: unread,
  },
  BusActDrawPreCfg: { id: num, busActId: unread, num: unread, team: unread, mosterG: unread },
  FunctionrewardCfg: { promptId: num, minLv: unread, maxLv: unread, reward: unread },
  HeroDirSumPondCfg: { id: num },
  HeroSumPondCfg: { id: num },
  LuckyShareCfg: { id: num, minNum: unread, maxNum: unread, reward: unread },
  RobotCfg: { id: num, npcIds: unread, level: unread, head: unread, name: unread, robotPower: unread },
  ShareGiftCfg: { id: num, type: unread, discount: unread, cost: unread, limit: unread, gift: unread },
  SociatyBattleTimeCfg: {
    id: num,
    type: unread,
    name: unread,
    icon: unread,
    openTime: unread,
    endTime: unread,
    timeDes: unread,
  },
  StarReplaceCfg: { heroStar: num, num: unread },
  TimeArenaRobotCfg: {
    id: num,
    npcIds: unread,
    level: unread,
    head: unread,
    name: unread,
    robotNum: unread,
    robotPower: unread,
  },
  VideoCfg: { id: num, type: unread, nameBack: unread, round: unread, showNum: unread, time: unread, num: unread },
};
