import { num, text } from './forms';

/** The mine war. */
export const mine = {
  MineCfg: { id: num, mapId: num, type: num, produce: num, npcId: num, gps: num, timeUp: num },
  MineTeamCfg: { id: num, mapId: num, type: num, produce: num, npcId: num, gps: num, timeUp: num },
  MineZoneCfg: { id: num, beginCron: text, endCron: text, actBeginCron: text, actEndCron: text },
};
