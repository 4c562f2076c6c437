import { BattleSetData, type FormationReply } from '#app/data/BattleSetData';
import { FormationModel } from '#app/model/FormationModel';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { powerOfHeroes } from '../powerOfHeroes';

const { ARENA_DEF } = FormationType;
const slots = (): readonly number[] => BattleSetData.getBattleTeamData(ARENA_DEF).team;

export const hasDefence = (): boolean => slots().some(Boolean);

export const defencePower = (): number => powerOfHeroes(slots());

/** Nobody enters the ladder without a defence: this loads it, and opens the editor if there is none. */
export class LadderDefence {
  private isAsked = false;

  constructor(
    private readonly onPresent: () => void,
    private readonly onSaved: () => void,
  ) {}

  check(): void {
    this.isAsked = slots().length === 0;
    if (this.isAsked) FormationModel.getFormation(ARENA_DEF);
    else this.goOn();
  }

  /** Takes every formation that arrives, and goes on only with the one that it asked for, unless the player has left. */
  onFormation({ formationId }: FormationReply, isHere = true): void {
    if (!this.isAsked || formationId !== ARENA_DEF) return;
    this.isAsked = false;
    if (isHere) this.goOn();
  }

  edit(): void {
    R.notifyView(EEvent.Battle_BattleSetView, { formationType: ARENA_DEF, cBack: this.onSaved });
  }

  private goOn(): void {
    if (hasDefence()) this.onPresent();
    else this.edit();
  }
}
