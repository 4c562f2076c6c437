import type { SBattleSceneBase } from '#app/components/model/SBattleSceneBase';
import { MemoryMgr } from '#app/manager/MemoryMgr';
import { SingleCls } from '#core/base/SingleCls';
import { PathMgr } from '#core/utils/PathMgr';
import type { Node, Point } from '#engine';
import { models, type Point3, Scene3D } from '#engine/three';
import { BattleResLoad } from '../load/BattleResLoad';

/** Where fights take place. */
const SceneUrl = 'battle/battle';

/** A screen that shows a fight. */
interface Host {
  layer: Node;
  scene: string;
  script: new () => SBattleSceneBase;
  target: unknown;
  /** Null when there is no such scene. */
  callback: (script: SBattleSceneBase | null) => void;
}

/** Shows one 3D field at a time. The screen that asked last has it; afterwards it returns to the previous one. */
export class Battle3DMgr extends SingleCls {
  sceneNode: Scene3D | null = null;
  sceneScript: SBattleSceneBase | null = null;
  private hosts: Host[] = [];

  loadScene3d<Script extends SBattleSceneBase>(
    target: unknown,
    callback: (script: Script | null) => void,
    script: new () => Script,
    layer: Node,
    scene = SceneUrl,
  ): void {
    this.takeAway();
    this.hosts.push({ layer, scene, script, target, callback: callback as Host['callback'] });
    this.load();
  }

  removeScene3d(layer: Node): void {
    const isShown = this.hosts.at(-1)?.layer === layer;
    this.hosts = this.hosts.filter(host => host.layer !== layer && !host.layer.destroyed);
    if (!isShown) return;
    this.takeAway();
    this.load();
  }

  private load(): void {
    const host = this.hosts.at(-1);
    if (!host) return;
    Scene3D.load(PathMgr.get3DScene(host.scene), this, scene => {
      if (scene) this.show(scene, host);
      else host.callback.call(host.target, null);
    });
  }

  private show(scene: Scene3D, { layer, script, target, callback }: Host): void {
    this.sceneNode = layer.addChildAt(scene, 0);
    this.sceneScript = scene.addScript(new script());
    this.sceneScript.init3DModelPos();
    callback.call(target, this.sceneScript);
  }

  /** Destroys the field and releases its models. */
  private takeAway(): void {
    models.withdraw(this);
    const { sceneNode } = this;
    this.sceneNode = this.sceneScript = null;
    if (!sceneNode) return;
    sceneNode.destroy();
    BattleResLoad.clearSprite();
    MemoryMgr.destroyUnusedModel3d();
  }

  /** Where a point of the field stands on the stage. */
  to2dPos(point: Point3): Point {
    return this.sceneNode?.camera.toStage(point) ?? { x: 0, y: 0 };
  }
}
