import { JJCTimeData } from '#app/data/JJCTimeData';
import { JJCTimeModel } from '#app/model/JJCTimeModel';
import { R } from '#core/R';
import { EditorMode } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Ladder } from '../arena/Ladder';

export const TIMED_ARENA: Ladder = {
  data: JJCTimeData,
  events: {
    info: EEvent.jjc_363001,
    ranks: EEvent.jjc_363002,
    opponents: EEvent.jjc_363003,
    fight: EEvent.jjc_363004,
    boxes: EEvent.jjc_363005,
    records: EEvent.jjc_363007,
    attacked: EEvent.jjc_363012,
  },
  popups: { match: EEvent.JJCTimeMatch, reward: EEvent.JJCTimeReward, record: EEvent.JJCTimeRecord },
  fightRequest: ProtoDef.onTimeArenaPkReq_363004,
  rewardNotes: [109410, 109412],
  ticket: () => ({ attr: RoleAttrEnum.Prop, id: JJCTimeData.ITEM_ID, num: JJCTimeData.ITEM_NUM }),
  askInfo: JJCTimeModel.TimeArenaGetInfoReq_363001,
  askRanks: JJCTimeModel.TimeArenaGetRanksReq_363002,
  askOpponents: JJCTimeModel.TimeArenaRefreshOpponentInfoReq_363003,
  askRecords: JJCTimeModel.TimeArenaGetFightReportViewReq_363007,
  askReplay: JJCTimeModel.TimeArenaGetFightReportReq_363008,
  claimBox: JJCTimeModel.TimeArenaGetPkCountRewardsReq_363005,
  attack: rid => R.notifyView(EEvent.JJCTimeBattleSetView, { rid, type: EditorMode.Attack }),
  showLineUp: info => R.notifyView(EEvent.JJCTimeRoleInfo, { info }),
};
