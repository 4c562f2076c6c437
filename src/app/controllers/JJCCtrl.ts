import { FormationModel } from '#app/model/FormationModel';
import { JJCModel } from '#app/model/JJCModel';
import type { Match } from '#app/view/jjc/cross/matchResult';
import type { TeamsOptions } from '#app/view/jjc/cross/showAthlete';
import type { ArenaEditorOptions } from '#app/view/jjc/formation/RowsEditor';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import type { BracketKind } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import type { ArenaKing4Proto } from '#formats/messages/crossArena';
import type { ArenaOpponentInfo } from '#formats/messages/ladder';
import { teamArenaRoutes } from './teamArenaRoutes';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.jjc_get_formation]: { rid: number };
    [EEvent.jjc_arena_box_reward]: { boxId: number };
    [EEvent.jjc_110012]: { show: boolean };
    [EEvent.jjc_363012]: { show: boolean };
    [EEvent.jjc_cross_battle_set]: ArenaEditorOptions;
    [EEvent.jjc_cross_diamond_group]: { type: BracketKind; teamId?: number };
    [EEvent.jjc_cross_king_more]: ArenaKing4Proto[];
    [EEvent.jjc_cross_recod]: Match;
    [EEvent.jjc_cross_role_info]: TeamsOptions;
    [EEvent.JJCTimeBattleSetView]: ArenaEditorOptions;
    [EEvent.JJCTimeRoleInfo]: { info: ArenaOpponentInfo };
  }
}

/** Opens the arenas' screens, and serves what other screens ask of the ladder. */
export class JJCCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.jjc_main]: this.opens(SkinEnum.JJCMain, PopEnum.FullNoTop),
    [EEvent.jjc_arena_main]: this.opens(SkinEnum.JJCArenaMain2, PopEnum.Full),
    [EEvent.jjc_arena_match]: this.opens(SkinEnum.JJCArenaMatch2, PopEnum.Tips),
    [EEvent.jjc_arena_reward]: this.opens(SkinEnum.JJCArenaReward, PopEnum.Tips),
    [EEvent.jjc_arena_record]: this.opens(SkinEnum.JJCArenaRecord, PopEnum.Tips),
    [EEvent.jjc_arena_box_reward]: this.opens(SkinEnum.JJCArenaBoxReward, PopEnum.Tips),
    [EEvent.jjc_arena_rank_up]: this.opens(SkinEnum.JJCArenaRankUp, PopEnum.Tips),

    [EEvent.jjc_cross_main]: this.opens(SkinEnum.JJCCrossMain, PopEnum.FullNoTop),
    [EEvent.jjc_cross_reward]: this.opens(SkinEnum.JJCCrossReward, PopEnum.Tips),
    [EEvent.jjc_cross_king_rank]: this.opens(SkinEnum.JJCCrossKingRank, PopEnum.Full),
    [EEvent.jjc_cross_rank]: this.opens(SkinEnum.JJCCrossRank, PopEnum.Tips),
    [EEvent.jjc_cross_melee]: this.opens(SkinEnum.JJCCrossMelee, PopEnum.Full),
    [EEvent.jjc_cross_diamond]: this.opens(SkinEnum.JJCCrossDiamond, PopEnum.Full),
    [EEvent.jjc_cross_diamond_group]: this.opens(SkinEnum.JJCCrossDiamondGroup, PopEnum.Full),
    [EEvent.jjc_cross_guest_info]: this.opens(SkinEnum.JJCCrossGuestInfo, PopEnum.Tips),
    [EEvent.jjc_cross_recod]: this.opens(SkinEnum.JJCCrossRecord, PopEnum.Tips),
    [EEvent.jjc_cross_role_info]: this.opens(SkinEnum.JJCCrossRoleInfo, PopEnum.Tips),
    [EEvent.jjc_cross_guest]: this.opens(SkinEnum.JJCCrossGuest, PopEnum.Tips),
    [EEvent.jjc_cross_battle_set]: this.opens(SkinEnum.JJCBattleSetView, PopEnum.FullTips),
    [EEvent.jjc_cross_king_more]: this.opens(SkinEnum.JJCCrossKingRankMore, PopEnum.Tips),
    [EEvent.jjc_cross_melee_revenge]: this.opens(SkinEnum.JJCCrossMeleeRevenge, PopEnum.Tips),

    [EEvent.JJCTimeMain]: this.opens(SkinEnum.JJCTimeMain, PopEnum.Full),
    [EEvent.JJCTimeMatch]: this.opens(SkinEnum.JJCTimeMatch, PopEnum.Tips),
    [EEvent.JJCTimeRecord]: this.opens(SkinEnum.JJCTimeRecord, PopEnum.Tips),
    [EEvent.JJCTimeReward]: this.opens(SkinEnum.JJCTimeReward, PopEnum.Tips),
    [EEvent.JJCTimeRankUp]: this.opens(SkinEnum.JJCTimeRankUp, PopEnum.Tips),
    [EEvent.JJCTimeBattleSetView]: this.opens(SkinEnum.JJCTimeBattleSetView, PopEnum.FullTips),
    [EEvent.JJCTimeRoleInfo]: this.opens(SkinEnum.JJCTimeRoleInfo, PopEnum.Tips),

    ...teamArenaRoutes((skin, mode) => this.opens(skin, mode)),

    [EEvent.jjc_get_arena_formation]: () => FormationModel.getFormation(FormationType.ARENA_DEF),
    [EEvent.jjc_get_formation]: ({ rid }) => JJCModel.ArenaGetFormationReq_110009(rid),
  };
}
