import { StrongerData } from '#app/data/StrongerData';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';

/** Messages of the become-stronger guide. */
export class StrongerModel extends AModel {
  static register(): void {
    StrongerModel.addProto(ProtoDef.IntensifyInfoResp, ProtoDef.IntensifyRankResp);
    FuncDefinition.addFuncTabCfg(EFuncType.Stronger, SkinEnum.StrongerView);
  }

  static IntensifyInfoReq(heroId: number): void {
    StrongerModel.sendMsg(ProtoDef.IntensifyInfoResp, { heroId });
  }
  static IntensifyRankReq(): void {
    StrongerModel.sendMsg(ProtoDef.IntensifyRankResp);
  }

  static IntensifyInfoResp(body: Reply<ProtoDef.IntensifyInfoResp>): void {
    StrongerData.updataHeroData(body);
    R.notifyView(EEvent.StrongerHeroInfo);
  }
  static IntensifyRankResp(body: Reply<ProtoDef.IntensifyRankResp>): void {
    StrongerData.updataRankData(body);
    R.notifyView(EEvent.StrongerRankInfo);
  }
}
