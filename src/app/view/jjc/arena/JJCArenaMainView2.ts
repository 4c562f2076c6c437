import { FormationModel } from '#app/model/FormationModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import type { Reactions } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { playArenaMusic } from '../arenaMusic';
import { LADDER_ARENA } from './Ladder';
import { defencePower, hasDefence, LadderDefence } from './LadderDefence';
import { LadderMainView } from './LadderMainView';

/** The main screen of the ladder arena. */
export class JJCArenaMainView2 extends LadderMainView {
  protected readonly ladder = LADDER_ARENA;
  private restoreMusic?: () => void;
  private readonly defence = new LadderDefence(
    () => this.ask(LADDER_ARENA.askInfo),
    () => this.onRefresh(),
  );

  protected override onCreate(): void {
    super.onCreate();
    this.showCoins(EFuncType.JJC, GameRuleType.JJC_Arena);
    this.restoreMusic = playArenaMusic();
    this.enter();
  }

  /** Also runs after the defence was saved. */
  override onRefresh(): void {
    if (!hasDefence()) {
      this.close();
      return;
    }
    if (this.seenRank === null) this.ask(LADDER_ARENA.askInfo);
    this.renewPower(defencePower());
  }

  protected override doDestroy(): void {
    this.restoreMusic?.();
  }

  protected override reactions(): Reactions {
    return {
      ...super.reactions(),
      [FormationModel.SetUpdate]: formation => this.defence.onFormation(formation),
    };
  }

  protected enter(): void {
    this.defence.check();
  }

  protected editDefence(): void {
    this.defence.edit();
  }
}
