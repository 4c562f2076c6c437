import { ActLotteryData } from '#app/data/ActLotteryData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';

/** Messages of the lottery. */
export class ActLotteryModel extends AModel {
  static register(): void {
    ActLotteryModel.addProto(ProtoDef.LotteryDrawData, ProtoDef.LotteryDraw, ProtoDef.LotteryLog);
    ActLotteryModel.addProtoWithoutHandler(ProtoDef.HeroBattlePreview);
    ActLotteryModel.addGuard(ProtoDef.LotteryDraw);
    ActLotteryModel.addGuard(ProtoDef.HeroBattlePreview);
    ActivityDefinition.addKind(EActivityType.Lottery, {
      baseSkin: SkinEnum.LotteryView,
      configTable: 'BusActDrawCfg',
      requestData: activityId => ActLotteryModel.sendMsg(ProtoDef.LotteryDrawData, { activityId }),
      holdsEach: true,
    });
  }

  static getLottery(activityId: number, num: number): void {
    ActLotteryModel.sendMsg(ProtoDef.LotteryDraw, { activityId, num });
  }

  static heroBattlePreview(activityId: number): void {
    ActLotteryModel.sendMsg(ProtoDef.HeroBattlePreview, { activityId });
  }

  static LotteryDrawData({ activityId, integral, rewLog }: Reply<ProtoDef.LotteryDrawData>): void {
    ActLotteryData.setLotteryData(activityId, { integral, rewLog });
    R.notifyView(EEvent.LotteryDataUpdate);
  }

  static LotteryDraw({ activityId, integral }: Reply<ProtoDef.LotteryDraw>): void {
    ActLotteryData.updateLotterScore(activityId, integral);
    R.notifyView(EEvent.LotteryDataUpdate);
  }

  static LotteryLog({ rewLog }: Reply<ProtoDef.LotteryLog>): void {
    ActLotteryData.updateLotterLog(rewLog);
    R.notifyView(EEvent.LotteryLogUpdate);
  }
}
