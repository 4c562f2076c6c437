import type { HeroIconData } from '#app/components/extend/HeroIcon';
import { getStarByCardId } from '#app/data/hero/cards';
import type { HeroBrief } from '#formats/messages/teamDungeon';

export const iconOf = ({ cardId, level, skin }: HeroBrief): HeroIconData => ({
  cardId,
  level,
  star: getStarByCardId(cardId),
  guiseTemId: skin,
  guiseShow: true,
});

export const totalPower = (heroes: readonly (HeroBrief | undefined)[]): number =>
  heroes.reduce((sum, hero) => sum + (hero?.power ?? 0), 0);
