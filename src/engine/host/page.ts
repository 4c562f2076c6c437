import { setDrawing } from '../draw';
import { openPixi } from '../draw/pixi';
import { typeWith } from '../text/keyboard';
import { PageKeyboard } from '../text/PageKeyboard';
import { handleContextLoss } from './contextLoss';
import { followPointer } from './followPointer';
import { followWindow } from './followWindow';
import { runFrameLoop } from './frameLoop';
import { stage } from './stage';

/**
 * Opens the game in a browser page; nodes can be created afterwards. Rejects if WebGL 2 is not available. Hosts without a
 * DOM use `openWindow`.
 */
export async function openPage(): Promise<void> {
  const canvas = document.body.appendChild(document.createElement('canvas'));
  Object.assign(canvas.style, { position: 'fixed', touchAction: 'none', webkitUserSelect: 'none', userSelect: 'none' });
  const pixi = await openPixi(canvas, 1);
  setDrawing(pixi);
  stage.appear();
  followWindow(canvas, pixi);
  followPointer(canvas);
  typeWith(new PageKeyboard(canvas, stage));
  handleContextLoss(canvas, () => location.reload());
  document.addEventListener(
    'visibilitychange',
    runFrameLoop(() => document.hidden),
  );
  addEventListener('focus', () => stage.emit('focus'));
  addEventListener('blur', () => stage.emit('blur'));
  addEventListener('online', () => stage.emit('online'));
}
