import { ActBossData } from '#app/data/ActBossData';
import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';
import { addRedTest, recheckRed } from './activityRedTests';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof ActBossModel> {}
}

const isRed = (activityId: number, num: number): boolean =>
  ActBossData.check6210FightRed() ||
  ActBossData.check6210RewardRed(activityId, num) ||
  ActBossData.check6210ShopRed(activityId, num);

/** Messages of the boss activity and its shop. */
export class ActBossModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onBossChallengeInfoReq_1213001]: EEvent.Activity_1213001,
    [ProtoDef.onBossChallengeReq_1213002]: EEvent.Activity_1213002,
    [ProtoDef.onPointsAwardReq_1213003]: EEvent.Activity_1213003,
    [ProtoDef.onBuyGoodsReq_1213004]: EEvent.Activity_1213004,
    [ProtoDef.onBuyBossTimesReq_1213005]: EEvent.Activity_1213005,
  } as const;

  static register(): void {
    ActBossModel.addProto(
      ProtoDef.onBossChallengeInfoReq_1213001,
      ProtoDef.onBossChallengeReq_1213002,
      ProtoDef.onPointsAwardReq_1213003,
      ProtoDef.onBuyGoodsReq_1213004,
      ProtoDef.onBuyBossTimesReq_1213005,
    );
    ActBossModel.addGuard(ProtoDef.onBossChallengeReq_1213002);
    ActBossModel.addClaims(ProtoDef.onPointsAwardReq_1213003);
    ActBossModel.addGuard(ProtoDef.onBuyGoodsReq_1213004, { about: 'id' });
    ActBossModel.addGuard(ProtoDef.onBuyBossTimesReq_1213005);
    // Each reply leads back to the boss, so no tap may ask twice.
    ActBossModel.addGuard(ProtoDef.onBossChallengeInfoReq_1213001, { about: 'activityId', isQuery: true });
    ActivityDefinition.addKind(EActivityType.BusActBossDamage, {
      baseSkin: SkinEnum.ActView6210,
      configTable: 'BusActBossDamageCfg',
      requestData: ActBossModel.BossChallengeInfoReq_1213001,
    });
    addRedTest(EActivityType.BusActBossDamage, (id, num) => ActBossData.IData_6210 && isRed(id, num));
  }

  static BossChallengeInfoReq_1213001(activityId: number): void {
    // Another boss's attempts don't count until the answer comes.
    if (ActBossData.IData_6210?.activityId !== activityId) ActBossData.IData_6210 = null;
    ActBossModel.sendMsg(ProtoDef.onBossChallengeInfoReq_1213001, { activityId });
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
    // The answer for another boss may come late, or be pushed at midnight.
    if (!ActivityRedPoint.isReplaced(info.activityId)) ActBossData.update1213001(info);
  }
  static onBossChallengeReq_1213002(reply: Reply<ProtoDef.onBossChallengeReq_1213002>): void {
    ActBossData.update1213002(reply);
  }
  static onPointsAwardReq_1213003(reply: Reply<ProtoDef.onPointsAwardReq_1213003>): void {
    ActBossData.update1213003(reply);
  }
  static onBuyGoodsReq_1213004(reply: Reply<ProtoDef.onBuyGoodsReq_1213004>): void {
    ActBossData.update1213004(reply);
  }
  static onBuyBossTimesReq_1213005(reply: Reply<ProtoDef.onBuyBossTimesReq_1213005>): void {
    ActBossData.update1213005(reply);
  }

  protected static override onHandled(id: number, reply: { activityId: number }): void {
    super.onHandled(id, reply);
    recheckRed(reply.activityId);
  }
}
