import { MsgPushData } from '#app/data/MsgPushData';
import { WorldBossData } from '#app/data/WorldBossData';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { REPORTS } from './BattleModel';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof WorldBossModel> {
    [EEvent.onWorldBossTimeRespSucc]: Reply<ProtoDef.onWorldBossTimeResp_1201007>;
  }
}

/** The world boss's messages. */
export class WorldBossModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onBossInfoReq]: EEvent.onBossInfoReqSucc,
    [ProtoDef.onAttackBossReq]: EEvent.onAttackBossReqSucc,
    [ProtoDef.onRankReq]: EEvent.onRankReqSucc,
    [ProtoDef.onSelectBossReq_1201005]: EEvent.onSelectBossReqSucc,
  } as const;

  static register(): void {
    WorldBossModel.addProto(ProtoDef.onBossInfoReq, ProtoDef.onAttackBossReq, ProtoDef.onWorldBossTimeResp_1201007);
    WorldBossModel.addRelays();
    WorldBossModel.addProtoWithoutHandler(ProtoDef.onQuitBossReq_1201006);
    // The attack's own reply is also broadcast for other players' attacks, so the report ends the wait.
    WorldBossModel.addGuard(ProtoDef.onAttackBossReq, { reply: ProtoDef.FightResult });
    WorldBossModel.addGuard(ProtoDef.onSelectBossReq_1201005);
    WorldBossModel.addGuard(ProtoDef.onWatchBattleReq, { reply: REPORTS });
  }

  static BossInfoReq(): void {
    WorldBossModel.sendMsg(ProtoDef.onBossInfoReq);
  }
  static AttackBossReq(bossId: number): void {
    WorldBossModel.sendMsg(ProtoDef.onAttackBossReq, { bossId });
  }
  static RankReq(bossId: number): void {
    WorldBossModel.sendMsg(ProtoDef.onRankReq, { bossId });
  }
  static WatchBattleReq(bossId: number, rid: number): void {
    WorldBossModel.sendMsg(ProtoDef.onWatchBattleReq, { bossId, rid });
  }
  static SelectBossReq(bossId: number): void {
    WorldBossModel.sendMsg(ProtoDef.onSelectBossReq_1201005, { bossId });
  }
  static QuitBossReq_1201006(): void {
    WorldBossModel.sendMsg(ProtoDef.onQuitBossReq_1201006);
  }

  static onBossInfoReq(reply: Reply<ProtoDef.onBossInfoReq>): void {
    WorldBossData.setData(reply);
  }

  static onAttackBossReq(attack: Reply<ProtoDef.onAttackBossReq>): void {
    WorldBossData.updateData(attack);
  }

  static onWorldBossTimeResp_1201007(times: Reply<ProtoDef.onWorldBossTimeResp_1201007>): void {
    WorldBossData.nextOpenTime = times.nextOpenTime;
    WorldBossData.closeTime = times.closeTime;
    BuildMgr.onRefreshBuild(EFuncType.WorldBoss);
    R.notifyView(EEvent.onWorldBossTimeRespSucc, times);
    MsgPushData.checkWorldBoss();
  }
}
