import { ActHeroData } from '#app/data/ActHeroData';
import { EEvent } from '#enums/event/EEvent';
import { SummonCountPage } from './SummonCountPage';

/** Rewards for summons at the void array. */
export class VoidSummonView extends SummonCountPage {
  protected readonly updateEvent = EEvent.Activity_VacantSummon;
  protected readonly summonName = '虚空召唤';
  protected readonly separator = ' / ';

  protected get reply() {
    return ActHeroData.getVacantDraw();
  }
}
