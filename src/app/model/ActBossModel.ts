import { ActBossData } from '#app/data/ActBossData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';
import { addRedTest, recheckRed } from './activityRedTests';

const isRed = (activityId: number, num: number): boolean =>
  ActBossData.check6210FightRed() ||
  ActBossData.check6210RewardRed(activityId, num) ||
  ActBossData.check6210ShopRed(activityId, num);

function announce(event: EEvent, activityId: number): void {
  R.notifyView(event);
  recheckRed(activityId);
}

/** Messages of the boss activity and its shop. */
export class ActBossModel extends AModel {
  static register(): void {
    const paying = [
      ProtoDef.onBossChallengeReq_1213002,
      ProtoDef.onPointsAwardReq_1213003,
      ProtoDef.onBuyGoodsReq_1213004,
      ProtoDef.onBuyBossTimesReq_1213005,
    ] as const;
    ActBossModel.addProto(ProtoDef.onBossChallengeInfoReq_1213001, ...paying);
    for (const id of paying) ActBossModel.addGuard(id);
    ActivityDefinition.addKind(EActivityType.BusActBossDamage, {
      baseSkin: SkinEnum.ActView6210,
      configTable: 'BusActBossDamageCfg',
      requestData: activityId => ActBossModel.sendMsg(ProtoDef.onBossChallengeInfoReq_1213001, { activityId }),
    });
    addRedTest(EActivityType.BusActBossDamage, (id, num) => ActBossData.IData_6210 && isRed(id, num));
  }

  static BossChallengeReq_1213002(activityId: number): void {
    ActBossModel.sendMsg(ProtoDef.onBossChallengeReq_1213002, { activityId });
  }

  static PointsAwardReq_1213003(activityId: number, id: number): void {
    ActBossModel.sendMsg(ProtoDef.onPointsAwardReq_1213003, { activityId, id });
  }

  static BuyGoodsReq_1213004(activityId: number, id: number, buyNum: number): void {
    ActBossModel.sendMsg(ProtoDef.onBuyGoodsReq_1213004, { activityId, id, buyNum });
  }

  static BuyBossTimesReq_1213005(activityId: number): void {
    ActBossModel.sendMsg(ProtoDef.onBuyBossTimesReq_1213005, { activityId });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static onBossChallengeInfoReq_1213001(info: Reply<ProtoDef.onBossChallengeInfoReq_1213001>): void {
    const { pointsAward, goods } = info;
    ActBossData.IData_6210 = { ...info, pointsAward, goods };
    announce(EEvent.Activity_1213001, info.activityId);
  }

  static onBossChallengeReq_1213002({ activityId, times, points }: Reply<ProtoDef.onBossChallengeReq_1213002>): void {
    ActBossData.update({ times, points });
    announce(EEvent.Activity_1213002, activityId);
  }

  static onPointsAwardReq_1213003({ activityId, id }: Reply<ProtoDef.onPointsAwardReq_1213003>): void {
    ActBossData.addClaimed(id);
    announce(EEvent.Activity_1213003, activityId);
  }

  static onBuyGoodsReq_1213004({ activityId, id, buyNum }: Reply<ProtoDef.onBuyGoodsReq_1213004>): void {
    ActBossData.addBought(id, buyNum);
    announce(EEvent.Activity_1213004, activityId);
  }

  static onBuyBossTimesReq_1213005(reply: Reply<ProtoDef.onBuyBossTimesReq_1213005>): void {
    const { activityId, times, hasBuyTimes } = reply;
    ActBossData.update({ times, hasBuyTimes });
    announce(EEvent.Activity_1213005, activityId);
  }
}
