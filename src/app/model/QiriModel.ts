import { QiriData } from '#app/data/QiriData';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AModel } from '#core/base/Model';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';

/** Their replies are empty: the change comes with the whole state that follows. */
const CLAIMS = [ProtoDef.QiriTargetTaskRew, ProtoDef.QiriTargetFinalRew] as const;

/** Messages of the seven-day targets. */
export class QiriModel extends AModel {
  static register(): void {
    QiriModel.addProto(ProtoDef.QiriTargetInfoReq, ProtoDef.QiriTargetTaskUpdate);
    QiriModel.addProtoWithoutHandler(...CLAIMS, ProtoDef.QiriTargetShopBuy);
    QiriModel.addClaims(...CLAIMS);
    QiriModel.addGuard(ProtoDef.QiriTargetShopBuy);
    QiriData.init();
    FuncDefinition.addFuncTabCfg(EFuncType.QiriTarget, SkinEnum.QiriMainView);
    FunctionOpen.addTest(
      EFuncType.QiriTarget,
      () => FuncUtils.FuncOpen(EFuncType.QiriTarget) && QiriData.checkInTime(),
    );
  }

  static getQiriData(): void {
    QiriModel.sendMsg(ProtoDef.QiriTargetInfoReq);
  }

  static getQiriTaskRew(templateId: number): void {
    QiriModel.sendMsg(ProtoDef.QiriTargetTaskRew, { templateId });
  }

  static getQiriTaskNumRew(templateId: number): void {
    QiriModel.sendMsg(ProtoDef.QiriTargetFinalRew, { templateId });
  }

  static buy(templateId: number): void {
    QiriModel.sendMsg(ProtoDef.QiriTargetShopBuy, { templateId });
  }

  static QiriTargetInfoReq(info: Reply<ProtoDef.QiriTargetInfoReq>): void {
    QiriData.setData(info);
    R.notifyView(EEvent.QiriDataUpdate);
  }

  static QiriTargetTaskUpdate(push: Reply<ProtoDef.QiriTargetTaskUpdate>): void {
    QiriData.updateTask(push);
    R.notifyView(EEvent.QiriDataUpdate);
  }
}

ports.requests.sevenDayTargets = QiriModel.getQiriData;
