import { GameConst } from '#client/GameConst';
import { R } from '#core/R';
import { Script } from '#engine';
import type { Camera3D, Scene3D } from '#engine/three';

/** The stage height for which the camera is placed. */
const HEIGHT = 1334;
const TALL_VIEW = 32;

/** What battle and campaign have in common: a field, and a camera that fits it to the stage. */
export abstract class SBattleSceneBase extends Script<Scene3D> {
  private view = 0;
  /** The camera's view in the scene's file. */
  private designed = 0;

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

  /** Narrows the view on short stages, and on tall ones, so that the fighters stay in it. */
  fitCamera(): void {
    const { height } = R.app.stage;
    const { myCamera } = this;
    this.designed ||= myCamera.fieldOfView;
    if (height < HEIGHT) this.view = Math.floor((height / HEIGHT) * this.designed);
    else this.view = GameConst.isIphoneX ? TALL_VIEW : this.designed;
    myCamera.fieldOfView = this.view;
  }
}
