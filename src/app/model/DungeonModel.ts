import { DungeonData } from '#app/data/DungeonData';
import { MsgPushData } from '#app/data/MsgPushData';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { AModel } from '#core/base/Model';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';

/** The blood temple's messages. */
export class DungeonModel extends AModel {
  static register(): void {
    DungeonModel.addProto(ProtoDef.BloodTempleTimeResp);
  }

  static BloodTempleTimeResp(times: { openEndTime?: number; closeEndTime?: number }): void {
    DungeonData.setDungeonTimes(times);
    MsgPushData.checkDungeon();
    BuildMgr.onRefreshBuild(EFuncType.Dungeon);
  }
}
