import type { Node } from '#engine';
import type { ChatType } from '#enums/chat';
import type { AView } from './base/AView';

/** What a view reports to the guide: it has opened or closed, or the player has done there what it is for. */
export type GuideAction = 'open' | 'close' | 'next';

/** What a running lesson may ask of a screen. The screen looks when it matters, so that nothing has to be undone. */
export type GuideWish =
  /** Heroes don't speak. */
  | 'silentHeroes'
  /** Each touch on the button raises a hero by one level, however long it lasts. */
  | 'singleLevelUps'
  /** The player is told that the button can be held. */
  | 'levelUpHint'
  | 'closedChat'
  /** The main menu stays on its page. */
  | 'samePage'
  /** The summon screen stays at its platform. */
  | 'samePlatform'
  /** A hero is to be dragged to another place: a tap takes nobody out. */
  | 'movedHero'
  /** The shop gives one of its goods away. */
  | 'freeGoods'
  /** The bag opens at the pieces of heroes, and they can't be scrolled. */
  | 'heroPieces';

/** The only way to the guide. See docs/guide-interface.md. */
export interface GuidePort {
  /** A step of a guide is running. */
  readonly isGuiding: boolean;
  /** A guide is about to start. */
  readonly isReadyGuide: boolean;
  readonly isReadyOrGuiding: boolean;
  /** The running guide takes all input but the one touch that it wants. */
  readonly isForceGuide: boolean;
  asks(wish: GuideWish): boolean;

  // --- From login to logout

  init(): void;
  /** Sets the finished guides (`large`) and steps (`small`). */
  initData(large: number[], small: number[]): void;
  showGuide(): void;
  /** Blocks all input until the guide's progress has arrived. */
  limitHandle(on: boolean): void;
  /** Loads the guide's pictures while the network is idle. */
  loadAhead(): void;
  netDisconnect(): void;

  // --- Starting a guide

  /** Requests the progress again, so that a guide unlocked by a new level can start. */
  checkGuide(): void;
  /** The same, once no view is open, so that the guide closes no pop-up that still waits in the queue. */
  checkGuideAfterViews(): void;
  doWaitGuide(): void;
  /** Starts a guide that the player has asked for. */
  toGuide(guide: number): void;

  // --- What has happened

  onView(view: AView, action: GuideAction): void;
  /** The button of the page that is shown was chosen again. */
  onSamePage(menu: AView): void;
  onBattleOpened(): void;
  onBattleResult(): void;
  onBattleClosed(): void;
  /** The fighters stand. */
  showHideInterim(): void;
  /** A request that changes something was refused. */
  onRefused(): void;
  /** A hero has reached this level or, without one, the player has stopped raising them. True if that was the lesson. */
  onHeroRaised(level?: number): boolean;
  /** What the player has touched takes its time: no input until it is done. */
  onActionBegun(): void;
  /** It came to nothing, and can be tried again. */
  onActionFailed(): void;
  /** What a button is for can't be done now. */
  onActionImpossible(): void;

  // --- The screen

  /** No further action of a battle begins, because the guide points at something or explains it. */
  isHoldingBattle(): boolean;
  /** Goes on with the words of an optional guide, which lie over the open view. False while nothing is said. */
  tapWords(): boolean;
  /** Finds a view's node by a guide path such as "list|0". */
  getTarget(view: Node, path: string): Node | null;
  /** Darkens all but one node inside a view, until `clear`. */
  showMask(target: { node: Node; scale: number }, parent: Node): { clear(): void } | null;
}

/** The bar of currencies that a view can show. */
export interface CoinBar extends Node {
  setCoinFun(functionId: number): void;
  showRules(type: string | number): void;
}

/**
 * Typed access to features for code in `src/core`, which must not import them, to models for stores, and to stores for
 * `FuncUtils`, which they import. A feature assigns its entry when its module loads; until then the entry does nothing.
 */
export interface Ports {
  guide: GuidePort;
  toasts: { tipsError(text: string, colour?: string): void; tipsInfo(text: string, colour?: string): void };
  /** The indicator that shows while the server is slow to reply. */
  waiting: { show(on: boolean, text?: string): void };
  /** Finds out whether a silent server is still connected. */
  heartbeat: { beat(): void; endBeat(): void };
  chat: { checkChatIcon(top: AView | null): void };
  popUps: { openLock(): void; run(): void };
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
  monthCards: { isBuyAllMoon(): boolean };
  /** The highest cleared floor of the endless tower. */
  tower: { readonly curLevel: number };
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
    isReadyOrGuiding: false,
    isForceGuide: false,
    asks: () => false,
    init: nothing,
    initData: nothing,
    showGuide: nothing,
    limitHandle: nothing,
    loadAhead: nothing,
    netDisconnect: nothing,
    checkGuide: nothing,
    checkGuideAfterViews: nothing,
    doWaitGuide: nothing,
    toGuide: nothing,
    onView: nothing,
    onSamePage: nothing,
    onBattleOpened: nothing,
    onBattleResult: nothing,
    onBattleClosed: nothing,
    showHideInterim: nothing,
    onRefused: nothing,
    onHeroRaised: () => false,
    onActionBegun: nothing,
    onActionFailed: nothing,
    onActionImpossible: nothing,
    isHoldingBattle: () => false,
    tapWords: () => false,
    getTarget: () => null,
    showMask: () => null,
  },
  toasts: { tipsError: nothing, tipsInfo: nothing },
  waiting: { show: nothing },
  heartbeat: { beat: nothing, endBeat: nothing },
  chat: { checkChatIcon: nothing },
  popUps: { openLock: nothing, run: nothing },
  redPoints: { init: nothing },
  items: { showItemInfo: nothing },
  memory: { destroyUi: nothing },
  dungeonTeam: { isInTeam: () => false, leave: nothing },
  features: { register: nothing, sendEntryRequests: nothing, clear: nothing },
  activities: { isOpen: () => false, openFunction: () => false, openKind: () => false, openInterface: () => false },
  battle: { isInBattle: false },
  monthCards: { isBuyAllMoon: () => false },
  tower: { curLevel: 0 },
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
