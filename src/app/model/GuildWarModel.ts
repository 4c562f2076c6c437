import { GuildData } from '#app/data/GuildData';
import { BOX_LEAGUES, boxRedKey, GuildWarData } from '#app/data/guild/GuildWarData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { GuildBattleState, GuildPanelFlog } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof GuildWarModel> {}
}

/** Messages of the guild war. */
export class GuildWarModel extends AModel {
  static override readonly relays = {
    [ProtoDef.BattleApplyReq]: EEvent.ReceiveBattleApply,
    [ProtoDef.BattleMatchRankReq]: EEvent.ReceiveBattleMatchRank,
    [ProtoDef.BattleRankReq]: EEvent.ReceiveBattleKingRank,
    [ProtoDef.BattleLogReq]: EEvent.ReceiveBattleLog,
    [ProtoDef.BattleHonourReq]: EEvent.ReceiveBattleHonour,
    [ProtoDef.onFBattleAllGroupReq_128056]: EEvent.GuildCtrl_128056,
  } as const;

  private static isOpening = false;

  static register(): void {
    GuildWarModel.addProto(ProtoDef.BattleApplyReq, ProtoDef.BattleInfoReq_128033, ProtoDef.BattleBoxReq);
    GuildWarModel.addRelays();
    GuildWarModel.addProtoWithoutHandler(ProtoDef.BattleFightReq, ProtoDef.BattleBoxOpenReq);
    for (const id of [ProtoDef.BattleApplyReq, ProtoDef.BattleFightReq]) GuildWarModel.addGuard(id);
    // Each league gives one.
    GuildWarModel.addGuard(ProtoDef.BattleBoxOpenReq, { about: 'type' });
    GuildWarData.initRedPoints();
  }

  static ReqBattleApply(): void {
    GuildWarModel.sendMsg(ProtoDef.BattleApplyReq);
  }
  static BattleApplyReq(reply: Reply<ProtoDef.BattleApplyReq>): void {
    GuildWarData.updateBattleInfo('isApply', reply.isApply);
  }

  /** Opens the screen of the war's phase as soon as the server has named it. */
  static openWar(): void {
    GuildWarModel.isOpening = true;
    GuildWarModel.ReqBattleInfo();
  }
  static ReqBattleInfo(): void {
    GuildWarModel.sendMsg(ProtoDef.BattleInfoReq_128033);
  }
  /** The phase decides which screen opens; one that is open already is refreshed. */
  static BattleInfoReq_128033(reply: Reply<ProtoDef.BattleInfoReq_128033>): void {
    GuildWarData.setBattleInfo(reply);
    // The screen that wanted an update may have been closed since.
    const isOpen = [GuildPanelFlog.Apply, GuildPanelFlog.Battle].some(panel => GuildData.getPanelFlog(panel));
    if (!isOpen && !GuildWarModel.isOpening) return;
    GuildWarModel.isOpening = false;
    const refreshOrOpen = (panel: GuildPanelFlog, opening: EEvent.GuildBattleApplyOpen | EEvent.GuildBattleView) =>
      R.notifyView(GuildData.getPanelFlog(panel) ? EEvent.ReceiveBattleInfo : opening);
    const hasNoRound = [GuildBattleState.Apply, GuildBattleState.UnOpen].includes(reply.status);
    if (hasNoRound || GuildWarData.isLeftOut) refreshOrOpen(GuildPanelFlog.Apply, EEvent.GuildBattleApplyOpen);
    else refreshOrOpen(GuildPanelFlog.Battle, EEvent.GuildBattleView);
  }

  static ReqBattleFight(rid: number): void {
    GuildWarModel.sendMsg(ProtoDef.BattleFightReq, { rid });
  }

  static ReqBattleBox(): void {
    GuildWarModel.sendMsg(ProtoDef.BattleBoxReq);
  }
  static BattleBoxReq(reply: Reply<ProtoDef.BattleBoxReq>): void {
    GuildWarData.setBattleBoxs(reply);
    for (const league of BOX_LEAGUES) RedPointMgr.updateRedPoint(boxRedKey(league));
    R.notifyView(EEvent.ReceiveBattleBoxInfo);
  }

  /** `post` is the box's place, `type` its league. */
  static ReqBattleBoxOpen(post: number, type: number): void {
    GuildWarModel.sendMsg(ProtoDef.BattleBoxOpenReq, { post, type });
  }

  static ReqBattleMatchRank(groupId: number): void {
    GuildWarModel.sendMsg(ProtoDef.BattleMatchRankReq, { groupId });
  }

  static ReqBattleRank(getGgrade: number): void {
    GuildWarModel.sendMsg(ProtoDef.BattleRankReq, { getGgrade });
  }

  static ReqBattleLog(): void {
    GuildWarModel.sendMsg(ProtoDef.BattleLogReq);
  }

  static ReqBattleHonour(stage: number): void {
    GuildWarModel.sendMsg(ProtoDef.BattleHonourReq, { stage });
  }

  static FBattleAllGroupReq_128056(grade: number): void {
    GuildWarModel.sendMsg(ProtoDef.onFBattleAllGroupReq_128056, { grade });
  }
}
