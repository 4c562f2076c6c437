import { TabInfo } from '#app/components/base/TabInfo';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { isHallOpen, TeamCopyModel } from '#app/model/TeamCopyModel';
import { TeamIconUtils } from '#app/utils/TeamIconUtils';
import type { OtherJJCHeroInfo } from '#app/view/teamCopy/OtherJJCHeroInfo';
import { TeamApplyBox } from '#app/view/teamCopy/script/TeamApplyBox';
import { TeamChatNotice } from '#app/view/teamCopy/script/TeamChatNotice';
import { TeamInviteScript } from '#app/view/teamCopy/script/TeamInviteScript';
import type { Application } from '#app/view/teamCopy/TeamApplyItem';
import type { PickOpening } from '#app/view/teamCopy/TeamBattleSetView';
import type { Invitation } from '#app/view/teamCopy/TeamInviteItem';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { ViewMgr } from '#core/view/ViewMgr';
import { timers } from '#engine';
import { EComViewName } from '#enums/common';
import type { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, TabType } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.team_playerView]: number;
    [EEvent.team_BattleSetView]: PickOpening;
    [EEvent.team_JJCHeroView]: ViewData<OtherJJCHeroInfo>;
    [EEvent.team_apply]: Application;
    [EEvent.team_invite]: Invitation;
    [EEvent.UpdateTeamIcon]: { funcType: EFuncType; show: boolean };
    [EEvent.UpdateTeamIconTxt]: EFuncType;
  }
}

/** Opens the team dungeon's screens, and keeps what it shows on the top layer. The icons are also the team mine's. */
export class TeamCopyCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.team_MainView]: () => this.openHall(),
    [EEvent.team_BattleSetView]: opening => this.openPick(opening),
    [EEvent.team_playerView]: copyId => this.openPlayers(copyId),
    [EEvent.team_rewardView]: this.opens(SkinEnum.TeamRewardView, PopEnum.Comm),
    [EEvent.team_buyView]: this.opens(SkinEnum.TeamBuyView, PopEnum.Tips),
    [EEvent.team_JJCHeroView]: this.opens(SkinEnum.OtherJJCHeroInfo, PopEnum.Tips),
    [EEvent.UpdateTeamIcon]: ({ funcType, show }) => updateIcon(funcType, show),
    [EEvent.UpdateTeamIconTxt]: updateIconText,
    [EEvent.team_apply]: TeamApplyBox.add,
    [EEvent.team_updateApply]: TeamApplyBox.clear,
    [EEvent.team_invite]: TeamInviteScript.showInviteInfo,
    [EEvent.team_membershipChanged]: followMembership,
    [EEvent.chat_teamMsg]: message => TeamChatNotice.running?.updateChat(message),
    [EEvent.SocketClose]: TeamCopyModel.onConnectionLost,
    [EEvent.Logout]: clearTopLayer,
  };

  private openHall(): void {
    const record = this.getView(SkinEnum.TeamMainView, undefined, PopEnum.Full);
    ViewMgr.popView(Object.assign(record, { name: EComViewName.TeamCopy }));
  }

  /** Waits for a hall that is still loading, which would otherwise cover the pick. */
  private openPick(opening: PickOpening): void {
    const record = this.getView(SkinEnum.TeamHeroSet, opening, PopEnum.FullTips);
    const open = (): void => ViewMgr.popView(Object.assign(record, { name: 'teamBattleSetView' }));
    if (isHallOpen()) open();
    else ViewMgr.addHandler = ATools.handler(this, open);
  }

  private openPlayers(copyId: number): void {
    const tabs = [
      new TabInfo(SkinEnum.TeamHireView, '', 0, '雇佣'),
      new TabInfo(SkinEnum.TeamFriendsView, '', 0, '邀请'),
    ];
    ViewMgr.popView(
      this.getTabView(EEvent.team_playerView, tabs, { copyId, index: 0 }, 0, TabType.borderTop, PopEnum.Comm),
    );
  }
}

function updateIcon(func: EFuncType, show: boolean): void {
  const isShown = show && TeamIconUtils.getIconIsShow(func);
  // Every battle's end hides the icon: a player who is never in a team need not load it.
  if (!isShown && !R.app.topLayer.childNamed(TeamIconUtils.getIconName(func))) return;
  const icon = TeamIconUtils.getTeamIcon(func);
  icon.visible = isShown;
  if (isShown) TeamIconUtils.updateIconState(func);
  else icon.stopAni();
}

function updateIconText(func: EFuncType): void {
  if (R.app.topLayer.childNamed(TeamIconUtils.getIconName(func))?.visible) TeamIconUtils.updateIconState(func);
}

function followMembership(): void {
  if (!TeamCopyData.isLeader || TeamCopyData.isFull) TeamApplyBox.clear();
  TeamChatNotice.setRunning(TeamCopyData.isInTeam);
}

function clearTopLayer(): void {
  timers.clearAll(TeamCopyModel);
  TeamApplyBox.clear();
  TeamChatNotice.setRunning(false);
  TeamInviteScript.remove();
}
