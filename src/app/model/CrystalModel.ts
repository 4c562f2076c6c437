import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof CrystalModel> {
    [EEvent.Equip_CrystalUpgradeSucc]: Reply<ProtoDef.onHeroCristaUp>;
    [EEvent.Equip_HeroCristaChangeUploadReqSucc]: Reply<ProtoDef.onHeroCristaTransUpload>;
  }
}

/** Opens, raises and re-rolls a hero's crystal. The hero update that precedes a reply carries the outcome. */
export class CrystalModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onHeroCristaTrans]: EEvent.Equip_HeroCristaChangeReqSucc,
    [ProtoDef.onHeroCristaCacheReq_1241029]: EEvent.HeroCristaCacheReqSucc,
  } as const;

  static register(): void {
    CrystalModel.addProto(ProtoDef.onHeroCristaUp, ProtoDef.onHeroCristaTransUpload);
    CrystalModel.addRelays();
    CrystalModel.addGuard(ProtoDef.onHeroCristaUp, { about: 'heroCode' });
    CrystalModel.addGuard(ProtoDef.onHeroCristaTrans);
    CrystalModel.addGuard(ProtoDef.onHeroCristaTransUpload);
    CrystalModel.addGuard(ProtoDef.onHeroCristaCacheReq_1241029, { isQuery: true, about: 'heroCode' });
  }

  /** Also opens the crystal. With `isLock` the attribute kind stays, at an extra cost. */
  static HeroCristaUpReq(heroCode: number, isLock: boolean): void {
    CrystalModel.sendMsg(ProtoDef.onHeroCristaUp, { heroCode, isLock });
  }
  static onHeroCristaUp(reply: Reply<ProtoDef.onHeroCristaUp>): void {
    R.notifyView(EEvent.Equip_CrystalUpgradeSucc, reply);
    R.notifyView(HeroNav.showPowerUp);
  }

  static HeroCristaChangeReq(heroCode: number): void {
    CrystalModel.sendMsg(ProtoDef.onHeroCristaTrans, { heroCode });
  }

  /** Keeps the pending roll, or drops it. */
  static HeroCristaChangeUploadReq(heroCode: number, isChange: boolean): void {
    CrystalModel.sendMsg(ProtoDef.onHeroCristaTransUpload, { heroCode, isChange });
  }
  static onHeroCristaTransUpload(reply: Reply<ProtoDef.onHeroCristaTransUpload>): void {
    R.notifyView(EEvent.Equip_HeroCristaChangeUploadReqSucc, reply);
    R.notifyView(HeroNav.showPowerUp);
  }

  static HeroCristaCacheReq_1241029(heroCode: number): void {
    CrystalModel.sendMsg(ProtoDef.onHeroCristaCacheReq_1241029, { heroCode });
  }
}
