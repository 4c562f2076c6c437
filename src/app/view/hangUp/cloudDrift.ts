import { R } from '#core/R';
import { type Image, type Node, tweens } from '#engine';
import { WORLD } from '#formats/chapter';

/** What a cloud of the map does, over and over. */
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

const DRIFTS: readonly Drift[] = [
  { way: edge => [edge, FAR - edge], ms: CROSSING_MS },
  { way: (edge, stage) => [stage + edge, edge], ms: CROSSING_MS },
  { way: edge => [385, edge], ms: CROSSING_MS },
  { way: (edge, stage) => [FAR, stage + edge], ms: 18_000, returns: true },
];

/** Lets the map's clouds drift; it ends with them. */
export function drift(clouds: readonly Image[]): void {
  for (const [i, cloud] of clouds.entries()) {
    cloud.visible = true;
    start(cloud, DRIFTS[i]);
  }
}

function start(cloud: Node, { way, ms, returns }: Drift): void {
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
