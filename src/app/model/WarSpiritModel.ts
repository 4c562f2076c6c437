import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { AModel } from '#core/base/Model';
import type { MessageCallback } from '#core/net/ServiceBuilder';
import type { Relayed } from '#core/notifications';
import type { Observing } from '#core/observer/Observer';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { PrayType } from '#enums/warSpirits';
import type { Reply } from '#formats/messages';
import type { Data11 } from '#formats/messages/warSpirits';
import { Pages } from './Pages';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof WarSpiritModel> {
    [EEvent.WarSpiritRiskUpdateStar]: number;
  }
}

const GUARDED = [
  ProtoDef.onWarSpiritBaptizeReq_1362007,
  ProtoDef.onWarSpiritComposeReq_1362008,
  ProtoDef.onWarSpiritResolveReq_1362009,
  ProtoDef.onWarSpiritUseReq_1362011,
  ProtoDef.onWarSpiritBaptizeSaveReq_1362015,
  ProtoDef.onExchangeGoodsReq_1334001,
  ProtoDef.onWarSpiritRiskFight,
  ProtoDef.onWarSpiritRiskSweep,
  ProtoDef.onWarSpiritRiskBuy,
  ProtoDef.onWarSpiritPray,
];

/** Messages of the war spirit pieces, their exchange shop, the trial and the prayer. */
export class WarSpiritModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onUpdateWarSpiritResp_1362004]: EEvent.WarSpirit_1362004,
    [ProtoDef.onGetWarSpiritResp_1362005]: EEvent.WarSpirit_1362005,
    [ProtoDef.onCostWarSpiritResp_1362006]: EEvent.WarSpirit_1362006,
    [ProtoDef.onWarSpiritBaptizeReq_1362007]: EEvent.WarSpirit_1362007,
    [ProtoDef.onWarSpiritComposeReq_1362008]: EEvent.WarSpirit_1362008,
    [ProtoDef.onWarSpiritResolveReq_1362009]: EEvent.WarSpirit_1362009,
    [ProtoDef.onWarSpiritBaptizeUpdReq_1362010]: EEvent.WarSpirit_1362010,
    [ProtoDef.onWarSpiritUseReq_1362011]: EEvent.WarSpirit_1362011,
    [ProtoDef.onWarSpiritUseAllReq_1362012]: EEvent.WarSpirit_1362012,
    [ProtoDef.onWarSpiritDisboardAllReq_1362013]: EEvent.WarSpirit_1362013,
    [ProtoDef.onWarSpiritBaptizeQueryReq_1362014]: EEvent.WarSpirit_1362014,
    [ProtoDef.onWarSpiritBaptizeSaveReq_1362015]: EEvent.WarSpirit_1362015,
    [ProtoDef.onWarSpiritRiskStarRew]: EEvent.WarSPiritRiskUpdateStarRew,
    [ProtoDef.onExchangeDataReq_1334000]: EEvent.WarSpirit_1334000,
    [ProtoDef.onExchangeGoodsReq_1334001]: EEvent.WarSpirit_1334001,
  } as const;

  private static readonly pages = new Pages(() => {
    HeroWarSpiritData.data = {};
  });

  static register(): void {
    WarSpiritModel.addProto(
      ProtoDef.onWarSpiritPackageReq_1362001,
      ProtoDef.onUpdateWarSpiritResp_1362004,
      ProtoDef.onGetWarSpiritResp_1362005,
      ProtoDef.onCostWarSpiritResp_1362006,
      ProtoDef.onWarSpiritUseReq_1362011,
      ProtoDef.onWarSpiritRiskData,
      ProtoDef.onWarSpiritRiskFight,
      ProtoDef.onWarSpiritRiskSweep,
      ProtoDef.onWarSpiritRiskBuy,
      ProtoDef.onWarSpiritRiskStarRew,
      ProtoDef.onWarSpiritPrayData,
      ProtoDef.onWarSpiritPray,
      ProtoDef.onWarSpiritPrayBox,
      ProtoDef.onWarSpiritPrayLogUpdate,
    );
    WarSpiritModel.addRelays();
    WarSpiritModel.addProtoWithoutHandler(ProtoDef.onWarSpiritRiskRank);
    for (const id of GUARDED) WarSpiritModel.addGuard(id);
    WarSpiritModel.addClaims(ProtoDef.onWarSpiritRiskStarRew, ProtoDef.onWarSpiritPrayBox);
  }

  // --- Pieces and shop ---------------------------------------------------------------------

  static WarSpiritBaptizeReq_1362007(id: number, lockAttrId: number[]): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritBaptizeReq_1362007, { id, lockAttrId });
  }
  static WarSpiritComposeReq_1362008(tid: number, costIds: number[], selects: Data11[]): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritComposeReq_1362008, { tid, costIds, selects });
  }
  static WarSpiritResolveReq_1362009(costIds: number[]): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritResolveReq_1362009, { costIds });
  }
  static WarSpiritUseReq_1362011(id: number, heroid: number, isUse: boolean): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritUseReq_1362011, { id, heroid, isUse });
  }
  static WarSpiritBaptizeQueryReq_1362014(id: number): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritBaptizeQueryReq_1362014, { id });
  }
  static WarSpiritBaptizeSaveReq_1362015(id: number): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritBaptizeSaveReq_1362015, { id });
  }
  static ExchangeDataReq_1334000(tab: number): void {
    WarSpiritModel.sendMsg(ProtoDef.onExchangeDataReq_1334000, { tab });
  }
  static ExchangeGoodsReq_1334001(id: number, num: number): void {
    WarSpiritModel.sendMsg(ProtoDef.onExchangeGoodsReq_1334001, { id, num });
  }

  static onWarSpiritPackageReq_1362001(body: Reply<ProtoDef.onWarSpiritPackageReq_1362001>): void {
    WarSpiritModel.pages.turn(body.isEnd);
    HeroWarSpiritData.initWarSpirit(body.warSpirit);
    if (body.isEnd) R.notifyView(EEvent.WarSpirit_1362001);
  }
  static onUpdateWarSpiritResp_1362004(body: Reply<ProtoDef.onUpdateWarSpiritResp_1362004>): void {
    HeroWarSpiritData.updateWarSpirit(body.warSpirit);
  }
  static onGetWarSpiritResp_1362005(body: Reply<ProtoDef.onGetWarSpiritResp_1362005>): void {
    HeroWarSpiritData.addWarSpirit(body.warSpirit);
  }
  static onCostWarSpiritResp_1362006(body: Reply<ProtoDef.onCostWarSpiritResp_1362006>): void {
    HeroWarSpiritData.removeWarSpirit(body.warSpirit);
  }
  static onWarSpiritUseReq_1362011(body: Reply<ProtoDef.onWarSpiritUseReq_1362011>): void {
    if (body.isUse) R.notifyView(HeroNav.showPowerUp);
  }

  // --- Trial -------------------------------------------------------------------------------

  static WarSpiritRiskData(): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritRiskData);
  }
  static WarSpiritRiskFight(level: number): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritRiskFight, { level });
  }
  static WarSpiritRiskSweep(level: number): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritRiskSweep, { level });
  }
  static WarSpiritRiskBuy(): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritRiskBuy);
  }
  static WarSpiritRiskStarRew(id: number): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritRiskStarRew, { id });
  }
  static WarSpiritRiskRank(callback: MessageCallback<ProtoDef.onWarSpiritRiskRank>, target: Observing): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritRiskRank, {}, { callback, target });
  }

  static onWarSpiritRiskData(body: Reply<ProtoDef.onWarSpiritRiskData>): void {
    HeroWarSpiritData.setRiskData(body);
    R.notifyView(EEvent.WarSpiritRiskData);
  }
  static onWarSpiritRiskFight(body: Reply<ProtoDef.onWarSpiritRiskFight>): void {
    const { level, star } = body.msgSpiritPagodaLevelStar;
    HeroWarSpiritData.updateRiskLevel(body.level);
    HeroWarSpiritData.updateRiskLevelStar({ level, star });
    HeroWarSpiritData.updateRiskTimes(body.surplusBattleNum);
    R.notifyView(EEvent.WarSpiritRiskUpdateStar, level);
    R.notifyView(EEvent.WarSpiritRiskNumUpdate);
  }
  static onWarSpiritRiskSweep({ surplusBattleNum }: Reply<ProtoDef.onWarSpiritRiskSweep>): void {
    HeroWarSpiritData.updateRiskTimes(surplusBattleNum);
    R.notifyView(EEvent.WarSpiritRiskNumUpdate);
  }
  static onWarSpiritRiskBuy({ surplusBattleNum, buyNum }: Reply<ProtoDef.onWarSpiritRiskBuy>): void {
    HeroWarSpiritData.updateRiskTimes(surplusBattleNum, buyNum);
    R.notifyView(EEvent.WarSpiritRiskNumUpdate);
    MsgTips.tipsInfo('购买成功');
  }
  static onWarSpiritRiskStarRew(body: Reply<ProtoDef.onWarSpiritRiskStarRew>): void {
    HeroWarSpiritData.updateRiskStarRew(body.id);
  }

  // --- Prayer ------------------------------------------------------------------------------

  static WarSpiritPrayData(): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritPrayData);
  }
  static WarSpiritPray(type: PrayType): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritPray, { type });
  }
  static WarSpiritPrayRew(temId: number): void {
    WarSpiritModel.sendMsg(ProtoDef.onWarSpiritPrayBox, { temId });
  }

  static onWarSpiritPrayData(body: Reply<ProtoDef.onWarSpiritPrayData>): void {
    HeroWarSpiritData.setPrayData(body);
    R.notifyView(EEvent.WarSpiritPrayUpdate);
  }
  static onWarSpiritPray(body: Reply<ProtoDef.onWarSpiritPray>): void {
    HeroWarSpiritData.updatePrayData(body);
    R.notifyView(EEvent.WarSpiritPrayUpdate);
  }
  static onWarSpiritPrayBox(body: Reply<ProtoDef.onWarSpiritPrayBox>): void {
    HeroWarSpiritData.updatePrayBoxData(body);
    R.notifyView(EEvent.WarSpiritPrayUpdate);
  }
  static onWarSpiritPrayLogUpdate({ msgWinningRecord }: Reply<ProtoDef.onWarSpiritPrayLogUpdate>): void {
    HeroWarSpiritData.updatePrayLog(msgWinningRecord);
    R.notifyView(EEvent.WarSpiritPrayLogUpdate);
  }
}
