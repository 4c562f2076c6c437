import { AView } from '#core/base/AView';

/** A help button above an empty column for further buttons. It has no behaviour yet. */
export class HeroFunctionButtonView extends AView {
  override $viewName = 'HeroFunctionButtonView';
}
