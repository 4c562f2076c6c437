import { ItemData } from '#app/data/ItemData';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply, RequestOf } from '#formats/messages';
import { Pages } from './Pages';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof EquipModel> {
    [EEvent.Equip_EquipComposeSucc]: Reply<ProtoDef.onEquipCompose>;
  }
}

/** The equipment bag, the smithy and casting. */
export class EquipModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onECompoundOneKeyReq_1012012]: EEvent.Equip_1012012,
    [ProtoDef.onECompoundOneKeyRecordReq_1012013]: EEvent.Equip_1012013,
    [ProtoDef.onEquipSpiritReq_1241031]: EEvent.Equip_1241031,
    [ProtoDef.onEquipSpiritResetReq_1241032]: EEvent.Equip_1241032,
  } as const;

  private static readonly pages = new Pages(() => {
    ItemData.equipData = {};
  });

  static register(): void {
    EquipModel.addProto(ProtoDef.onLoadEquip, ProtoDef.onGetEquip, ProtoDef.onCostEquip, ProtoDef.onEquipCompose);
    EquipModel.addRelays();
    EquipModel.addGuard(ProtoDef.onEquipSell, {
      about: ({ equip }: RequestOf<ProtoDef.onEquipSell>) => equip.equipId,
    });
    EquipModel.addGuard(ProtoDef.onEquipCompose);
    EquipModel.addGuard(ProtoDef.onECompoundOneKeyReq_1012012);
    EquipModel.addGuard(ProtoDef.onEquipSpiritReq_1241031);
    EquipModel.addGuard(ProtoDef.onEquipSpiritResetReq_1241032);
  }

  static onLoadEquip({ equip, isEnd }: Reply<ProtoDef.onLoadEquip>): void {
    EquipModel.pages.turn(isEnd);
    ItemData.initEquipList(equip);
    if (isEnd) R.notifyView(EEvent.Bag_UpdateEquip);
  }
  static onGetEquip({ equip }: Reply<ProtoDef.onGetEquip>): void {
    ItemData.addEquip(equip);
    R.notifyView(EEvent.Bag_UpdateEquip);
  }
  static onCostEquip({ equip }: Reply<ProtoDef.onCostEquip>): void {
    ItemData.costEquip(equip);
    R.notifyView(EEvent.Bag_UpdateEquip);
  }

  static sell(equipId: number, num: number): void {
    EquipModel.sendMsg(ProtoDef.onEquipSell, { equip: { equipId, num } });
  }

  // --- The smithy --------------------------------------------------------------------------

  static EquipCompoundReq(equipId: number, num: number): void {
    EquipModel.sendMsg(ProtoDef.onEquipCompose, { equip: { equipId, num } });
  }
  static onEquipCompose(reply: Reply<ProtoDef.onEquipCompose>): void {
    if (reply.result) R.notifyView(EEvent.Equip_EquipComposeSucc, reply);
  }

  static ECompoundOneKeyReq_1012012(tid: number): void {
    EquipModel.sendMsg(ProtoDef.onECompoundOneKeyReq_1012012, { tid });
  }

  static ECompoundOneKeyRecordReq_1012013(): void {
    EquipModel.sendMsg(ProtoDef.onECompoundOneKeyRecordReq_1012013);
  }

  // --- Casting -----------------------------------------------------------------------------

  /** Unlocks a part for the heroes in `costs`, or raises an unlocked one. */
  static EquipSpiritReq_1241031(part: number, heroCode: number, costs: readonly number[]): void {
    EquipModel.sendMsg(ProtoDef.onEquipSpiritReq_1241031, { part, heroCode, costs });
  }

  static EquipSpiritResetReq_1241032(part: number, heroCode: number): void {
    EquipModel.sendMsg(ProtoDef.onEquipSpiritResetReq_1241032, { part, heroCode });
  }
}
