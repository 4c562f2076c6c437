import { JJCData } from '#app/data/JJCData';
import type { LadderData } from '#app/data/LadderData';
import { JJCModel } from '#app/model/JJCModel';
import { R } from '#core/R';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ARENA_TICKET } from '#enums/ladder';
import { ProtoDef } from '#enums/ProtoDef';
import type { ArenaOpponentInfo } from '#formats/messages/ladder';
import type { GItem } from '#formats/records';

/** What differs between the screens of the ladder arena and of the timed arena. Each screen names its own as `ladder`. */
export interface Ladder {
  data: LadderData;
  /** The notifications of its replies and pushes. */
  events: Record<'info' | 'ranks' | 'opponents' | 'fight' | 'boxes' | 'records' | 'attacked', EEvent>;
  /** The notifications that open its popups. */
  popups: Record<'match' | 'reward' | 'record', EEvent>;
  fightRequest: ProtoDef;
  /** Text ids below the daily and the season's rewards. */
  rewardNotes: readonly [daily: number, season: number];
  ticket(): GItem;
  askInfo(): void;
  askRanks(): void;
  askOpponents(): void;
  askRecords(): void;
  askReplay(reportId: number): void;
  claimBox(boxId: number): void;
  /** Opens the formation editor, whose save starts the fight. */
  attack(rid: number): void;
  /** What a tap on a player's head opens. */
  showLineUp(player: ArenaOpponentInfo): void;
}

export const LADDER_ARENA: Ladder = {
  data: JJCData,
  events: {
    info: EEvent.jjc_110001,
    ranks: EEvent.jjc_110002,
    opponents: EEvent.jjc_110003,
    fight: EEvent.jjc_110004,
    boxes: EEvent.jjc_110005,
    records: EEvent.jjc_110007,
    attacked: EEvent.jjc_110012,
  },
  popups: { match: EEvent.jjc_arena_match, reward: EEvent.jjc_arena_reward, record: EEvent.jjc_arena_record },
  fightRequest: ProtoDef.onArenaPkReq_110004,
  rewardNotes: [1091104, 1091103],
  ticket: () => ARENA_TICKET,
  askInfo: JJCModel.ArenaGetInfoReq_110001,
  askRanks: JJCModel.ArenaGetInfoReq_110002,
  askOpponents: JJCModel.ArenaRefreshOpponentInfoReq_110003,
  askRecords: JJCModel.ArenaGetFightReportReq_110007,
  askReplay: JJCModel.ArenaGetFightReportReq_110008,
  claimBox: JJCModel.ArenaGetPkCountRewardsReq_110005,
  attack(rid) {
    const cBack = () => JJCModel.ArenaPkReq_110004(rid);
    R.notifyView(EEvent.Battle_BattleSetView, { formationType: FormationType.ARENA_ATK, cBack });
  },
  showLineUp: ({ id: rid, name, head, level, headFrame, power }) =>
    R.notifyView(EEvent.Friend_RoleInfo, {
      roleInfo: { rid, name, head, level, headFrame },
      type: HeadClickType.JJC,
      power,
    }),
};
