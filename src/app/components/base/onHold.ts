import { type Node, type Pointer, stage, timers } from '#engine';

const HOLD_MS = 700;
/** In the page's pixels. */
const MAX_MOVE = 10;

/** Calls back when a press on the node lasts. Moving, leaving or releasing cancels it. */
export function onHold(node: Node, callback: () => void, holdMs = HOLD_MS): void {
  const cancel = () => timers.clear(node, callback);
  node.on('down', node, () => timers.once(holdMs, node, callback));
  node.on('move', node, ({ x, y, start }: Pointer) => {
    if (Math.hypot(x - start.x, y - start.y) * stage.clientScale > MAX_MOVE) cancel();
  });
  node.on('up', node, cancel);
  node.on('out', node, cancel);
}
