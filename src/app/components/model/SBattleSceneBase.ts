import { R } from '#core/R';
import { DESIGN, Script } from '#engine';
import type { Camera3D, Node3D, Scene3D } from '#engine/three';

const DEGREE = Math.PI / 180;

/** What battle and campaign have in common: a field, and a camera that fits it to the stage. */
export abstract class SBattleSceneBase extends Script<Scene3D> {
  private view = 0;
  /** The camera's view in the scene's file. */
  private designed = 0;

  get myScene(): Node3D {
    return this.owner.root;
  }
  get myCamera(): Camera3D {
    return this.owner.camera;
  }

  /** Where every zoom of the camera begins and ends. */
  get orgFieldOfView(): number {
    return this.view;
  }

  /** Prepares the field when it has loaded. */
  init3DModelPos(): void {
    this.fitCamera();
  }

  /** Fighters fill the designed stage, so every other stage shows at least its width and its height. */
  fitCamera(): void {
    const { myCamera } = this;
    this.designed ||= myCamera.fieldOfView;
    const taller = Math.max(1, R.app.stage.height / DESIGN.height);
    this.view = (2 * Math.atan(Math.tan((this.designed / 2) * DEGREE) * taller)) / DEGREE;
    myCamera.fieldOfView = this.view;
  }
}
