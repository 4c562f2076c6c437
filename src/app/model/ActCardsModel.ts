import { ActCardsData } from '#app/data/ActCardsData';
import { settingOf } from '#app/data/activityRows';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EActivityType, EActValueType } from '#enums/activity';
import { DEFAULT_KEY } from '#enums/activityGames';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';
import { addRedTest, canPayTurn, hasDoneTask, recheckRed } from './activityRedTests';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Activity_1361001]: Tasks;
    [EEvent.Activity_1361004]: Tasks;
  }
}

type Tasks = Reply<ProtoDef.onLuckTreasureReq_1361001>;

function storeTasks(event: EEvent.Activity_1361001 | EEvent.Activity_1361004, reply: Tasks): void {
  ActCardsData.IData_mission_6223 = reply.tasks;
  R.notifyView(event, reply);
  recheckRed(reply.aid);
}

/** Messages of the flip cards. */
export class ActCardsModel extends AModel {
  static register(): void {
    const changing = [
      ProtoDef.onLuckTreasureSelectReq_1361003,
      ProtoDef.onLuckTreasureTaskRewardReq_1361004,
      ProtoDef.onLuckTreasureDrawReq_1361005,
    ] as const;
    ActCardsModel.addProto(ProtoDef.onLuckTreasureReq_1361001, ProtoDef.onLuckTreasureInfoReq_1361002, ...changing);
    for (const id of changing) ActCardsModel.addGuard(id);
    ActivityDefinition.addKind(EActivityType.Act6223, {
      baseSkin: SkinEnum.Act6223,
      configTable: 'LuckTreasureRewardCfg',
      requestData: aid => ActCardsModel.sendMsg(ProtoDef.onLuckTreasureInfoReq_1361002, { aid }),
      requestTasks: aid => {
        ActCardsModel.LuckTreasureReq_1361001(aid);
        ActCardsModel.sendMsg(ProtoDef.onLuckTreasureInfoReq_1361002, { aid });
      },
    });
    addRedTest(EActivityType.Act6223, id => {
      const { IData_6223: cards, IData_mission_6223: tasks } = ActCardsData;
      if (!cards || !tasks) return null;
      const lastTurn = settingOf(id, EActValueType.Turn);
      return (ActCardsData.hasMoreCards(lastTurn) && canPayTurn(id, DEFAULT_KEY)) || hasDoneTask(tasks);
    });
  }

  static LuckTreasureReq_1361001(aid: number): void {
    ActCardsModel.sendMsg(ProtoDef.onLuckTreasureReq_1361001, { aid });
  }

  static LuckTreasureSelectReq_1361003(aid: number, tid: number): void {
    ActCardsModel.sendMsg(ProtoDef.onLuckTreasureSelectReq_1361003, { aid, tid });
  }

  static LuckTreasureTaskRewardReq_1361004(aid: number, tid: number): void {
    ActCardsModel.sendMsg(ProtoDef.onLuckTreasureTaskRewardReq_1361004, { aid, tid });
  }

  static LuckTreasureDrawReq_1361005(aid: number, local: number): void {
    ActCardsModel.sendMsg(ProtoDef.onLuckTreasureDrawReq_1361005, { aid, local });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static onLuckTreasureReq_1361001(reply: Tasks): void {
    storeTasks(EEvent.Activity_1361001, reply);
  }

  static onLuckTreasureTaskRewardReq_1361004(reply: Tasks): void {
    storeTasks(EEvent.Activity_1361004, reply);
  }

  static onLuckTreasureInfoReq_1361002(info: Reply<ProtoDef.onLuckTreasureInfoReq_1361002>): void {
    const { rewards, selectTid, rewardTids, removeTids } = info;
    ActCardsData.IData_6223 = { ...info, rewards, selectTid, rewardTids, removeTids };
    R.notifyView(EEvent.Activity_1361002);
    recheckRed(info.aid);
  }

  static onLuckTreasureSelectReq_1361003(): void {
    R.notifyView(EEvent.Activity_1361003);
  }

  static onLuckTreasureDrawReq_1361005(): void {
    R.notifyView(EEvent.Activity_1361005);
  }
}
