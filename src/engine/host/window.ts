import { setDrawing } from '../draw';
import { openPixi } from '../draw/pixi';
import { speaker } from '../sound/speaker';
import { FieldKeyboard } from '../text/FieldKeyboard';
import { typeWith } from '../text/keyboard';
import { DESIGN } from '../tree/Stage';
import { handleContextLoss } from './contextLoss';
import { MAX_RESOLUTION } from './followWindow';
import { runFrameLoop } from './frameLoop';
import type { GameWindow } from './GameWindow';
import { stage, touch } from './stage';

/** Opens the game in a host without a DOM; nodes can be created afterwards. Rejects if WebGL 2 is not available. */
export async function openWindow(host: GameWindow): Promise<void> {
  speaker.make = () => host.openSound?.() ?? null;
  const pixi = await openPixi(host.canvas, 1, host.size().pixelRatio);
  setDrawing(pixi);
  stage.appear();
  typeWith(new FieldKeyboard(host));
  handleContextLoss(host.canvas, () => host.restart());

  const follow = () => {
    const { width, height, pixelRatio, top = 0 } = host.size();
    // The canvas has no room beside the stage.
    const scale = width / DESIGN.width;
    const size = { width: DESIGN.width, height: height / scale };
    pixi.resize(size, Math.min(scale * pixelRatio, MAX_RESOLUTION));
    stage.clientScale = scale;
    stage.topInset = top / scale;
    stage.resize(size.width, size.height);
  };
  follow();

  let isHidden = false;
  const turned = runFrameLoop(() => isHidden);
  const at = (handle: (x: number, y: number) => void) => (x: number, y: number) =>
    handle(x / stage.clientScale, y / stage.clientScale);
  host.listen({
    resized: follow,
    crowded: () => stage.emit('crowded'),
    turned(hidden) {
      isHidden = hidden;
      turned();
    },
    down: at((x, y) => touch.down(x, y)),
    moved: at((x, y) => touch.move(x, y)),
    up: at((x, y) => {
      speaker.open();
      touch.up(x, y);
    }),
    left: () => touch.leave(),
  });
}
