import { AView } from '#core/base/AView';

/** The six camps with their names. The scene holds all of it. */
export class HeroTeamPreview extends AView {
  override $viewName = 'HeroTeamPreview';
}
