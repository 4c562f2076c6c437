import { LuckyQueData } from '#app/data/LuckyQueData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof LuckyQueModel> {}
}

/** News of a question is ignored before the first record. */
function change(fields: Partial<Reply<ProtoDef.onTopicQuizInfo>>, notification: EEvent): void {
  if (!LuckyQueData.data) return;
  Object.assign(LuckyQueData.data, fields);
  R.notifyView(notification, fields);
}

/** Messages of the lucky quiz. */
export class LuckyQueModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onTopicQuizEndResp_1160005]: EEvent.luckyQue_1160005,
    [ProtoDef.onBroadcastRoleAnswerResp_1160007]: EEvent.luckyQue_1160007,
  } as const;

  static register(): void {
    LuckyQueModel.addProto(
      ProtoDef.onTopicQuizInfo,
      ProtoDef.onRefreshTopic,
      ProtoDef.onChooseAnswerReq_1160003,
      ProtoDef.onBroadcastAnswerResp_1160004,
      ProtoDef.onTopicQuizNoticeResp_1160006,
    );
    LuckyQueModel.addRelays();
  }

  static doTopicQuizInfo(): void {
    LuckyQueModel.sendMsg(ProtoDef.onTopicQuizInfo);
  }

  static ChooseAnswerReq_1160003(answer: number): void {
    LuckyQueModel.sendMsg(ProtoDef.onChooseAnswerReq_1160003, { answer });
  }

  static onTopicQuizInfo(record: Reply<ProtoDef.onTopicQuizInfo>): void {
    LuckyQueData.data = record;
    R.notifyView(EEvent.luckyQue_update);
  }

  static onRefreshTopic({ answerNum }: Reply<ProtoDef.onRefreshTopic>): void {
    change({ answerNum }, EEvent.luckyQue_upRatio);
  }

  static onChooseAnswerReq_1160003({ answer }: Reply<ProtoDef.onChooseAnswerReq_1160003>): void {
    change({ answer }, EEvent.luckyQue_1160003);
  }

  static onBroadcastAnswerResp_1160004({ topicId, answer }: Reply<ProtoDef.onBroadcastAnswerResp_1160004>): void {
    change({ topicId, rightAnswer: answer }, EEvent.luckyQue_1160004);
  }

  static onTopicQuizNoticeResp_1160006({ starTime }: Reply<ProtoDef.onTopicQuizNoticeResp_1160006>): void {
    if (!FuncUtils.FuncOpen(EFuncType.LuckyQue)) return;
    LuckyQueData.starTime = starTime;
    R.notifyView(EEvent.luckyQue_notOpen);
  }
}
