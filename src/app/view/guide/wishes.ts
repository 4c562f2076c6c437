import type { GuideWish } from '#core/ports';
import { GuideId } from '#enums/guide';
import { CurrentStep } from './CurrentStep';

/** The steps in which screens do something differently. They ask by the wish, and know no lesson. */
export const WISHES: Record<GuideWish, () => boolean> = {
  silentHeroes: () => CurrentStep.isGuideStep(GuideId.HeroHandle),
  singleLevelUps: () => CurrentStep.isGuideStep(GuideId.HeroHandle),
  levelUpHint: () => CurrentStep.isGuideStep(GuideId.HeroLvUp),
  closedChat: () => CurrentStep.isGBattle(),
  samePage: () => CurrentStep.isHangUpBtn(),
  samePlatform: () => CurrentStep.isAt(GuideId.SummonHero, 15),
  movedHero: () => CurrentStep.isGMoveBatSet(),
  freeGoods: () => CurrentStep.isGShowCost(),
  heroPieces: () => CurrentStep.isGuideStep(GuideId.Template),
};
