import { C } from '#core/config/C';
import { GuideId, GuideStepBeginId, GuideType } from '#enums/guide';
import type { GuideStep } from './GuideStep';

/** Any step of a guide. */
const ANY = -1000;

/** Where the running guide stands, and what screens ask about it. */
export class CurrentStep {
  /** The steps of the running guide. */
  static guideConf: GuideStep[] | null = null;
  static stepIndex = 0;
  protected static isGuide = false;

  /** A step of a guide is running. */
  static get isGuiding(): boolean {
    return CurrentStep.isGuide;
  }

  /** The running guide takes all input but the one touch that it wants. */
  static get isForceGuide(): boolean {
    const step = CurrentStep.getCurrStep();
    return step !== null && CurrentStep.isGuide && C.GuideCfg[step.id]?.guideType !== GuideType.UnForce;
  }

  static getCurrStep(index = CurrentStep.stepIndex): GuideStep | null {
    return CurrentStep.guideConf?.[index] ?? null;
  }

  static getStepById(guideId: GuideId, stepId: number): GuideStep | null {
    return CurrentStep.guideConf?.find(step => step.id === guideId && step.stepId === stepId) ?? null;
  }

  static isGuideStep(guideId: GuideId, stepId = ANY): boolean {
    const step = CurrentStep.getCurrStep();
    return CurrentStep.isGuide && step?.id === guideId && (stepId === ANY || step.stepId === stepId);
  }

  /** Whether the guide stands at one of these steps, counted from its first id. */
  static isAt(guide: GuideId, ...offsets: number[]): boolean {
    const first = GuideStepBeginId[GuideId[guide] as keyof typeof GuideStepBeginId];
    return offsets.some(offset => CurrentStep.isGuideStep(guide, first + offset));
  }

  // --- Steps with something in common ------------------------------------------------------

  static isGHeroAutoUp(): boolean {
    return CurrentStep.isAt(GuideId.HeroLvUp, 20);
  }
  static isGHeroUp(): boolean {
    return CurrentStep.isAt(GuideId.HeroHandle, 20, 25) || CurrentStep.isAt(GuideId.Vip_HeroLvUp, 15);
  }
  static isGBattle(): boolean {
    return CurrentStep.isGuideStep(GuideId.BattleHandle) || CurrentStep.isGuideStep(GuideId.TeamFight);
  }
  static isHangUpBtn(): boolean {
    return CurrentStep.isAt(GuideId.BattleHandle, 20) || CurrentStep.isAt(GuideId.TeamFight, 5);
  }
  static isGShowCost(): boolean {
    return CurrentStep.isAt(GuideId.Market, 15, 20, 31);
  }
  static isYuanZheng(): boolean {
    return CurrentStep.isAt(GuideId.YuanZheng, 20);
  }
  static isTotemUp(): boolean {
    return CurrentStep.isGuideStep(GuideId.Totem);
  }
  static isSuperTask(): boolean {
    return CurrentStep.isGuideStep(GuideId.JobTask) || CurrentStep.isGuideStep(GuideId.TeamTask);
  }
  static isGBatFail(): boolean {
    return CurrentStep.isAt(GuideId.FailUpgrade, 5);
  }
  static isGMoveBatSet(): boolean {
    return CurrentStep.isAt(GuideId.TeamFight, 25);
  }
  static isGBattleSpeed(): boolean {
    return CurrentStep.isAt(GuideId.BattleHandle, 46);
  }
  static isGHeroTab(): boolean {
    const tasks = [GuideId.Vip_HeroWearRelic, GuideId.Vip_HeroWearCrystal, GuideId.Vip_HeroWearEquip];
    return CurrentStep.isAt(GuideId.HeroHandle, 55) || tasks.some(guide => CurrentStep.isAt(guide, 15));
  }
  static isGBattleSet(): boolean {
    return CurrentStep.isAt(GuideId.BattleHandle, 25, 35, 40) || CurrentStep.isAt(GuideId.TeamFight, 15, 25);
  }
}
