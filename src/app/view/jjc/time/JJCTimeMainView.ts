import { MsgTips } from '#app/components/pop/MsgTips';
import { JJCTimeData } from '#app/data/JJCTimeData';
import { RoleData } from '#app/data/RoleData';
import { FormationModel } from '#app/model/FormationModel';
import { JJCTimeModel } from '#app/model/JJCTimeModel';
import { C } from '#core/config/C';
import { GameRulesConfig, GameRuleType } from '#core/config/GameRulesConfig';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EditorMode } from '#enums/arenas';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { LadderMainView } from '../arena/LadderMainView';
import { powerOfHeroes } from '../powerOfHeroes';
import { TIMED_ARENA } from './timedLadder';

const { Attack, Defence } = EditorMode;

/** The main screen of the timed arena. It can't be used without a defence. */
export class JJCTimeMainView extends LadderMainView {
  protected readonly ladder = TIMED_ARENA;
  private hasOpenedEditor = false;

  protected override onCreate(): void {
    super.onCreate();
    const { desBar, desCon } = C.FunctionOpenCfg[EFuncType.JJC_TIME] ?? {};
    if (desBar && desCon) GameRulesConfig.addRulesConfig(GameRuleType.JJC_TIME, desBar, desCon);
    this.showCoins(EFuncType.JJC, desBar && desCon ? GameRuleType.JJC_TIME : undefined);
    this.enter();
    OpeningRequests.askUnless(JJCTimeData.formation_atk, () => JJCTimeModel.TimeArenaMyFormationReq_363013(Attack));
  }

  /** Also after the defence was edited. */
  override onRefresh(): void {
    const { formation_def: defence } = JJCTimeData;
    if (defence?.team.length) this.renewPower(powerOfHeroes(defence.team));
  }

  protected override reactions(): Reactions {
    return {
      ...super.reactions(),
      [FormationModel.SetUpdate]: () => this.enter(),
      [EEvent.jjc_363013]: ({ type }) => type === Defence && this.onDefenceLoaded(),
      [EEvent.jjc_363013_2]: () => this.close(),
    };
  }

  protected enter(): void {
    if (JJCTimeData.checkFormationEmpty(Defence)) JJCTimeModel.TimeArenaMyFormationReq_363013(Defence);
    else this.ask(TIMED_ARENA.askInfo);
  }

  private onDefenceLoaded(): void {
    if (JJCTimeData.checkFormationEmpty(Defence)) {
      if (this.hasOpenedEditor) return;
      this.editDefence();
      MsgTips.tipsInfo('请先保存防守阵容，再挑战对手');
    } else if (this.seenRank === null) this.ask(TIMED_ARENA.askInfo);
    else this.onRefresh();
  }

  protected editDefence(): void {
    this.hasOpenedEditor = true;
    R.notifyView(EEvent.JJCTimeBattleSetView, { rid: RoleData.rid, type: Defence });
  }
}
