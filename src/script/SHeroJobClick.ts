import { R } from '#core/R';
import { Script } from '#engine';
import { HeroNav } from '#enums/event/HeroNav';

/** A tap on a hero's job tells of all jobs. */
export class SHeroJobClick extends Script {
  override onClick(): void {
    R.notifyView(HeroNav.showJobPreview);
  }
}
