import { Script } from '#engine';
import { HeroNav } from '#enums/event/HeroNav';
import { R } from '../R';

/** Opens the tip on hero camps when tapped. */
export class SHeroTeamClick extends Script {
  override onClick(): void {
    R.notifyView(HeroNav.showTeamPreview);
  }
}
