import { Script } from '#engine';
import { HeroNav } from '#enums/event/HeroNav';
import { R } from '../R';

/** Opens the tip on hero jobs when tapped. */
export class SHeroJobClick extends Script {
  override onClick(): void {
    R.notifyView(HeroNav.showJobPreview);
  }
}
