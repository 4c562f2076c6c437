import { type Node, View } from '#engine';
import { pending } from '#engine/input/Touch';
import type { ProtoDef } from '#enums/ProtoDef';
import { sayError } from '../common/log';
import { OpeningRequests } from '../net/OpeningRequests';
import { type DoneCallback, type NoReplyReason, RequestGuard } from '../net/RequestGuard';
import { ServiceBuilder } from '../net/ServiceBuilder';
import type { NotificationName, Reactions } from '../notifications';
import { dropObservers, type Observed, observe } from './observing';

const WAITING_ALPHA = 0.5;

/**
 * Base of views, list cells and other UI components. `onCreate` runs exactly once, as soon as the children are
 * built and the component is on the stage. Its observers and message callbacks are removed when it is destroyed.
 */
export class AComponent extends View implements Observed {
  /** Silences the click sound of this component. */
  soundClose = false;
  /** Id of the click sound; -1 for the default. */
  soundId = -1;
  $isClosed = false;
  $isCreated = false;
  $isAwaked = false;
  $viewName = '';
  $observers: string[] = [];
  $anchorX?: number;
  $anchorY?: number;
  #reactions: Reactions = {};

  constructor() {
    super();
    this.__init();
  }

  /** A component has the nodes of its scene as soon as it is made. A field with the name of one would replace it. */
  protected __init(): void {
    this.build();
  }

  // --- Hooks for subclasses ----------------------------------------------------------------

  protected onCreate(): void {}
  /** The notifications that the component follows until it is destroyed, each with its handler. */
  protected reactions(): Reactions {
    return {};
  }
  /** Names of the notifications that `handleMessage` receives: by default those of `reactions`. */
  getObservers(): NotificationName[] {
    return Object.keys(this.#reactions) as NotificationName[];
  }
  handleMessage(name: NotificationName, body: unknown): void {
    (this.#reactions as Record<string, ((body: unknown) => void) | undefined>)[name]?.(body);
  }
  toDestroy(): void {}
  protected doDestroy(): void {}
  onTabSelect(_index: number): void {}
  onShow(_record?: unknown): void {}
  onRefresh(_param?: unknown): void {}
  onResize(): void {}
  doOpen(): void {}

  // --- Creation ----------------------------------------------------------------------------

  get isCreated(): boolean {
    return this.$isCreated;
  }
  get isAwaked(): boolean {
    return this.$isAwaked;
  }

  override createView(scene: Parameters<View['createView']>[0]): void {
    super.createView(scene);
    this.__createView();
  }

  protected __createView(): void {
    this.doCreate();
  }

  protected override onAwake(): void {
    this.$isAwaked = true;
    if (this.$isCreated) this.doCreateView();
  }

  doCreate(): void {
    if (this.$isCreated) return;
    this.$isCreated = true;
    if (this.$isAwaked) this.doCreateView();
  }

  doCreateView(): void {
    this._onSetPivot();
    this._createComp();
  }

  protected _createComp(): void {
    this.registerObservers();
    OpeningRequests.during(this, () => this.onCreate());
  }

  get anchor2X(): number | undefined {
    return this.$anchorX;
  }
  set anchor2X(x: number | undefined) {
    this.$anchorX = x;
    this._onSetPivot();
  }
  get anchor2Y(): number | undefined {
    return this.$anchorY;
  }
  set anchor2Y(y: number | undefined) {
    this.$anchorY = y;
    this._onSetPivot();
  }

  protected _onSetPivot(): void {
    if (!this.$isCreated) return;
    if (this.$anchorX !== undefined) this.pivotX = this.width * this.$anchorX;
    if (this.$anchorY !== undefined) this.pivotY = this.height * this.$anchorY;
  }

  // --- Notifications -----------------------------------------------------------------------

  registerObservers(): void {
    this.#reactions = this.reactions();
    for (const name of this.getObservers()) this.addObserver(name);
  }

  addObserver(name: NotificationName): void {
    observe(this, name);
  }

  // --- Guarded requests (call these once, in `onCreate`) -------------------------------------

  /**
   * Dims a button while one of these guarded requests is unanswered. Meanwhile it takes no taps. Only `alpha` changes: `gray`
   * stays the view's own.
   */
  protected dimWhileWaiting(button: Node, ...requests: readonly ProtoDef[]): void {
    const isWaiting = () => RequestGuard.isWaiting(...requests);
    pending.set(button, isWaiting);
    const update = () => {
      button.alpha = isWaiting() ? WAITING_ALPHA : 1;
    };
    for (const request of requests) {
      RequestGuard.watch(request, this, update);
      // After a lost reply, the wait lasts until the screen is true again.
      RequestGuard.whenDone(request, this, update);
    }
    update();
  }

  /** Calls back whenever a guarded request ends without a reply: the place to unlock what was locked for it. */
  protected onNoReply(request: ProtoDef, callback: (reason: NoReplyReason) => void): void {
    RequestGuard.whenNoReply(request, this, callback);
  }

  /**
   * Calls back whenever a guarded request is done, whichever window has sent it: after its reply or, if that was lost,
   * once the client has caught up. The place to forget what was chosen for it.
   */
  protected whenDone(request: ProtoDef, callback: DoneCallback): void {
    RequestGuard.whenDone(request, this, callback);
  }

  // --- Destruction -------------------------------------------------------------------------

  /** Runs the clean-up hooks of the whole tree, children first. */
  toDestroyAll(): void {
    for (const child of [...this.children]) if (child instanceof AComponent) child.toDestroyAll();
    this.toDestroy();
  }

  /** Runs the clean-up hooks, then destroys the tree. `ViewMgr` closes views this way. */
  destroyAll(): void {
    this.toDestroyAll();
    if (this.destroyed) sayError('此对象重复释放了', this);
    else this.destroy();
  }

  protected override onDestroy(): void {
    this.$isClosed = true;
    dropObservers(this);
    ServiceBuilder.removeProxy(this);
    RequestGuard.unwatch(this);
    OpeningRequests.close(this);
    this.doDestroy();
  }
}
