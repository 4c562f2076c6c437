import type { Node } from '#engine';
import type { ChatType } from '#enums/chat';
import type { AView } from './base/AView';

/** What a view reports to the guide: it has opened or closed, or the player has done there what it is for. */
export type GuideAction = 'open' | 'close' | 'next';

/** The fields of a guide step that views need. */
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
  init(): void;
  /** Sets the finished guides (`large`) and steps (`small`). */
  initData(large: number[], small: number[]): void;
  /** Requests the progress again, so that a guide unlocked by a new level can start. */
  checkGuide(): void;
  /** The same, once no view is open, so that the guide closes no pop-up that still waits in the queue. */
  checkGuideAfterViews(): void;
  showGuide(): void;
  /** Blocks all input until the guide's progress has arrived. */
  limitHandle(on: boolean): void;
  netDisconnect(): void;
  doWaitGuide(): void;
  onView(view: AView, action: GuideAction): void;
  getCurrStep(): GuideStep | null;
  /** Whether this guide is running, and at this step if one is given. */
  isGuideStep(guide: number, step?: number): boolean;
  guideFinish(): void;
  handleNextGuide(steps: number, reason: number): void;
  /** Goes on with the words of an optional guide, which lie over the open view. False while nothing is said. */
  tapWords(): boolean;
  /** Finds a view's node by a guide path such as "list|0". */
  getTarget(view: Node, path: string): Node | null;
}

/** The bar of currencies that a view can show. */
export interface CoinBar extends Node {
  setCoinFun(functionId: number): void;
  showRules(type: string | number): void;
}

/**
 * Typed access to features for code in `src/core`, which must not import them, and to models for stores. A feature
 * assigns its entry when its module loads; until then the entry does nothing.
 */
export interface Ports {
  guide: GuidePort;
  toasts: { tipsError(text: string, colour?: string): void; tipsInfo(text: string, colour?: string): void };
  /** The indicator that shows while the server is slow to reply. */
  waiting: { show(on: boolean, text?: string): void };
  /** Finds out whether a silent server is still connected. */
  heartbeat: { beat(): void; endBeat(): void };
  chat: { checkChatIcon(top: AView | null): void };
  popUps: { openLock(): void };
  redPoints: { init(): void };
  items: { showItemInfo(attr: number, id: number, code: number): void };
  memory: { destroyUi(): void };
  /** What all features do at the first login, on entering the game, and at logout. */
  features: { register(): void; sendEntryRequests(): void; clear(): void };
  /** Whether an activity runs now, and the jumps of `ActivityCtrl`. */
  activities: {
    isOpen(id: number): boolean;
    openFunction(funcType: number, params?: unknown): boolean;
    openKind(activityIds: readonly number[], kind: number, params?: unknown): boolean;
    openInterface(activityIds: readonly number[], interfaceId: number, params?: unknown): boolean;
  };
  battle: { readonly isInBattle: boolean };
  dungeonTeam: { isInTeam(): boolean; leave(): void };
  /** The player's role; 0 before its first login. */
  role: { readonly rid: number };
  /** The player's sound settings. */
  settings: { readonly closeMusic: boolean; readonly closeSound: boolean };
  /** What stores request when they are asked for data that they lack. */
  requests: {
    chatLog(partner: number): void;
    /** Has the server delete the mentions of the player in a channel. */
    deleteMentions(channel: ChatType): void;
    darkWalk(): void;
    monthCards(): void;
    sevenDayTargets(): void;
    totems(): void;
  };
  /** Makes a coin bar. */
  coins: (() => CoinBar) | null;
}

const nothing = (): void => {};

export const ports: Ports = {
  guide: {
    isGuiding: false,
    isReadyGuide: false,
    isForceGuide: false,
    init: nothing,
    initData: nothing,
    checkGuide: nothing,
    checkGuideAfterViews: nothing,
    showGuide: nothing,
    limitHandle: nothing,
    netDisconnect: nothing,
    doWaitGuide: nothing,
    onView: nothing,
    getCurrStep: () => null,
    isGuideStep: () => false,
    guideFinish: nothing,
    handleNextGuide: nothing,
    tapWords: () => false,
    getTarget: () => null,
  },
  toasts: { tipsError: nothing, tipsInfo: nothing },
  waiting: { show: nothing },
  heartbeat: { beat: nothing, endBeat: nothing },
  chat: { checkChatIcon: nothing },
  popUps: { openLock: nothing },
  redPoints: { init: nothing },
  items: { showItemInfo: nothing },
  memory: { destroyUi: nothing },
  dungeonTeam: { isInTeam: () => false, leave: nothing },
  features: { register: nothing, sendEntryRequests: nothing, clear: nothing },
  activities: { isOpen: () => false, openFunction: () => false, openKind: () => false, openInterface: () => false },
  battle: { isInBattle: false },
  role: { rid: 0 },
  settings: { closeMusic: false, closeSound: false },
  requests: {
    chatLog: nothing,
    deleteMentions: nothing,
    darkWalk: nothing,
    monthCards: nothing,
    sevenDayTargets: nothing,
    totems: nothing,
  },
  coins: null,
};
