import { FormationModel } from '#app/model/FormationModel';
import { JJCModel } from '#app/model/JJCModel';
import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.jjc_get_formation]: { rid: number };
    [EEvent.jjc_arena_box_reward]: { boxId: number };
    [EEvent.jjc_110012]: { show: boolean };
  }
}

/** Opens the arenas' screens, and serves what other screens ask of the ladder. */
export class JJCCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.jjc_main]: this.opens(SkinEnum.JJCMain, PopEnum.FullNoTop),
    [EEvent.jjc_arena_main]: this.opens(SkinEnum.JJCArenaMain2, PopEnum.Full),
    [EEvent.jjc_arena_match]: this.opens(SkinEnum.JJCArenaMatch2, PopEnum.Tips),
    [EEvent.jjc_arena_reward]: this.opens(SkinEnum.JJCArenaReward, PopEnum.Tips),
    [EEvent.jjc_arena_record]: this.opens(SkinEnum.JJCArenaRecord, PopEnum.Tips),
    [EEvent.jjc_arena_box_reward]: this.opens(SkinEnum.JJCArenaBoxReward, PopEnum.Tips),
    [EEvent.jjc_arena_rank_up]: this.opens(SkinEnum.JJCArenaRankUp, PopEnum.Tips),
    [EEvent.jjc_get_arena_formation]: () => FormationModel.getFormation(FormationType.ARENA_DEF),
    [EEvent.jjc_get_formation]: ({ rid }) => JJCModel.ArenaGetFormationReq_110009(rid),
  };
}
