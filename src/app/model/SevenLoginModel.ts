import { MsgPushData } from '#app/data/MsgPushData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PanelType } from '#enums/view';
import type { Reply } from '#formats/messages';

/** Messages of the seven-day login. */
export class SevenLoginModel extends AModel {
  static register(): void {
    SevenLoginModel.addProto(ProtoDef.SDRewardInfoResp);
    SevenLoginModel.addProtoWithoutHandler(ProtoDef.SDRewardResp);
    SevenLoginModel.addGuard(ProtoDef.SDRewardResp, {
      reply: ProtoDef.SDRewardInfoResp,
      // Not the answer to the opening of the window.
      isOwnReply: ({ rewardDays }: Reply<ProtoDef.SDRewardInfoResp>) =>
        rewardDays.some(day => !SevenLoginData.getDayIsGet(day)),
    });
    SevenLoginData.init();
    FuncDefinition.addFuncTabCfg(EFuncType.SevenLogin, SkinEnum.SevenLoginView);
    FunctionOpen.addTest(EFuncType.SevenLogin, () => !SevenLoginData.getIsGetAll());
  }

  static SDRewardInfoReq(): void {
    SevenLoginModel.sendMsg(ProtoDef.SDRewardInfoResp);
  }

  static SDRewardReq(day: number): void {
    SevenLoginModel.sendMsg(ProtoDef.SDRewardResp, { day });
  }

  static SDRewardInfoResp(reply: Reply<ProtoDef.SDRewardInfoResp>): void {
    SevenLoginData.setData(reply);
    MsgPushData.checkSevenLogin();
    R.notifyView(EEvent.SevenLoginUpdate);
    // The main screen was built before this reply: its button may be red now, or have to go.
    R.notifyView(EEvent.RedCheck, { key: EFuncType.SevenLogin, isAll: false });
    if (SevenLoginData.getIsGetAll()) R.notifyView(EEvent.UpdateRedPointByFunID, EFuncType.SevenLogin);
    if (!SevenLoginData.popPanel && SevenLoginData.canGetDay) PopUpMgr.addPopPanel(PanelType.SevenLogin);
  }
}
