import { R } from '#core/R';
import { Script } from '#engine';
import { HeroNav } from '#enums/event/HeroNav';

/** Opens the tip on hero jobs when tapped. */
export class SHeroJobClick extends Script {
  override onClick(): void {
    R.notifyView(HeroNav.showJobPreview);
  }
}
