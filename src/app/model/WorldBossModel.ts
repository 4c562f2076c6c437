import { MsgPushData } from '#app/data/MsgPushData';
import { WorldBossData } from '#app/data/WorldBossData';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** The world boss's messages. */
export class WorldBossModel extends AModel {
  static register(): void {
    WorldBossModel.addProto(ProtoDef.onWorldBossTimeResp_1201007);
  }

  static onWorldBossTimeResp_1201007(times: Reply<ProtoDef.onWorldBossTimeResp_1201007>): void {
    WorldBossData.nextOpenTime = times.nextOpenTime ?? 0;
    WorldBossData.closeTime = times.closeTime ?? 0;
    BuildMgr.onRefreshBuild(EFuncType.WorldBoss);
    MsgPushData.checkWorldBoss();
    R.notifyView(EEvent.onWorldBossTimeRespSucc, times);
  }
}
