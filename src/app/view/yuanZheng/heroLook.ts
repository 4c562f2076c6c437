import type { HeroIconData } from '#app/components/extend/HeroIcon';
import { getStarByCardId } from '#app/data/hero/cards';
import { clamp } from '#engine';
import { FULL_POINTS } from '#enums/expedition';

export const iconOf = ({ cardId, level, guiseTemId }: { cardId: number; level: number; guiseTemId: number }) =>
  ({
    cardId,
    level,
    guiseTemId,
    guiseShow: guiseTemId > 0,
    star: getStarByCardId(cardId),
  }) satisfies HeroIconData;

/** Health or energy as a share from 0 to 1. */
export const shareOf = (points: number): number => clamp(0, 1, points / FULL_POINTS);
