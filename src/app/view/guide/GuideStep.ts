import type { EFuncType } from '#enums/EFuncType';
import type { EEvent } from '#enums/event/EEvent';
import type { GuideCheckEvent, GuideId, GuideTypeEunm } from '#enums/guide';
import type { MainBtnType } from '#enums/MainEnums';
import type { ViewName } from './viewNames';

/** What a touch may need besides its target. */
export type Touch = {
  /** Set where the view is a page of the main menu. */
  getFun?: 'getMenuView';
  /** Where the target is to be dragged to. */
  extNode?: string;
  /** Where the finger stands, if not on the target. */
  fingerNode?: string;
  /** In the activity window: only choosing the tab of this function leads to the step. */
  tabFun?: EFuncType;
  /**
   * What follows the touch, where no view opens or closes: the step ends, the guide closes the view, or it hides until
   * the next view opens.
   */
  onTap?: 'next' | 'close' | 'hide';
};

/** How many steps a check goes on: when it fails, and when it holds. */
type Ways = { step: number; otherStep: number };

export type Check =
  | { eventType: GuideCheckEvent.MainMenu; param: Ways & { uiView: ViewName; name: MainBtnType } }
  | { eventType: GuideCheckEvent.Step; param: Ways & { stepIds: number[] } }
  | { eventType: GuideCheckEvent.ViewFun; param: Ways & { funN: string } }
  | { eventType: GuideCheckEvent.GuideCondi; param?: undefined };

type Action =
  | { type: GuideTypeEunm.Talk | GuideTypeEunm.Return | GuideTypeEunm.Close; param?: undefined }
  | { type: GuideTypeEunm.View | GuideTypeEunm.UnPopView; param: Touch }
  | { type: GuideTypeEunm.OpenView; param: { viewId: EEvent; body?: unknown; view?: ViewName } }
  | { type: GuideTypeEunm.Notify; param: { notift: EEvent; body: unknown } }
  | { type: GuideTypeEunm.Func; param: { funName: string } }
  | { type: GuideTypeEunm.SwitchMenu; param: { viewId: EEvent; btnType: MainBtnType } }
  | { type: GuideTypeEunm.ShowBuild; param: { fun: EFuncType } }
  | ({ type: GuideTypeEunm.Check } & Check);

/** A step as a script writes it. */
export type Draft = Action & {
  /** Its place among the ids of its guide; a step without one has no row and is never reported. */
  offset?: number;
  uiView?: ViewName;
  /** How to find the target, from the view on. */
  uiPath?: string;
  /** The step is passed over once this holds. */
  isDone?: () => boolean;
};

export type GuideStep = Draft & {
  id: GuideId;
  /** Its row in the table of steps, or -1. */
  stepId: number;
  stepIndex: number;
  prevStep: GuideStep | null;
  nextStep: GuideStep | null;
  /** The step is passed over. */
  isJump: boolean;
};

export type StepOf<Type extends GuideTypeEunm> = Extract<GuideStep, { type: Type }>;
