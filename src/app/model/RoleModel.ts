import { FunTipsData } from '#app/data/FunTipsData';
import { RankData } from '#app/data/RankData';
import { RoleData } from '#app/data/RoleData';
import { announceLevelUp } from '#app/manager/popup/levels';
import { AdvModel } from '#app/model/AdvModel';
import { RedPointModel } from '#app/model/RedPointModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ReportType, SDKUtils } from '#client/native/SDKUtils';
import { AModel } from '#core/base/Model';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { GuildModel } from './GuildModel';
import { LoginModel } from './LoginModel';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.onPropertyUpdate]: Partial<Reply<ProtoDef.onPropertyUpdate>>;
  }
}

/** Levels at which the server's red points change as a whole. */
const MILESTONES = [12, 20];

/** Updates the player's record from the server's messages. */
export class RoleModel extends AModel {
  static register(): void {
    RoleModel.addProto(
      ProtoDef.onRoleInfo,
      ProtoDef.onLevelUp,
      ProtoDef.onPropertyUpdate,
      ProtoDef.AddHeadFrameResp,
      ProtoDef.onVipExpGet,
      ProtoDef.TotalPowerResp,
    );
    RoleModel.addGuard(ProtoDef.onVipExpGet);
  }

  static getVipExp(): void {
    RoleModel.sendMsg(ProtoDef.onVipExpGet);
  }

  static onRoleInfo(info: Reply<ProtoDef.onRoleInfo>): void {
    if (RoleData.rid && RoleData.checkIsMy(info.rid)) {
      RoleModel.catchUp(info);
      return;
    }
    RoleData.init(info);
    SDKUtils.sendReportInfo(ReportType.Login, RoleData.getReport());
    ports.guide.initData(info.largeGuide, info.smallGuide);
    LoginModel.onRole();
  }

  /** The role comes again after a reconnect, with the changes whose messages were lost. That is no new login. */
  private static catchUp(info: Reply<ProtoDef.onRoleInfo>): void {
    if (info.level > RoleData.level) RoleModel.onLevelUp(info);
    GuildModel.catchUp(info.factionId);
    // The time online is counted on from the login, without the time that the connection was down. The connection may
    // also have broken before the login was through.
    const sinceLogin = RoleData.curLoginTime && TimeUtils.getServerTime() - RoleData.curLoginTime;
    RoleData.init({ ...info, actOnLineTime: info.actOnLineTime - sinceLogin });
    R.notifyView(EEvent.MainTopUpRole);
    R.notifyView(EEvent.UpdateRolePower);
  }

  static onLevelUp({ level, exp }: Reply<ProtoDef.onLevelUp>): void {
    const old = RoleData.level;
    announceLevelUp(old, level);
    if (MILESTONES.some(milestone => old < milestone && level >= milestone)) RedPointModel.LoadRedDotReq();
    RoleData.level = level;
    RoleData.exp = exp;
    R.notifyView(EEvent.MainTopUpRole);
    R.notifyView(EEvent.LevelUp);
    FunTipsData.updateLvCfg();
    AdvModel.checkOnline();
    if (!FuncUtils.FuncOpen(EFuncType.LevelReward) && !ports.guide.isForceGuide) ports.guide.checkGuide();
    RankData.updateRankRed();
    SDKUtils.sendReportInfo(ReportType.RoleUpgrade, RoleData.getReport());
  }

  static onPropertyUpdate(body: Reply<ProtoDef.onPropertyUpdate>): void {
    RoleData.onPropertyUpdate(body.pro);
    R.notifyView(EEvent.onPropertyUpdate, body);
  }

  static AddHeadFrameResp({ headFrame, headFrameTime }: Reply<ProtoDef.AddHeadFrameResp>): void {
    RoleData.updateHeadFrame(headFrame, headFrameTime);
    R.notifyView(EEvent.UpdateHeadFrame);
  }

  static onVipExpGet({ recVipExp }: Reply<ProtoDef.onVipExpGet>): void {
    RoleData.recVipExp = recVipExp;
    R.notifyView(EEvent.VipActUpdate);
    R.notifyView(EEvent.Activity_UpdateList);
  }

  /** Only the power of the arena's formation counts. */
  static TotalPowerResp({ arenaPower }: Reply<ProtoDef.TotalPowerResp>): void {
    if (arenaPower) RoleData.updatePower(arenaPower);
    R.notifyView(EEvent.UpdateRolePower);
  }
}
