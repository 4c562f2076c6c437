import { MemoryMgr } from '#app/manager/MemoryMgr';
import { ModelUtils } from '#app/utils/ModelUtils';
import { sayError } from '#core/common/log';
import { ATools } from '#core/utils/ATools';
import { cancelAll, type Handler, type Method, Pool, tweens } from '#engine';
import { type Animator, type Material, Model, type ModelTemplate, models, Node3D, type Point3 } from '#engine/three';

type Quaternion = Node3D['quaternion'];

/** A 3D node that loads and shows a model. Calls made before it is loaded take effect afterwards. */
export class Base3dModel extends Node3D {
  /** The name of the class's pool. */
  static readonly IDKEY: string = 'Base3dModel';

  /** A factor for every speed that is requested. */
  defaultSpeed = 1;
  /** Releases the file when nothing shows it any more. Battle models stay loaded until the battle ends. */
  autoRelease = true;
  /** The model instance. */
  sprite: Model | null = null;
  /** The address of the model that is shown or loading. */
  urlPath = '';

  private m_pAniName = '';
  private m_pSpeed = 1;
  private isShadowed = false;
  private m_pFunc: Handler | null = null;

  /** Takes a holder from the pool. It never releases its file, and loads it unless the caller does. */
  static createByPool(
    address: string,
    caller: unknown = null,
    callback: Method | null = null,
    noLoad = false,
    speed = 1,
  ): Base3dModel {
    const holder = Pool.take(Base3dModel.IDKEY, () => new Base3dModel());
    holder.autoRelease = false;
    holder.defaultSpeed = speed;
    holder.setLoadCall(callback, caller);
    if (!noLoad) holder.create(address);
    return holder;
  }

  // --- Loading -----------------------------------------------------------------------------

  /** Shows another model as soon as it is there; the last one asked for wins. */
  create(address: string): void {
    models.withdraw(this);
    this.urlPath = address;
    this.active = false;
    models.load(address, this, this.loadToComplete);
  }

  /** Shows a model whose file is in memory. */
  loadToComplete(template: ModelTemplate): void {
    models.withdraw(this);
    // A missing file gives an empty placeholder, whose clips still end.
    if (template.missing) sayError('模型加载错误，加载路径：', template.address);
    const former = this.sprite;
    this.urlPath = template.address;
    this.sprite = this.addChild(new Model(template));
    this.release(former);
    this.active = true;
    this.sprite.shadow = this.isShadowed;
    this.setSpeed(this.m_pSpeed);
    if (this.m_pAniName) this.playAni(this.m_pAniName);
    this.onResComplete();
    const done = this.m_pFunc;
    this.m_pFunc = null;
    done?.run(this);
  }

  /** After each load. */
  protected onResComplete(): void {}

  setLoadCall(callback: Method | null, caller: unknown = null): void {
    this.m_pFunc = callback && ATools.handler(caller, callback);
  }

  private release(model: Model | null): void {
    if (!model) return;
    recoverBelow(model);
    model.destroy();
    if (this.autoRelease && model.address !== this.urlPath) MemoryMgr.destriyModel([model.address]);
  }

  // --- Look and movement -------------------------------------------------------------------

  get anima(): Animator | null {
    return this.sprite?.animator ?? null;
  }
  get material(): Material | null {
    return this.sprite?.material ?? null;
  }

  setPos(x: number, y: number, z = 0): void {
    this.position = { x, y, z };
  }
  setRotation(turn: Quaternion): void {
    this.quaternion = turn;
  }

  /** Moves in a straight line at an even speed. A new move replaces a running one, whose `done` then never runs. */
  moveTo({ x, y, z }: Point3, ms: number, done?: () => void): void {
    this.stopMove();
    tweens.to(this.position, { x, y, z }, ms, { done });
  }
  stopMove(): void {
    tweens.clearAll(this.position);
  }

  playAni(clip: string): void {
    this.m_pAniName = clip;
    this.anima?.play(clip);
  }

  setSpeed(speed: number): void {
    this.m_pSpeed = speed;
    if (this.anima) this.anima.speed = speed * this.defaultSpeed;
  }

  addShadow(visible = true): void {
    this.isShadowed = visible;
    if (this.sprite) this.sprite.shadow = visible;
  }

  // --- The end -----------------------------------------------------------------------------

  /** Puts the holder back into its pool, with every other one that stands below it. */
  recoverToPool(): void {
    if (this.destroyed) return;
    this.clearData();
    clearChild(this);
    for (const owner of [this, this.position, this.rotation, this.scale]) cancelAll(owner);
    ModelUtils.resetTransform(this);
    this.active = true;
    Pool.give((this.constructor as typeof Base3dModel).IDKEY, this);
  }

  /** Forgets what was shown and asked for. */
  protected clearData(): void {
    models.withdraw(this);
    this.stopMove();
    const { sprite } = this;
    this.sprite = null;
    this.urlPath = '';
    this.release(sprite);
    this.m_pFunc = null;
    this.m_pAniName = '';
    this.m_pSpeed = this.defaultSpeed = 1;
    this.isShadowed = false;
    this.autoRelease = true;
  }

  protected override onDestroy(): void {
    this.clearData();
  }
}

/** Empties a node that goes back into its pool. */
export function clearChild(node: Node3D): void {
  recoverBelow(node);
  for (const script of [...node.scripts]) node.removeScript(script);
  for (const child of [...node.children]) child.destroy();
}

/** Puts every holder below a node back into its pool. */
function recoverBelow(node: Node3D): void {
  for (const child of [...node.children]) {
    if (child instanceof Base3dModel) child.recoverToPool();
    else recoverBelow(child);
  }
}
