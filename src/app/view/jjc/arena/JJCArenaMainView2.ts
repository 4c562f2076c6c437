import { GameRuleType } from '#app/config/GameRulesConfig';
import type { FormationReply } from '#app/data/BattleSetData';
import { FormationModel } from '#app/model/FormationModel';
import { JJCModel } from '#app/model/JJCModel';
import type { Reactions } from '#core/component/AComponent';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { playArenaMusic } from '../arenaMusic';
import { LADDER_ARENA } from './Ladder';
import { defencePower, hasDefence, LadderDefence } from './LadderDefence';
import { LadderMainView } from './LadderMainView';

/** The main screen of the ladder arena. */
export class JJCArenaMainView2 extends LadderMainView {
  protected readonly ladder = LADDER_ARENA;
  private restoreMusic?: () => void;
  private readonly defence = new LadderDefence(JJCModel.ArenaGetInfoReq_110001, () => this.onRefresh());

  protected override onCreate(): void {
    super.onCreate();
    this.showCoins(EFuncType.JJC, GameRuleType.JJC_Arena);
    this.restoreMusic = playArenaMusic();
    this.defence.check();
  }

  /** Also runs after the defence was saved. */
  override onRefresh(): void {
    if (!hasDefence()) {
      ViewMgr.history(this);
      return;
    }
    if (this.seenRank === null) JJCModel.ArenaGetInfoReq_110001();
    this.showPower(defencePower());
  }

  protected override doDestroy(): void {
    this.restoreMusic?.();
  }

  protected override reactions(): Reactions {
    return {
      ...super.reactions(),
      [FormationModel.SetUpdate]: (formation: FormationReply) => this.defence.onFormation(formation),
    };
  }

  protected editDefence(): void {
    this.defence.edit();
  }

  protected askRanks(rank: number): void {
    if (rank !== this.seenRank) JJCModel.ArenaGetInfoReq_110002();
  }
}
