import { R } from '#core/R';
import { DESIGN, type Node } from '#engine';
import { type Camera3D, Scene3D } from '#engine/three';

const DEFAULT = 'default';
/** Looks down a little, from before the place where the figures stand. */
const CAMERA = { position: { x: -2.77, y: 10.11, z: 9.01 }, tilt: -10, verticalSize: 3 };

/**
 * Pooled 3D scenes for screens that show a figure. Screens that share a key share the scene, and the first to close
 * empties it. So a screen that may be opened over another one of its kind takes its key from `freeKey`.
 */
export class ComScene {
  static readonly KeySuperTask = 'SuperTask';
  static readonly KeySanctuary = 'Sanctuary';
  static readonly KeyDungeon = 'Dungeon';
  static readonly KeyGuildRisk = 'GuildRisk';
  static readonly KeyJJCCrossKing = 'JJCCrossKing';
  static readonly KeyJJCCrossMelee = 'JJCCrossMelee';
  static readonly KeyCallRareHero = 'CallRareHero';
  static readonly KeyTowerMain = 'TowerMain';
  static readonly KeyXuKongChange = 'XuKongChange';
  static readonly KeySShowModel = 'SShowModel';
  static readonly KeyLuckyHeroes = 'LuckyHeroes';
  static readonly KeySevenLogin = 'SevenLogin';

  private static readonly scenes = new Map<string, Scene3D>();

  /** The key, or another one while a screen shows the scene of that. */
  static freeKey(key: string): string {
    return ComScene.scenes.get(key)?.parent ? ComScene.freeKey(`${key}+`) : key;
  }

  static creatScene(): Scene3D {
    const scene = new Scene3D();
    const { camera } = scene;
    camera.position = CAMERA.position;
    camera.rotation = { x: CAMERA.tilt, y: 0, z: 0 };
    camera.verticalSize = CAMERA.verticalSize;
    return scene;
  }

  /** The scene of a key: its own, else one that no screen uses, else a new one. */
  static sceneByKey(key = DEFAULT): Scene3D {
    const own = ComScene.scenes.get(key);
    // A destroyed screen has destroyed its scene too.
    if (own && !own.destroyed) return own;
    const scene = ComScene.takeIdle() ?? ComScene.creatScene();
    ComScene.scenes.set(key, scene);
    return scene;
  }

  private static takeIdle(): Scene3D | undefined {
    for (const [key, scene] of ComScene.scenes) {
      if (scene.active || scene.destroyed) continue;
      ComScene.scenes.delete(key);
      return scene;
    }
    return undefined;
  }

  static cameraByKey(key = DEFAULT): Camera3D {
    return ComScene.sceneByKey(key).camera;
  }

  /**
   * Sets how many units of the scene the design height shows. A taller stage shows more of them, so the figures
   * keep their size and still fit the places that the screen has for them.
   */
  static setDesignHeight(units: number, key = DEFAULT): void {
    ComScene.cameraByKey(key).verticalSize = (units * R.app.stage.height) / DESIGN.height;
  }

  /** Shows the scene of a key inside a node. */
  static openScene(parent: Node, key = DEFAULT): void {
    const scene = ComScene.sceneByKey(key);
    scene.active = true;
    parent.addChild(scene);
  }

  /** Takes the scene of a key away. The last one stays at hand for the next screen. */
  static removeScene(key = DEFAULT): void {
    const scene = ComScene.scenes.get(key);
    if (!scene) return;
    scene.active = false;
    scene.removeSelf();
    if (ComScene.scenes.size === 1 && !scene.destroyed) return;
    ComScene.scenes.delete(key);
    scene.destroy();
  }
}
