import { DungeonData } from '#app/data/DungeonData';
import { MsgPushData } from '#app/data/MsgPushData';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { AModel } from '#core/base/Model';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** The blood temple's messages. */
export class DungeonModel extends AModel {
  static register(): void {
    DungeonModel.addProto(ProtoDef.BloodTempleTimeResp);
  }

  static BloodTempleTimeResp(times: Reply<ProtoDef.BloodTempleTimeResp>): void {
    DungeonData.setDungeonTimes(times);
    MsgPushData.checkDungeon();
    BuildMgr.onRefreshBuild(EFuncType.Dungeon);
  }
}
