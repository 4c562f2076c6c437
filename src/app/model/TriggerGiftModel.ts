import { TriggerGiftData } from '#app/data/TriggerGiftData';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PanelType } from '#enums/view';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.TriggerGiftDelete]: { id: Reply<ProtoDef.TriggerGiftDeletResp>['id'] };
  }
}

/** Messages of the triggered gifts. */
export class TriggerGiftModel extends AModel {
  static register(): void {
    TriggerGiftModel.addProto(ProtoDef.TriggerGiftReq, ProtoDef.TriggerGiftUpdateResp, ProtoDef.TriggerGiftDeletResp);
    TriggerGiftModel.addProtoWithoutHandler(ProtoDef.PackExpireReq);
    FuncDefinition.addFuncTabCfg(EFuncType.TriggerGift, SkinEnum.TriggerGift, { isUnSelEff: true });
    FunctionOpen.addTest(EFuncType.TriggerGift, () => TriggerGiftData.showGifts().length > 0);
    FuncDefinition.addGlow(EFuncType.TriggerGift, () => TriggerGiftData.isShowActEff);
  }

  static triggerGiftReq(): void {
    TriggerGiftModel.sendMsg(ProtoDef.TriggerGiftReq);
  }

  static TriggerGiftReq({ msgPackData }: Reply<ProtoDef.TriggerGiftReq>): void {
    TriggerGiftData.setData(msgPackData);
    R.notifyView(EEvent.Activity_UpdateList);
    if (TriggerGiftData.isFirstPop) return;
    if (TriggerGiftData.isHTimeGift()) PopUpMgr.addPopPanel(PanelType.TriggerGift);
    else TriggerGiftData.isFirstPop = true;
  }

  static TriggerGiftUpdateResp(push: Reply<ProtoDef.TriggerGiftUpdateResp>): void {
    if (!FuncUtils.FuncOpen(EFuncType.TriggerGift)) return;
    const hadButton = TriggerGiftData.showGifts().length > 0;
    const added = TriggerGiftData.updateGift(push);
    R.notifyView(EEvent.TriggerGiftUpdate);
    if (added.length) PopUpMgr.addPopPanel(PanelType.TriggerGift);
    if (!hadButton) R.notifyView(EEvent.Activity_UpdateList);
  }

  static TriggerGiftDeletResp({ id }: Reply<ProtoDef.TriggerGiftDeletResp>): void {
    TriggerGiftData.deleteGift(id);
    R.notifyView(EEvent.TriggerGiftDelete, { id });
  }
}
