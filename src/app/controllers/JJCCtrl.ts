import { FormationModel } from '#app/model/FormationModel';
import { JJCModel } from '#app/model/JJCModel';
import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.jjc_get_formation]: { rid: number };
  }
}

/** Serves what other screens ask of the arena. */
export class JJCCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.jjc_get_arena_formation]: () => FormationModel.getFormation(FormationType.ARENA_DEF),
    [EEvent.jjc_get_formation]: ({ rid }) => JJCModel.ArenaGetFormationReq_110009(rid),
  };
}
