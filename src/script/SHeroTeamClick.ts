import { R } from '#core/R';
import { Script } from '#engine';
import { HeroNav } from '#enums/event/HeroNav';

/** A tap on a hero's camp tells of all camps. */
export class SHeroTeamClick extends Script {
  override onClick(): void {
    R.notifyView(HeroNav.showTeamPreview);
  }
}
