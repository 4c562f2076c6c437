import type { Node } from '../tree/Node';

/**
 * What a tap on a node concerns, where the same node comes to stand for something else: the item of a list's cell, the
 * price on a button. Quick taps that began before such a change don't count for it (see `PressSeries`).
 */
export const subjects = new WeakMap<Node, unknown>();
