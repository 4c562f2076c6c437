import { R } from '#core/R';
import { type Image, Script, tweens } from '#engine';
import { WORLD } from '#formats/chapter';

/** The map's drifting clouds, each with a way of its own. */
export enum CloudType {
  Cloud1 = 1,
  Cloud2 = 2,
  Cloud3 = 3,
  Cloud4 = 4,
}

interface Drift {
  /** From where to where; `edge` is half the cloud's width. */
  way: (edge: number, stage: number) => readonly [from: number, to: number];
  ms: number;
  /** It comes back the same way, and stays as it is; others fade in, and out on their way. */
  returns?: boolean;
}

const FAR = WORLD.width * WORLD.zoom;
const APPEAR_MS = 500;
const CROSSING_MS = 20_000;

const DRIFTS: Record<CloudType, Drift> = {
  [CloudType.Cloud1]: { way: edge => [edge, FAR - edge], ms: CROSSING_MS },
  [CloudType.Cloud2]: { way: (edge, stage) => [stage + edge, edge], ms: CROSSING_MS },
  [CloudType.Cloud3]: { way: edge => [385, edge], ms: CROSSING_MS },
  [CloudType.Cloud4]: { way: (edge, stage) => [FAR, stage + edge], ms: 18_000, returns: true },
};

/** Lets a cloud of the map drift over and over, until it is destroyed. */
export class HangMapCloudSp extends Script<Image> {
  setType(type: CloudType): void {
    const { owner: cloud } = this;
    const { way, ms, returns } = DRIFTS[type];
    const [from, to] = way(cloud.width / 2, R.app.stage.width);
    const { alpha } = cloud;
    const pass = () => {
      cloud.x = from;
      if (returns) {
        tweens.to(cloud, { x: to }, ms);
        tweens.to(cloud, { x: from }, ms, { delay: ms, done: pass });
        return;
      }
      cloud.alpha = 0;
      tweens.to(cloud, { alpha }, APPEAR_MS);
      tweens.to(cloud, { x: to, alpha: 0 }, ms, { delay: APPEAR_MS, done: pass });
    };
    pass();
  }
}
