import { HeroPreviewWindowView, type ShownCard } from '../hero/HeroPreviewWindowView';

interface Checked {
  heroInfo: ShownCard;
}

/** The card preview with all skills open, for recommended heroes. */
export class StrongerCheckHero extends HeroPreviewWindowView<Checked> {
  override $viewName = 'StrongerCheckHero';

  protected override get card(): ShownCard {
    const { cardId, level } = this.data.heroInfo;
    return { cardId, level };
  }

  protected override skillLevel(): number {
    return Number.POSITIVE_INFINITY;
  }
}
