import { GuideId, GuideStepBeginId } from '#enums/guide';
import { CurrentStep } from './CurrentStep';
import { GuideView } from './GuideView';

/** Steps that need a running battle. Later steps come first, since marking the next step moves the guide on. */
export const STEPS_IN_BATTLE = [
  [GuideId.TeamFight, GuideStepBeginId.TeamFight + 45],
  [GuideId.TeamFight, GuideStepBeginId.TeamFight + 40],
  [GuideId.TeamFight, GuideStepBeginId.TeamFight + 35],
  [GuideId.BattleHandle, GuideStepBeginId.BattleHandle + 46],
] as const;

/** While the guide points at something in a battle or explains it, no further action begins. */
export const isHoldingBattle = (): boolean =>
  GuideView.isShown && STEPS_IN_BATTLE.some(([guide, step]) => CurrentStep.isGuideStep(guide, step));
