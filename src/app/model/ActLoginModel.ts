import { ActLoginData } from '#app/data/ActLoginData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { EActivityID, EActivityType, EActTierState } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';
import { addRedTest, addRowsRedTest } from './activityRedTests';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.SignInActiData]: boolean;
  }
}

/** The activities that reward logins and levels. */
export class ActLoginModel extends AModel {
  static register(): void {
    ActLoginModel.addProto(
      ProtoDef.SignInActiDataReq,
      ProtoDef.RecSignInActiRewReq,
      ProtoDef.GradeActiDataReq,
      ProtoDef.GradeActiRewRecReq,
      ProtoDef.SendGradeActiRewResp,
      ProtoDef.TotalLoginDataReq,
      ProtoDef.TotalGetAwardReq,
    );
    ActLoginModel.addGuard(ProtoDef.RecSignInActiRewReq);
    ActLoginModel.addClaims(ProtoDef.GradeActiRewRecReq, ProtoDef.TotalGetAwardReq);

    ActivityDefinition.addKind(EActivityType.LoginActivity, {
      baseSkin: SkinEnum.LoginActivity,
      configTable: 'LoadRewardsCfg',
      requestData: ActLoginModel.ReqSignInActiData,
    });
    ActivityDefinition.addKind(EActivityType.LevelActivity, {
      baseSkin: SkinEnum.LevelActivity,
      configTable: 'BluntClassActivitCfg',
      requestData: ActLoginModel.ReqGradeActiData,
    });
    ActivityDefinition.addKind(EActivityType.ContinuousLogin, {
      baseSkin: SkinEnum.ContinuousLoginView,
      configTable: 'ContinuousLoginCfg',
      requestData: ActLoginModel.ReqTotalLoginData,
      holdsEach: true,
    });

    addRedTest(EActivityType.LoginActivity, () => ActLoginData.signInActFlag);
    addRowsRedTest(EActivityType.LevelActivity, ActLoginData.isLevelRed);
    addRowsRedTest(EActivityType.ContinuousLogin, ActLoginData.isTotalLoginRed);
  }

  // --- Requests ----------------------------------------------------------------------------

  static ReqSignInActiData(activityId: number): void {
    ActLoginModel.sendMsg(ProtoDef.SignInActiDataReq, { activityId });
  }

  static ReqRecSignInActiRew(activityId: number): void {
    ActLoginModel.sendMsg(ProtoDef.RecSignInActiRewReq, { activityId });
  }

  static ReqGradeActiData(activityId: number): void {
    ActLoginModel.sendMsg(ProtoDef.GradeActiDataReq, { activityId });
  }

  static ReqGradeActiRewRec(activityId: number, id: number): void {
    ActLoginModel.sendMsg(ProtoDef.GradeActiRewRecReq, { activityId, id });
  }

  static ReqTotalLoginData(activityId: number): void {
    ActLoginModel.sendMsg(ProtoDef.TotalLoginDataReq, { activityId });
  }

  static ReqTotalGetAward(activityId: number, id: number): void {
    ActLoginModel.sendMsg(ProtoDef.TotalGetAwardReq, { activityId, id });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static SignInActiDataReq({ isRec }: Reply<ProtoDef.SignInActiDataReq>): void {
    ActLoginData.setSignInActFlag(isRec);
    R.notifyView(EEvent.SignInActiData, isRec);
  }

  static RecSignInActiRewReq(body: Reply<ProtoDef.RecSignInActiRewReq>): void {
    ActLoginModel.SignInActiDataReq(body);
  }

  static GradeActiDataReq({ msgRewState }: Reply<ProtoDef.GradeActiDataReq>): void {
    ActLoginData.setLevelDatas(msgRewState);
    R.notifyView(EEvent.Activity_Level_Update);
  }

  static GradeActiRewRecReq({ msgRewState }: Reply<ProtoDef.GradeActiRewRecReq>): void {
    if (!msgRewState?.id) {
      sayError('服务端返回数据为空');
      return;
    }
    ActLoginData.updateLevelData(msgRewState);
    R.notifyView(EEvent.Activity_Level_Update);
  }

  static SendGradeActiRewResp({ msgRewState }: Reply<ProtoDef.SendGradeActiRewResp>): void {
    for (const state of msgRewState) ActLoginData.updateLevelData(state);
    const announced = msgRewState.map(({ id }) => id).filter(id => C.BluntClassActivitCfg[id]?.showTips === 1);
    if (!announced.length) return;
    R.notifyView(EEvent.TaskFinishTips, {
      id: Math.max(...announced),
      func: EActivityID.LevelAct,
      state: EActTierState.Ready,
    });
  }

  static TotalLoginDataReq(body: Reply<ProtoDef.TotalLoginDataReq>): void {
    ActLoginData.setTotalLoginData(body);
    R.notifyView(EEvent.Activity_ContinuousLogin);
  }

  static TotalGetAwardReq({ activityId, id }: Reply<ProtoDef.TotalGetAwardReq>): void {
    ActLoginData.updateTotalLoginGet(activityId, id);
    R.notifyView(EEvent.Activity_ContinuousLogin);
  }
}
