import type { BodyArguments } from '#core/notifications';
import type { EFuncType } from '#enums/EFuncType';
import type { EEvent } from '#enums/event/EEvent';
import { GuideCheckEvent, GuideTypeEunm } from '#enums/guide';
import type { MainBtnType } from '#enums/MainEnums';
import type { Check, Draft, Touch } from './GuideStep';
import type { ViewName } from './viewNames';

const PAGES: ReadonlySet<ViewName> = new Set<ViewName>(['MainCity', 'HangUpView', 'BagTemplateView']);

const touch = (uiView: ViewName, param: Touch): Touch =>
  PAGES.has(uiView) ? { getFun: 'getMenuView', ...param } : param;

const createCheck = (check: Check, uiView?: ViewName): Draft => ({ type: GuideTypeEunm.Check, uiView, ...check });

/** Builders for guide scripts. `offset` is a step's index among the ids of its guide. */
export const GuideStepMaker = {
  /** The guide figure speaks. A talk about a view lasts until the next step's view opens. */
  talk: (offset: number, uiView?: ViewName): Draft => ({ type: GuideTypeEunm.Talk, offset, uiView }),

  /** The player touches a node that opens or closes a view. */
  touchView: (offset: number, uiView: ViewName, uiPath: string, param: Touch = {}): Draft => ({
    type: GuideTypeEunm.View,
    offset,
    uiView,
    uiPath,
    param: touch(uiView, param),
  }),

  /** The player touches a node. The step ends as `onTap` says, or when the view reports it or closes. */
  touchUnPopView: (offset: number, uiView: ViewName, uiPath: string, param: Touch = {}): Draft => ({
    type: GuideTypeEunm.UnPopView,
    offset,
    uiView,
    uiPath,
    param: touch(uiView, param),
  }),

  /** The player goes back from the top view. */
  returnView: (offset: number, uiView: ViewName): Draft => ({
    type: GuideTypeEunm.Return,
    offset,
    uiView,
    uiPath: 'return',
  }),

  closeView: (): Draft => ({ type: GuideTypeEunm.Close, uiPath: 'close' }),

  /** Opens a view, and waits until it is closed. */
  openView: <Name extends EEvent>(
    offset: number,
    viewId: Name,
    view?: ViewName,
    ...[body]: BodyArguments<Name>
  ): Draft => ({
    type: GuideTypeEunm.OpenView,
    offset,
    param: { viewId, view, body },
  }),

  switchMainMenu: (viewId: EEvent, btnType: MainBtnType): Draft => ({
    type: GuideTypeEunm.SwitchMenu,
    param: { viewId, btnType },
  }),

  /** Scrolls the city to a building. */
  showBuild: (fun: EFuncType): Draft => ({ type: GuideTypeEunm.ShowBuild, param: { fun } }),

  handleNotify: <Name extends EEvent>(uiView: ViewName, notift: Name, ...[body]: BodyArguments<Name>): Draft => ({
    type: GuideTypeEunm.Notify,
    uiView,
    param: { notift, body },
  }),

  /** Calls a member of a view. */
  handleFun: (uiView: ViewName, funName: string): Draft => ({ type: GuideTypeEunm.Func, uiView, param: { funName } }),

  /** Is this page of the main menu shown? Goes on by `step` if not, else by `otherStep`. */
  checkMainMenu: (uiView: ViewName, name: MainBtnType, step: number, otherStep: number): Draft =>
    createCheck({ eventType: GuideCheckEvent.MainMenu, param: { uiView, name, step, otherStep } }),

  /** Are these steps finished? */
  checkStep: (stepIds: number[], uiView: ViewName, step: number, otherStep: number): Draft =>
    createCheck({ eventType: GuideCheckEvent.Step, param: { stepIds, step, otherStep } }, uiView),

  /** Branches on a member of the view. While it is undefined, the guide waits. */
  checkViewFun: (uiView: ViewName, funN: string, step: number, otherStep: number): Draft =>
    createCheck({ eventType: GuideCheckEvent.ViewFun, param: { funN, step, otherStep } }, uiView),

  /** The guide runs only while no view is open; else it waits for the last one to close. */
  checkGuideCondi: (): Draft => createCheck({ eventType: GuideCheckEvent.GuideCondi }),
};
