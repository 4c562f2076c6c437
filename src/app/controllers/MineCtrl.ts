import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { closeMap } from '#app/utils/closeMap';
import { FuncUtils } from '#app/utils/FuncUtils';
import { modes } from '#app/view/battleSet/modes';
import type { MineMainView } from '#app/view/mine/MineMainView';
import type { MineRevengeView } from '#app/view/mine/MineRevengeView';
import { MineBattleSetScript } from '#app/view/mine/script/MineBattleSetScript';
import { MineTeamBatSetScript } from '#app/view/mine/script/MineTeamBatSetScript';
import { MineTeamDefScript } from '#app/view/mine/script/MineTeamDefScript';
import type { MineTLeaderBatSet } from '#app/view/mine/team/MineTLeaderBatSet';
import { Ctrl } from '#core/Ctrl';
import { RequestGuard } from '#core/net/RequestGuard';
import type { Reactions, ViewData } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EComViewName } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import type { MTMemberInfo } from '#formats/messages/mine';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Mine_SingleDetailsOpen]: number;
    [EEvent.Mine_SingleOccupyOpen]: number;
    [EEvent.Mine_RevengeViewOpen]: ViewData<MineRevengeView>;
    [EEvent.Mine_GiveUpViewOpen]: number | undefined;
    [EEvent.Mine_OpenMineInfoView_S]: number;
    [EEvent.Mine_RevengeReq]: number;
    [EEvent.Mine_Team_MemberInfo]: MTMemberInfo;
    [EEvent.Mine_TeamLeaderBatSetOpen]: ViewData<MineTLeaderBatSet>;
  }
}

const MAP = 'MineMainView';
const TEXT_BUY_ATTEMPTS = 1150066;

modes.set(FormationType.MINE_WAR_ATK, MineBattleSetScript);
modes.set(FormationType.MINE_WAR_SAVE, MineTeamBatSetScript);
modes.set(FormationType.MINE_TEAM_WAR_DEF, MineTeamDefScript);

/** Opens the mine war's screens. */
export class MineCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.Mine_MineEnterOpen]: () => this.openPage(SkinEnum.MineEnterView, 'MineEnterView'),
    [EEvent.Mine_MianViewOpen]: () => this.openMap(),
    [EEvent.Mine_OpenMineInfoView_S]: temId =>
      R.notifyView(MineData.getIsOccupy(temId) ? EEvent.Mine_SingleDetailsOpen : EEvent.Mine_SingleOccupyOpen, temId),
    [EEvent.Mine_SingleDetailsOpen]: this.opens(SkinEnum.MineInfoView, PopEnum.Tips),
    [EEvent.Mine_SingleOccupyOpen]: this.opens(SkinEnum.MineOccupyView, PopEnum.Tips),
    [EEvent.Mine_GiveUpViewOpen]: this.opens(SkinEnum.MineGiveUpView, PopEnum.Tips),
    [EEvent.Mine_BattleLogsOpen]: this.opens(SkinEnum.MineFightRecordView, PopEnum.Tips),
    [EEvent.Mine_RevengeReq]: queryRevenge,
    [EEvent.Mine_RevengeViewOpen]: this.opens(SkinEnum.MineRevengeView, PopEnum.Tips),
    [EEvent.Mine_MineBuyTimesOpen]: this.opens(SkinEnum.MineBuyTimesView, PopEnum.Tips),

    [EEvent.Mine_CreateTeamViewOpen]: () => this.openOnce(SkinEnum.MineTeamHall, 'MineTeamHall', PopEnum.Tips),
    [EEvent.Mine_Team_Create]: this.opens(SkinEnum.MineTeamCreate, PopEnum.Tips),
    [EEvent.Mine_Team_Apply]: this.opens(SkinEnum.MineTeamApply, PopEnum.Tips),
    [EEvent.Mine_Team_MemberInfo]: this.opens(SkinEnum.MineTeamMemberInfo, PopEnum.Tips),
    [EEvent.Mine_TeamInfoViewOpen]: () => this.openRoom(),
    [EEvent.Mine_TeamInviteViewOpen]: this.opens(SkinEnum.MineInviteFriendView, PopEnum.Tips),
    [EEvent.Mine_TeamConfigViewOpen]: this.opens(SkinEnum.MineTeamConfigView, PopEnum.Tips),
    [EEvent.Mine_TeamLeaderBatSetOpen]: this.opens(SkinEnum.MineTLeaderBatSet, PopEnum.Tips),
    [EEvent.Mine_TeamSeletTotemOpen]: this.opens(SkinEnum.MineSelectTotemView, PopEnum.Tips),
    [EEvent.Mine_Team_1259000]: joinInviter,

    [EEvent.Mine_TeamInfoUpdate]: closeMapOfOtherMode,
    [EEvent.Mine_Team_1259012]: closeMapOfOtherMode,
    [EEvent.Mine_Team_1259015]: closeMapOfOtherMode,
  };

  static openBuyTips(): void {
    // The player has just bought some.
    if (RequestGuard.isWaiting(ProtoDef.MineBuyRobNumReq, ProtoDef.MineTeamBuyRobNumReq)) return;
    const confirmHandler = (): void => R.notifyView(EEvent.Mine_MineBuyTimesOpen);
    askToConfirm(TEXT_BUY_ATTEMPTS, confirmHandler);
  }

  private openPage(skin: SkinEnum, name: string): void {
    if (FuncUtils.FuncOpen(EFuncType.SingleMine, true)) this.openOnce(skin, name, PopEnum.Full);
  }

  /** The team map's data also comes after a reconnect, perhaps under a window that the player is using. */
  private openMap(): void {
    closeMapOfOtherMode();
    const map = findMap();
    if (map && !ViewMgr.isCovered(map)) map.onShow();
    else this.openPage(SkinEnum.MineMainView, MAP);
  }

  private openRoom(): void {
    closeMapOfOtherMode();
    this.openOnce(SkinEnum.MineTeamInfoView, EComViewName.MineTeamView, PopEnum.Tips);
  }

  /** A view with a name is brought to the top instead of being opened again. */
  private openOnce(skin: SkinEnum, name: string, mode: PopEnum): void {
    ViewMgr.popView(Object.assign(this.getView(skin, undefined, mode), { name }));
  }
}

const findMap = () => ViewMgr.openViews.find(view => view.name === MAP) as MineMainView | undefined;

/** A map is built for one mode. When a team comes or goes, it closes with the windows that it has opened. */
function closeMapOfOtherMode(): void {
  const map = findMap();
  if (map && map.isTeamMap !== MineTeamData.isTeamMine()) closeMap(map, 'mine');
}

function queryRevenge(logId: number): void {
  MineData.ReqLogId = logId;
  if (MineTeamData.isTeamMine()) MineModel.ReqTeamRevengeQuery(logId);
  else MineModel.ReqMineRevengeQuery(logId);
}

/** Joins the team of an accepted invitation that waited for the line-up. */
function joinInviter(): void {
  if (MineTeamData.isInviteJoin && MineTeamData.invitedTeamId) MineModel.ReqJoinTeam(MineTeamData.invitedTeamId);
  MineTeamData.invitedTeamId = 0;
}
