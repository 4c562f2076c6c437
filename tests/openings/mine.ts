import { MineData } from '#app/data/MineData';
import { RoleData } from '#app/data/RoleData';
import { FormationType } from '#enums/formation';
import type { MsgMineDetails, MTMemberInfo } from '#formats/messages/mine';
import type { Openings } from '.';

/** The first map's crystal mine, which a computer player holds, and a gold mine of monsters. */
const HELD = 1101;
const FREE = 1102;

const me = (): MTMemberInfo => ({
  rid: Number(RoleData.rid),
  nick: RoleData.nick,
  head: 10_001,
  level: 100,
  serverId: 1,
  isReady: true,
  power: 0,
});

const details = (temId: number): MsgMineDetails => ({
  temId,
  rid: 1001,
  name: '',
  level: 98,
  recRewTime: 0,
  rewLimitTime: 0,
  msgMineDefenseRanks: [],
  rew: [],
  battleTime: 0,
  protectTime: 0,
});

export default {
  MineInfoView: () => HELD,
  MineOccupyView: () => FREE,
  MineRevengeView() {
    MineData.ReqLogId = 1;
    return { msgMineDetails: [details(HELD), details(FREE)] };
  },
  MineTeamMemberInfo: me,
  MineTLeaderBatSet: () => ({ formationType: FormationType.MINE_TEAM_WAR_ATK }),
} satisfies Openings;
