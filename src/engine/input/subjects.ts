import { drawing } from '../draw';
import { emptyDrawing } from '../draw/empty';
import { clock } from '../time';
import type { Node } from '../tree/Node';

/**
 * How much players must have read before they tap: `known` stands for what a closed window has uncovered, `result` for what
 * a draw has brought, `glance` for what they see at a glance, such as the card that comes up over its own picture,
 * `decision` for a price, a question, or a way to another screen. `TapRule` has the times.
 */
export type SubjectKind = 'plain' | 'known' | 'row' | 'reward' | 'result' | 'glance' | 'decision';

interface Subject {
  readonly what: unknown;
  readonly kind: SubjectKind;
  /** Since when the player has seen it. Infinite until it is drawn. */
  seenAt: number;
}

/** Nobody notices sooner what has come up under the finger. */
const NOTICE_MS = 150;
/** Rewards can be tapped away unread. A price may come up by itself, as at the end of a draw, and takes longer to read. */
const NOTICE: Partial<Record<SubjectKind, number>> = { reward: 0, decision: 220 };

const current = new WeakMap<Node, Subject>();
const undrawn = new Set<Subject>();

const hasScreen = (): boolean => drawing() !== emptyDrawing;

/** The time of presses, in milliseconds. On a screen it goes on while the game is busy. */
export const pressTime = (): number => (hasScreen() ? performance.now() : clock.now);

/**
 * What a tap on a node concerns, where the same node comes to stand for something else: the price on a button, the person
 * in a seat, the window on top of the stage. Presses don't count for a change that the player can't have read.
 */
export const subjects = {
  set(node: Node, what: unknown, kind: SubjectKind = 'glance'): void {
    const before = current.get(node);
    if (before?.what === what && before?.kind === kind) return;
    const subject = { what, kind, seenAt: Number.POSITIVE_INFINITY };
    current.set(node, subject);
    undrawn.add(subject);
    // Without a screen, nothing tells when it is drawn.
    if (!hasScreen()) subjects.drawn();
  },

  /** Those of a node and its parents that the player can't have noticed by then. */
  newSince(at: number, node: Node): Subject[] {
    const above = node.parent ? subjects.newSince(at, node.parent) : [];
    const own = current.get(node);
    return own && at < own.seenAt + (NOTICE[own.kind] ?? NOTICE_MS) ? [own, ...above] : above;
  },

  isReward(node: Node): boolean {
    return current.get(node)?.kind === 'reward';
  },

  /** Call it after each drawing. */
  drawn(): void {
    for (const subject of undrawn) subject.seenAt = pressTime();
    undrawn.clear();
  },
};

/** The items of lists' cells. */
export const rows = new WeakMap<Node, unknown>();
