import { Script } from '#engine';
import { ATweenAction } from '../utils/ATweenAction';

/** Lets a cloud drift to the right and back, and fade on its way. */
export class SCloudMove extends Script {
  override onAwake(): void {
    const cloud = ATweenAction.get(this.owner);
    cloud.next(10_000).alphaTo(0.8).offsetToX(600).next(10_000).alphaTo(0.4).offsetToX(0).play(0);
  }
}
