import { ChargeData } from '#app/data/ChargeData';
import { GroupGiftData } from '#app/data/GroupGiftData';
import { ItemData } from '#app/data/ItemData';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { AModel } from '#core/base/Model';
import { alog } from '#core/common/log';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';

/** Messages of the diamond tiers, the first charge, the growth fund and the privilege mall. */
export class ChargeModel extends AModel {
  static register(): void {
    ChargeModel.addProto(
      ProtoDef.RechargeInfoResp,
      ProtoDef.UpdRechargeResp,
      ProtoDef.FirstChargeInfoResp,
      ProtoDef.UpdFirstChargeResp,
      ProtoDef.RechargeFirstRewardResp,
      ProtoDef.FundDataResp,
      ProtoDef.SendFundRechargeResp,
      ProtoDef.PrivilegeDataReq,
      ProtoDef.PrivilegeBuy,
      ProtoDef.privilegeRefresh,
    );
    ChargeModel.addClaims(ProtoDef.RechargeFirstRewardResp);
    ChargeModel.addGuard(ProtoDef.PrivilegeBuy);
    ChargeData.init();
    GroupGiftData.init();
    FuncDefinition.addFuncTabCfg(EFuncType.Charge, SkinEnum.ChargeView);
    FuncDefinition.addFuncTabCfg(EFuncType.FirstCharge, SkinEnum.FirstChargeView);
    FuncDefinition.addFuncTabCfg(EFuncType.GroupGift, SkinEnum.GroupGiftView);
    FuncDefinition.addFuncTabCfg(EFuncType.PrivilegeMall, SkinEnum.PrivilegeMallView);
    FuncDefinition.addGlow(EFuncType.FirstCharge, () => {
      if (!ChargeData.isFirstInit) ChargeModel.FirstChargeInfoReq();
      return ChargeData.isFirstInit && ChargeData.checkEffect();
    });
  }

  // --- Requests ----------------------------------------------------------------------------

  static RechargeInfoReq(): void {
    ChargeModel.sendMsg(ProtoDef.RechargeInfoResp);
  }

  static FirstChargeInfoReq(): void {
    ChargeModel.sendMsg(ProtoDef.FirstChargeInfoResp);
  }

  /** One of the entry's requests. The next reply decides on the automatic pop-up. */
  static requestAtEntry(): void {
    ChargeData.awaitsEntryReply = true;
    ChargeModel.FirstChargeInfoReq();
  }

  static RechargeFirstRewardReq(charge: number, day: number): void {
    ChargeModel.sendMsg(ProtoDef.RechargeFirstRewardResp, { charge, day });
  }

  /** Asks for the growth fund. */
  static FundDataReq(): void {
    ChargeModel.sendMsg(ProtoDef.FundDataResp);
  }

  static getPrivilegeData(): void {
    ChargeModel.sendMsg(ProtoDef.PrivilegeDataReq);
  }

  /** For goods that cost game currency. */
  static buyPrivilegeGood(goodsId: number): void {
    ChargeModel.sendMsg(ProtoDef.PrivilegeBuy, { goodsId });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static RechargeInfoResp(reply: Reply<ProtoDef.RechargeInfoResp>): void {
    ChargeData.setData(reply);
    R.notifyView(EEvent.ChargeInfo);
  }

  static UpdRechargeResp(push: Reply<ProtoDef.UpdRechargeResp>): void {
    ChargeData.setData(push);
    R.notifyView(EEvent.ChargeInfoUpd);
  }

  static FirstChargeInfoResp(reply: Reply<ProtoDef.FirstChargeInfoResp>): void {
    alog('首充列表', reply);
    ChargeData.setFirstData(reply);
    if (ChargeData.awaitsEntryReply) {
      ChargeData.awaitsEntryReply = false;
      R.notifyView(EEvent.FirstChargeInfo);
    }
    R.notifyView(EEvent.ChargeInfo);
    ItemData.checkShowCouponTips(true);
  }

  static UpdFirstChargeResp(): void {
    ChargeModel.onFirstChargeChanged();
  }

  static RechargeFirstRewardResp(): void {
    ChargeModel.onFirstChargeChanged();
  }

  /** Neither message carries the new state. */
  private static onFirstChargeChanged(): void {
    ChargeModel.FirstChargeInfoReq();
    R.notifyView(EEvent.ChargeInfoUpd);
  }

  static FundDataResp(reply: Reply<ProtoDef.FundDataResp>): void {
    GroupGiftData.setGroupData(reply);
    R.notifyView(EEvent.GroupGiftInfo);
    ItemData.checkShowCouponTips(true);
  }

  static SendFundRechargeResp(push: Reply<ProtoDef.SendFundRechargeResp>): void {
    GroupGiftData.setGroupData(push);
    R.notifyView(EEvent.GroupGiftOpen);
  }

  static PrivilegeDataReq({ msgPrivilegeGoods }: Reply<ProtoDef.PrivilegeDataReq>): void {
    ChargeData.setPrivilegeData(msgPrivilegeGoods);
    R.notifyView(EEvent.PrivilegeDataUpdate);
  }

  static PrivilegeBuy(reply: Reply<ProtoDef.PrivilegeBuy>): void {
    ChargeModel.privilegeRefresh(reply);
  }

  static privilegeRefresh({ msgPrivilegeGoods }: Reply<ProtoDef.privilegeRefresh>): void {
    ChargeData.updatePrivilegeData(msgPrivilegeGoods);
    R.notifyView(EEvent.PrivilegeDataUpdate);
  }
}
