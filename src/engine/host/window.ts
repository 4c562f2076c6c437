import { storage } from '../base/storage';
import { drawWith } from '../draw';
import { openPixi } from '../draw/pixi';
import { speaker } from '../sound/speaker';
import { FieldKeyboard } from '../text/FieldKeyboard';
import { typeWith } from '../text/keyboard';
import { fitStage } from './fit';
import { FINEST } from './followWindow';
import type { GameWindow } from './GameWindow';
import { keepTime } from './keepTime';
import { outliveLoss } from './outliveLoss';
import { stage, touch } from './stage';

/** Opens the game in a host without a DOM; nodes can be created afterwards. Rejects if WebGL is not available. */
export async function openWindow(host: GameWindow): Promise<void> {
  storage.store = host.store;
  speaker.make = () => host.openSound?.() ?? null;
  const pixi = await openPixi(host.canvas, 1, host.size().pixelRatio);
  drawWith(pixi);
  stage.appear();
  typeWith(new FieldKeyboard(host));
  outliveLoss(host.canvas, host.restart);

  const follow = () => {
    const { pixelRatio, ...window } = host.size();
    const { stage: size, scale } = fitStage(window, 'fixedwidth');
    pixi.resize(size, Math.min(scale * pixelRatio, FINEST));
    stage.clientScale = scale;
    stage.resize(size.width, size.height);
  };
  follow();

  let isHidden = false;
  const turned = keepTime(() => isHidden);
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
