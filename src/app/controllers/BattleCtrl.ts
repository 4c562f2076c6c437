import { BattleResLoad } from '#app/battle/load/BattleResLoad';
import { BattleStudio } from '#app/battle/play/BattleStudio';
import { BattleData } from '#app/data/BattleData';
import { RewardShowData } from '#app/data/RewardShowData';
import { takePrize } from '#app/data/reward/fightPrize';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { LoginMgr } from '#app/manager/LoginMgr';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { TaskFinishMgr } from '#app/manager/TaskFinishMgr';
import { BattleModel } from '#app/model/BattleModel';
import { ChatModel } from '#app/model/ChatModel';
import { editorName } from '#app/model/FormationModel';
import type { BattleResultInfo } from '#app/view/battle/info/BattleResultInfo';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import type { BattleSetView } from '#app/view/battleSet/BattleSetView';
import type { MultiplexBattleSetView } from '#app/view/battleSet/multiplex/MultiplexBattleSetView';
import type { TotemSelectView } from '#app/view/battleSet/TotemSelectView';
import { Ctrl } from '#core/Ctrl';
import { setting } from '#core/config/setting';
import type { Reactions, ViewData } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { Setting } from '#enums/settings';
import { PanelType, PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Battle_TeamSetOpen]: { functionType: EFuncType };
    [EEvent.Battle_BattleResultInfo]: ViewData<BattleResultInfo>;
    [EEvent.Battle_BattleSetView]: ViewData<BattleSetView>;
    [EEvent.Battle_MultiplexBattleSet]: ViewData<MultiplexBattleSetView>;
    [EEvent.Battle_CraftUpView]: ViewData<TotemSelectView>;
  }
}

/** Opens battles, their results, and the screens on which they are prepared; and leads from one battle to the next. */
export class BattleCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.Battle_BattleView]: body => this.openBattle(body),
    [EEvent.Battle_BattleResult]: body => this.openResultView(body),
    [EEvent.Battle_BattleResultInfo]: this.opens(SkinEnum.BattleResultInfo, PopEnum.Tips),
    [EEvent.Battle_BattleClose]: () => onClosed(),
    [EEvent.Battle_closeAllView]: () => BattleStudio.closeAllView(),
    [EEvent.Battle_BattleSetView]: opening => this.openEditor(opening),
    [EEvent.Battle_CraftUpView]: this.opens(SkinEnum.TotemSelView, PopEnum.Comm),
    [EEvent.Battle_MultiplexBattleSet]: this.opens(SkinEnum.MultiplexBattleSetView, PopEnum.FullTips),
    [EEvent.Battle_TeamSetOpen]: this.opens(SkinEnum.BattleTeamSetView, PopEnum.FullTips),
    [EEvent.jjc_team_battle]: this.opens(SkinEnum.JJCTeamBattleSetView, PopEnum.FullTips),
  };

  /** An open editor that calls nobody back is brought to the top, with the heroes that the player has placed. */
  private openEditor(opening: ViewData<BattleSetView>): void {
    const record = this.getView(SkinEnum.BattleSetView, opening, PopEnum.Tips);
    if (!opening.cBack) record.name = editorName(opening.formationType);
    ViewMgr.popView(record);
  }

  /** Opens a screen that the battle flow needs. If it fails to load, `goOn` runs at once. */
  private openOr(skin: SkinEnum, body: unknown, mode: PopEnum, goOn: () => void): void {
    const opened = (view: unknown) => view ?? goOn();
    ViewMgr.popView(this.getView(skin, body, mode), ATools.handler(this, opened));
  }

  private openBattle(body: unknown): void {
    ports.guide.onBattleOpened();
    BattleResLoad.loadMaxTime = setting(Setting.BattleLoadMs);
    const endAtOnce = () => {
      LoadResView.hideLoad();
      BattleStudio.openResult();
    };
    LoadResView.showLoad(() => this.openOr(SkinEnum.BattleView, body, PopEnum.FullNoTop, endAtOnce));
  }

  /** The chat holds back other players' lines during a battle. */
  private openResultView(body: unknown): void {
    // A skipped battle begins with its result.
    if (!BattleStudio.battleView) ports.guide.onBattleOpened();
    ports.guide.onBattleResult();
    ChatModel.addLaterMsg();
    this.openOr(SkinEnum.BattleResult, body, PopEnum.Tips, BattleStudio.closeAllView);
  }

  /** After a battle was played or skipped: its result, or the next one of its series. */
  static openResult(battle: BattleData | null): void {
    if (battle && !battle.isLastBattle) BattleStudio.closeAllView();
    else R.notifyView(EEvent.Battle_BattleResult);
  }
}

/** Everything that waits for the end of a battle. */
function onClosed(): void {
  // Logging out closes all screens; nothing may open then.
  if (LoginMgr.isOffLine) return;
  TeamCopyData.isFighting = false;
  if (BattleData.doingBattle?.isLastBattle ?? true) showPrize();
  BattleData.clearCur();
  BattleModel.forceToBattle(true);
  BattleData.openNext();
  TaskFinishMgr.checkPop();
  if (RewardShowData.levelUp?.isUp) PopUpMgr.addPopPanel(PanelType.LvUp);
  ports.guide.onBattleClosed();
  R.notifyView(EEvent.UpdateTeamIcon, { funcType: EFuncType.EMengDiGong, show: TeamCopyData.isInTeam });
  R.notifyView(EEvent.refreshHu);
}

/** Shows a battle's reward that no result screen showed. */
function showPrize(): void {
  const prize = takePrize();
  if (prize) RewardShowData.showDefaultReward(prize);
}
