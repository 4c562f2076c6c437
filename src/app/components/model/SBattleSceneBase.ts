import { GameConst } from '#client/GameConst';
import { R } from '#core/R';
import { Script } from '#engine';
import type { Camera3D, Node3D, Scene3D } from '#engine/three';

/** The stage height for which the camera is placed. */
const HEIGHT = 1334;
const TALL_VIEW = 32;

/** What battle and campaign have in common: a field, and a camera that fits it to the stage. */
export abstract class SBattleSceneBase extends Script<Scene3D> {
  private view = 0;

  get myScene(): Scene3D {
    return this.owner;
  }
  get myCamera(): Camera3D {
    return this.owner.camera;
  }
  get my3dBg(): Node3D | undefined {
    return this.owner.root.find('bj');
  }

  /** Shows another picture of the field. */
  changeBg?(address: string): void;

  /** Where every zoom of the camera begins and ends. */
  get orgFieldOfView(): number {
    return this.view;
  }

  /** Narrows the view on short stages, and on tall ones, so that the fighters stay in it. */
  init3DModelPos(): void {
    const { height } = R.app.stage;
    const { myCamera } = this;
    if (height < HEIGHT) myCamera.fieldOfView = Math.floor((height / HEIGHT) * myCamera.fieldOfView);
    else if (GameConst.isIphoneX) myCamera.fieldOfView = TALL_VIEW;
    this.view = myCamera.fieldOfView;
  }
}
