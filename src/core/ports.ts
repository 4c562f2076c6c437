import type { Node } from '#engine';

/** The guide's current step, as far as a view must know it. */
export interface GuideStep {
  nextStep?: GuideStep | null;
  uiView?: string;
  type: number;
  param?: { view?: string; [entry: string]: unknown };
}

export interface GuidePort {
  readonly isGuiding: boolean;
  readonly isReadyGuide: boolean;
  readonly isForceGuide: boolean;
  readonly isCancelGuide: boolean;
  init(): void;
  /** The steps that the player has finished. */
  initData(large: number[], small: number[]): void;
  /** Asks for the progress anew, so that a guide which a new level opened can begin. */
  checkGuide(): void;
  showGuide(): void;
  /** Blocks all input until the guide's data has come. */
  limitHandle(on: boolean): void;
  netDisconnect(): void;
  doWaitGuide(): void;
  getCurrStep(): GuideStep | null;
  /** Whether the guide stands at a step, or anywhere in the guide where none is named. */
  isGuideStep(guide: number, step?: number): boolean;
  guideFinish(): void;
  pauseGuide(): void;
  isPauseGuide(): boolean;
  handleNextGuide(steps: number, reason: number): void;
  /** The node that a guide's path names below a view. */
  getTarget(view: Node, path: string): Node | null;
}

/** A task of a feature has made progress. */
export interface TaskNotice {
  id: number;
  /** The function to which the task belongs. */
  func: number;
  /** 0 under way, 1 finished, 2 paid out. */
  state: number;
}

/** Shows invitations into a mine, a few at a time. */
export interface Invitations extends Node {
  addDialog(invitation: object): void;
}

/** The bar of currencies that a view can show. */
export interface CoinBar extends Node {
  setCoinFun(functionId: number): void;
  showRules(type: string | number): void;
}

/**
 * What core code needs of the features above it. A feature fills its entry when it loads; an entry nobody
 * filled does nothing. So base classes import no feature, and modules load in any order.
 */
export interface Ports {
  guide: GuidePort;
  toasts: { tipsError(text: string, colour?: string): void; tipsInfo(text: string, colour?: string): void };
  /** Tells the player that the server lets them wait. */
  waiting: { show(on: boolean): void };
  chat: { checkChatIcon(top: Node | null): void };
  popUps: { openLock(): void };
  redPoints: { init(): void };
  items: { showItemInfo(attr: number, id: number, code: number): void };
  memory: { destroyUi(): void };
  /** Whether the player may use a function, by its name in `EFuncType`. */
  functions: { isOpen(name: string): boolean };
  /** Whether an activity runs now. */
  activities: { isOpen(id: number): boolean };
  battle: { readonly isInBattle: boolean };
  /** The player's role; 0 before its first login. */
  role: { readonly rid: number };
  /** Tells the player of a new level. */
  levelUp: { announce(old: number, now: number): void };
  /** What finishes a task, as the id of a function, or 0; and one notice for several, or none. */
  tasks: { keyOf(notice: TaskNotice): number; merge(notices: readonly TaskNotice[]): TaskNotice | null };
  /** The player's own switches. */
  settings: { readonly closeMusic: boolean; readonly closeSound: boolean };
  /** Tells that something the player did brought an offer. */
  gifts: { showTips(id: number): void };
  /** Makes a coin bar. */
  coins: (() => CoinBar) | null;
  invitations: (() => Invitations) | null;
}

const nothing = (): void => {};

export const ports: Ports = {
  guide: {
    isGuiding: false,
    isReadyGuide: false,
    isForceGuide: false,
    isCancelGuide: false,
    init: nothing,
    initData: nothing,
    checkGuide: nothing,
    showGuide: nothing,
    limitHandle: nothing,
    netDisconnect: nothing,
    doWaitGuide: nothing,
    getCurrStep: () => null,
    isGuideStep: () => false,
    guideFinish: nothing,
    pauseGuide: nothing,
    isPauseGuide: () => false,
    handleNextGuide: nothing,
    getTarget: () => null,
  },
  toasts: { tipsError: nothing, tipsInfo: nothing },
  waiting: { show: nothing },
  chat: { checkChatIcon: nothing },
  popUps: { openLock: nothing },
  redPoints: { init: nothing },
  items: { showItemInfo: nothing },
  memory: { destroyUi: nothing },
  functions: { isOpen: () => false },
  activities: { isOpen: () => false },
  battle: { isInBattle: false },
  role: { rid: 0 },
  levelUp: { announce: nothing },
  tasks: { keyOf: () => 0, merge: () => null },
  settings: { closeMusic: false, closeSound: false },
  gifts: { showTips: nothing },
  coins: null,
  invitations: null,
};
