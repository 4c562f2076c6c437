import { ActHeroData } from '#app/data/ActHeroData';
import { EEvent } from '#enums/event/EEvent';
import { SummonCountPage } from './SummonCountPage';

/** Rewards for high summons. */
export class SeniorSummonView extends SummonCountPage {
  protected readonly updateEvent = EEvent.Activity_HighSummon;
  protected readonly summonName = '高级召唤';
  protected readonly separator = '/';

  protected get reply() {
    return ActHeroData.getHighDraw();
  }
}
