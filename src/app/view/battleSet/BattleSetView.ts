import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { PopUpComp } from '#app/components/pop/PopUpComp';
import { BattleSetData } from '#app/data/BattleSetData';
import type { HeroInfo } from '#app/data/HeroData';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { MineTeamData } from '#app/data/MineTeamData';
import { FormationModel } from '#app/model/FormationModel';
import { AUtils } from '#app/utils/AUtils';
import { GameConst } from '#client/GameConst';
import { C } from '#core/config/C';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { RequestGuard } from '#core/net/RequestGuard';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { DESIGN, type Node } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { FormationType as Type } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { Lineup } from './Lineup';
import { type BattleSetMode, heroOf, modes, type SweepMode, sweeps } from './modes';
import { SBattleSetView } from './SBattleSetView';

const HEIGHT = 1150;
/** Defence formations, which start no fight. */
const DEFENCES: readonly number[] = [Type.ARENA_DEF, Type.MINE_TEAM_WAR_DEF, Type.MINE_WAR_SAVE];
/** The player may have come by an invitation, which waits for the line-up. Who leaves without one declines it. */
const DECLINE_INVITATION: Partial<Record<number, () => void>> = {
  [Type.ARENA_TEAM]: () => {
    JJCTeamData.recruitTeamId = 0;
  },
  [Type.MINE_TEAM_WAR_ATK]: () => MineTeamData.cancelJoining(),
  [Type.MINE_WAR_SAVE]: () => MineTeamData.cancelJoining(),
};
const WARNING = '在此处修改阵容会导致竞技防守阵容同步修改，确定要继续吗？';

/** The formation editor. It saves the formation, then runs the opener's callback. */
export class BattleSetView extends Lineup {
  override $viewName = 'BattleSetView';
  private script!: BattleSetMode;
  private sweepScript?: SweepMode;
  /** The stored formation has arrived. From now on the player's changes count. */
  private isFilled = false;
  private isFinished = false;
  /** Of the latest save that was answered, which may be another window's. */
  private isSaved = false;

  private get options() {
    return this.data;
  }
  get formationType(): number {
    return this.options.formationType;
  }
  get extraParam(): unknown {
    return this.options.extraParam;
  }

  // --- Opening -----------------------------------------------------------------------------

  protected override onCreate(): void {
    const { formationType, options } = this;
    this.m_pTypeSort = options.sortType ?? TypeSort.Team;
    this.com_skip.setBattleType(formationType);
    this.script = new (modes.get(formationType) ?? SBattleSetView)(this);
    const Sweep = sweeps.get(formationType);
    this.sweepScript = Sweep && new Sweep(this);
    this.arrange();
    this.initButton();
    // A late answer to a window that has closed must not start this one's fight.
    this.whenOwnDone(ProtoDef.onFormationSave, isLost => isLost || this.onSaved());
    // The team arena's formation comes with messages of its own.
    const isTeamArena = formationType === Type.ARENA_TEAM;
    const isKnown = isTeamArena || BattleSetData.getBattleTeamData(formationType).team.length > 0;
    if (!isTeamArena) OpeningRequests.askUnless(isKnown, () => FormationModel.getFormation(formationType));
    if (isKnown) this.initView();
    // Before the answer, halo and totem would open with nothing set.
    else this.com_halo.mouseEnabled = this.com_totem.mouseEnabled = false;
  }

  /** Taller screens show more heroes, below the notch. */
  override onResize(): void {
    this.height = HEIGHT + Math.max(0, R.app.stage.height - DESIGN.height - 2 * GameConst.notch);
  }

  private initButton(): void {
    const isDefence = DEFENCES.includes(this.formationType);
    const isTeam = this.formationType === Type.ARENA_TEAM;
    PopUpComp.setTitle(this, isDefence ? '英雄防守' : '英雄出战');
    this.boxSweep.visible = this.sweepScript !== undefined;
    this.btnFight.visible = !this.boxSweep.visible;
    if (isTeam) this.com_skip.visible = false;
    for (const button of [this.btnFight, this.btnFight2]) {
      button.text = isDefence || isTeam ? '保存' : '挑战';
      button.on('click', this, () => this.whenFilled(this.onFight));
    }
    this.btnSweep.on('click', this, () => this.whenFilled(this.onSweep));
  }

  /** Without the stored formation a tap asks for it again: the first request may have been refused. */
  private whenFilled(act: () => void): void {
    if (this.isFilled) act.call(this);
    else FormationModel.getFormation(this.formationType);
  }

  private initView(): void {
    const { formationType } = this;
    this.isFilled = true;
    this.com_halo.mouseEnabled = this.com_totem.mouseEnabled = true;
    this.script.getTeamData();
    if (this.checkEmptyFormation()) this.begin();
    this.showPlaces();
    const [isSwitched, isByJob] = C.FormationCfg[formationType]?.switch ?? [];
    if (isSwitched !== undefined) this.m_pTypeSort = isByJob ? TypeSort.Job : TypeSort.Team;
    // The filter bar calls back at once with its initial state, which fills the list.
    this.m_pSort.init(this.m_pTypeSort, this.onFilter, isSwitched !== undefined, this.onKind);
    this.checkAdmission();
    this.showTeam();
  }

  private showPlaces(): void {
    // In place: the list may be the mode's own.
    for (const [slot, id] of this.tempBattleSet.entries())
      if (!heroOf(this.formationType, id)) this.tempBattleSet[slot] = 0;
    this.script.updateHero();
  }

  /** A button leads to the guild's skills, which add to the power, and from there to wherever heroes change. */
  override onRefresh(): void {
    if (!this.isFilled) return;
    this.showPlaces();
    this.script.updateList();
    this.checkAdmission();
    this.showTeam();
  }

  /** An empty attack formation starts as a copy of the defence, and the other way round. */
  private begin(): void {
    if (this.formationType === Type.ARENA_ATK)
      this.tempBattleSet = [...BattleSetData.getBattleTeamData(Type.ARENA_DEF).team];
    if (this.formationType !== Type.MINE_TEAM_WAR_DEF) return;
    const { team, craftId } = BattleSetData.getBattleTeamData(Type.MINE_TEAM_WAR_ATK);
    this.tempBattleSet = [...team];
    this.com_totem.setCardId(craftId, this.formationType);
  }

  private readonly onKind = (kind: TypeSort): void => {
    this.m_pTypeSort = kind;
  };
  private readonly onFilter = (value: number): void => {
    this.m_pType = value;
    this.script.updateList();
  };

  protected override reactions(): Reactions {
    return {
      [FormationModel.SaveSucc]: ({ result }) => {
        this.isSaved = !result;
      },
      [FormationModel.SetUpdate]: ({ formationId }) => {
        if (formationId !== this.formationType) this.checkAdmission();
        else if (!this.isFilled) this.initView();
      },
      [EEvent.jjc_1171026]: () => this.formationType === Type.ARENA_TEAM && this.close(),
    };
  }

  override toDestroy(): void {
    if (!this.isFinished) DECLINE_INVITATION[this.formationType]?.();
    R.notifyView(EEvent.SuperCloseGuard);
  }

  protected isFallen(hero: HeroInfo): boolean {
    return this.script.checkDead(hero);
  }

  // --- Saving ------------------------------------------------------------------------------

  get fightBtn(): Node {
    return this.btnFight;
  }

  private onSweep(): void {
    if (this.sweepScript?.check(true)) this.sweepScript.onSweep();
  }

  private onFight(): void {
    const go = (): void => this.fight();
    const { formationType } = this;
    if (formationType !== Type.ARENA_TEAM && !AUtils.checkFightCondi(formationType, go)) return;
    if (!this.options.teamArena) go();
    else askToConfirm(WARNING, go);
  }

  private fight(): void {
    this.com_skip.saveSkip();
    this.script.onFight();
  }

  private onSaved(): void {
    if (this.isSaved) this.finish();
    else MsgTips.tipsError('布阵失败');
  }

  /** Calls the opener back, and closes. */
  finish(): void {
    const { cBack, cBackObj } = this.options;
    this.isFinished = true;
    const others = RequestGuard.waiting.length;
    cBack?.call(cBackObj);
    this.close();
    // It stays in sight until the answer brings the fight's curtain: the screen behind would only flash up in between.
    R.app.stage.await(() => RequestGuard.waiting.length <= others);
  }
}
