import { AView } from '#core/base/AView';

/** The five jobs with their names. The scene holds all of it. */
export class HeroJobPreview extends AView {
  override $viewName = 'HeroJobPreview';
}
