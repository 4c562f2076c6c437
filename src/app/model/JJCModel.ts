import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** Messages of the arena. */
export class JJCModel extends AModel {
  static register(): void {
    JJCModel.addProto(ProtoDef.onArenaGetFormationReq_110009, ProtoDef.onArenaGetHeroInfoReq_110010);
  }

  /** A player's defence formation. */
  static ArenaGetFormationReq_110009(rid: number): void {
    JJCModel.sendMsg(ProtoDef.onArenaGetFormationReq_110009, { rid });
  }

  /** The hero in a slot of that formation. */
  static ArenaGetHeroInfoReq_110010(rid: number, pos: number): void {
    JJCModel.sendMsg(ProtoDef.onArenaGetHeroInfoReq_110010, { rid, pos });
  }

  static onArenaGetFormationReq_110009(reply: Reply<ProtoDef.onArenaGetFormationReq_110009>): void {
    R.notifyView(EEvent.jjc_110009, reply);
  }

  static onArenaGetHeroInfoReq_110010(reply: Reply<ProtoDef.onArenaGetHeroInfoReq_110010>): void {
    R.notifyView(EEvent.jjc_110010, reply);
  }
}
