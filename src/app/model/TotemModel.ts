import { TotemData } from '#app/data/TotemData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { ports } from '#core/ports';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof TotemModel> {}
}

/** Requests and replies for totems. */
export class TotemModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onTotemListReq]: EEvent.TotemListReqSucc,
    [ProtoDef.onUpTotemReq]: EEvent.TotemReqSucc,
    [ProtoDef.onUpTotemPassiveReq]: EEvent.TotemPassiveReqSucc,
    [ProtoDef.onTotemRebirthReq]: EEvent.TotemRebirthReqSucc,
    [ProtoDef.onShowTotemReq]: EEvent.TotemShowReqSucc,
    [ProtoDef.onTotemRecordReq_1200006]: EEvent.TotemRecordSucc,
  } as const;

  static register(): void {
    TotemModel.addProto(
      ProtoDef.onTotemListReq,
      ProtoDef.onUpTotemReq,
      ProtoDef.onUpTotemPassiveReq,
      ProtoDef.onTotemRebirthReq,
      ProtoDef.onTotemRecordReq_1200006,
    );
    TotemModel.addRelays();
    TotemData.initRedPoint();
    TotemModel.addGuard(ProtoDef.onUpTotemReq);
    TotemModel.addGuard(ProtoDef.onUpTotemPassiveReq);
    TotemModel.addGuard(ProtoDef.onTotemRebirthReq);
  }

  // --- Requests ----------------------------------------------------------------------------

  static TotemListReq(): void {
    if (FuncUtils.FuncOpen(EFuncType.Totem)) TotemModel.sendMsg(ProtoDef.onTotemListReq);
  }
  /** Activates or upgrades a totem. */
  static UpTotemReq(id: number): void {
    TotemModel.sendMsg(ProtoDef.onUpTotemReq, { id });
  }
  static UpTotemPassiveReq(id: number, order: number): void {
    TotemModel.sendMsg(ProtoDef.onUpTotemPassiveReq, { id, order });
  }
  static TotemRebirthReq(id: number): void {
    TotemModel.sendMsg(ProtoDef.onTotemRebirthReq, { id });
  }
  static ShowTotemReq(id: number): void {
    TotemModel.sendMsg(ProtoDef.onShowTotemReq, { id });
  }
  /** Keeps the highest totem that the player has put into a formation; 0 only asks for it. */
  static TotemRecordReq_1200006(id: number): void {
    TotemModel.sendMsg(ProtoDef.onTotemRecordReq_1200006, { id });
  }

  // --- Replies -----------------------------------------------------------------------------

  static onTotemListReq({ totems }: Reply<ProtoDef.onTotemListReq>): void {
    TotemData.SetData(totems);
  }
  static onUpTotemReq(totem: Reply<ProtoDef.onUpTotemReq>): void {
    TotemData.updateOpenList([totem]);
    TotemData.UpdataData(totem);
  }
  static onUpTotemPassiveReq(talent: Reply<ProtoDef.onUpTotemPassiveReq>): void {
    TotemData.UpdatePassive(talent);
  }
  static onTotemRebirthReq(totem: Reply<ProtoDef.onTotemRebirthReq>): void {
    TotemData.onRebirth(totem);
  }
  static onTotemRecordReq_1200006({ id }: Reply<ProtoDef.onTotemRecordReq_1200006>): void {
    TotemData.totemTopLevelId = id;
  }
}

ports.requests.totems = TotemModel.TotemListReq;
