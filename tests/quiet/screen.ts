import { ViewMgr } from '#core/view/ViewMgr';
import { clock, Label, middleOf, Node, type Point, RichText, stage, TextInput, touch } from '#engine';
import { hit } from '#engine/input/hit';
import { readMarkup } from '#engine/text/markup';
import { TestSocket } from './TestSocket';
import { pass, skip, until } from './time';

/** A node's name, class name or whole text; a pattern for its text; or the node itself. */
export type Target = string | RegExp | Node;

/** Taps that follow each other much sooner are a double tap. */
const BETWEEN_TAPS_MS = 333;
const DOUBLE_TAP_MS = 100;
/** Game time after a tap: long enough for a window to spring open. */
const AFTER_TAP_MS = 500;
const DRAG_STEPS = 6;

// --- Reading -------------------------------------------------------------------------------

const isHidden = (node: Node): boolean => !node.visible || !node.active || node.alpha < 0.1;

/** The visible nodes below a root, in drawing order. */
export function shownNodes(root: Node = stage, found: Node[] = []): Node[] {
  if (isHidden(root)) return found;
  found.push(root);
  for (const child of root.children) shownNodes(child, found);
  return found;
}

function ownText(node: Node): string {
  if (node instanceof Label) return node.text;
  if (!(node instanceof RichText)) return '';
  return readMarkup(node.content).reduce((all, { text }) => all + text, '');
}

function matches(node: Node, target: Target): boolean {
  if (target instanceof RegExp) return target.test(ownText(node));
  if (typeof target !== 'string') return node === target;
  return node.name === target || node.constructor.name === target || ownText(node) === target;
}

export { middleOf };

/** A short text at the left of a wide box may be in sight while the middle of its box is not. */
function middleOfContent(node: Node): Point {
  const isLeft = node instanceof RichText && node.align === 'left';
  return isLeft ? node.toStage(Math.min(node.width, node.contentWidth) / 2, node.height / 2) : middleOf(node);
}

/** Whether the node is visible, with its middle on the screen and not scrolled out of its list. */
export function isInSight(node: Node): boolean {
  if (!node.isLive || isHidden(node)) return false;
  const { x, y } = middleOfContent(node);
  for (let outer = node.parent; outer; outer = outer.parent) {
    if (isHidden(outer)) return false;
    const area = outer === stage ? { x: 0, y: 0, width: stage.width, height: stage.height } : outer.clipRect;
    if (!area) continue;
    const at = outer.fromStage(x, y);
    if (at.x < area.x || at.y < area.y || at.x > area.x + area.width || at.y > area.y + area.height) return false;
  }
  return true;
}

/** Everything in sight that matches, in drawing order: the cells of a list, for example. */
export function findAll(target: Target, within: Target = stage): Node[] {
  const roots = within instanceof Node ? [within].filter(root => root === stage || isInSight(root)) : findAll(within);
  return roots.flatMap(root => shownNodes(root)).filter(node => matches(node, target) && isInSight(node));
}

export const sees = (target: Target, within?: Target): boolean => findAll(target, within).length > 0;

/** The texts in sight, in drawing order and without markup: of the top view, unless a target is given. */
export function texts(within: Target = ViewMgr.view ?? stage): string[] {
  return findAll(/./s, within).map(ownText);
}

/** The text of the topmost match. For a button or a cell, the texts in it, joined by blanks. */
export function textOf(target: Target, within?: Target): string {
  const node = findAll(target, within).at(-1);
  if (!node) throw new Error(notShown(target));
  return texts(node).join(' ');
}

/** The class name of the top view; undefined on the main screen. */
export const topView = (): string | undefined => ViewMgr.view?.constructor.name;

export function nameOf(target: Target): string {
  if (typeof target === 'string' || target instanceof RegExp) return String(target);
  return target.name || ownText(target) || target.constructor.name;
}

const notShown = (target: Target): string =>
  `"${nameOf(target)}" is not shown. ${topView() ?? 'The main screen'} shows: ${texts().join(' | ')}`;

/** Waits until the target is in sight, and returns the topmost match. */
export function see<T extends Node = Node>(target: Target, within?: Target, limitMs?: number): Promise<T> {
  return until(
    () => findAll(target, within).at(-1) as T,
    limitMs,
    () => notShown(target),
  );
}

/** Waits until the target has gone. */
export async function miss(target: Target, within?: Target, limitMs?: number): Promise<void> {
  await until(
    () => !sees(target, within),
    limitMs,
    () => `"${nameOf(target)}" is still shown`,
  );
}

// --- Touching ------------------------------------------------------------------------------

/** The node that would take a tap meant for this one, because it lies over it. */
export function coverOf(node: Node): Node | null {
  const taker = hit(stage, middleOf(node));
  if (!taker || node.contains(taker) || taker.contains(node)) return null;
  let branch = node;
  while (!branch.parent!.contains(taker)) branch = branch.parent!;
  const siblings = branch.parent!.children;
  return siblings.findIndex(sibling => sibling.contains(taker)) > siblings.indexOf(branch) ? taker : null;
}

/** Waits for a match that a finger can reach. Of several it takes the first in drawing order. */
function reach(target: Target, within?: Target): Promise<Node> {
  const explain = () => {
    const [node] = findAll(target, within);
    return node ? `"${nameOf(target)}" is covered by "${nameOf(coverOf(node)!)}"` : notShown(target);
  };
  const find = () => findAll(target, within).find(node => !coverOf(node) && stage.isNoticed(node));
  return until(find, undefined, explain);
}

let tappedAt = -Infinity;

/** One tap at a point of the stage, also one that follows another quickly. */
export function tapQuickly({ x, y }: Point): void {
  tappedAt = clock.now;
  touch.down(x, y);
  touch.up(x, y);
}

/** Where to tap the target, once the player has paused and seen it. */
export async function placeOf(target: Target): Promise<Point> {
  const node = await see(target);
  await pass(1000);
  return middleOf(node);
}

/** Taps on and on in one place, while the server answers between the taps. */
export async function tapEvery(ms: number, count: number, place: Point): Promise<void> {
  for (let i = 0; i < count; i++) {
    tapQuickly(place);
    await pass(ms);
  }
  await pass(1000);
}

/** One tap at a point of the stage, once the player has seen what is there. The server gets no turn. */
export function tapAt(point: Point): void {
  skip(Math.max(0, tappedAt + BETWEEN_TAPS_MS - clock.now));
  while (!stage.isNoticed(hit(stage, point) ?? stage)) skip(50);
  tapQuickly(point);
}

/** Taps the middle of the target as a finger does, as soon as it can be reached. Half a second passes afterwards. */
export async function tap(target: Target, within?: Target): Promise<void> {
  tapAt(middleOf(await reach(target, within)));
  await pass(AFTER_TAP_MS);
}

/** Taps twice as a thumb does, 100 ms apart, before the server can answer. */
export async function doubleTap(target: Target, within?: Target): Promise<void> {
  const point = middleOf(await reach(target, within));
  const { delays } = TestSocket;
  const delay = delays.get('all') ?? 0;
  delays.set('all', Math.max(delay, 2 * DOUBLE_TAP_MS));
  tapAt(point);
  await pass(DOUBLE_TAP_MS);
  tapQuickly(point);
  delays.set('all', delay);
  await pass(AFTER_TAP_MS);
}

/** Keeps a finger on the target. */
export async function hold(target: Target, ms: number, within?: Target): Promise<void> {
  const { x, y } = middleOf(await reach(target, within));
  touch.down(x, y);
  await pass(ms);
  touch.up(x, y);
  await pass(AFTER_TAP_MS);
}

/** Drags from one point of the stage to another, and rests there before letting go, so that lists do not swing on. */
export async function dragBetween(from: Point, to: Point): Promise<void> {
  touch.down(from.x, from.y);
  for (let step = 1; step <= DRAG_STEPS; step++) {
    await pass(50);
    touch.move(from.x + ((to.x - from.x) * step) / DRAG_STEPS, from.y + ((to.y - from.y) * step) / DRAG_STEPS);
  }
  await pass(300);
  touch.up(to.x, to.y);
  await pass(AFTER_TAP_MS);
}

/** Drags the target by a distance: `drag('list', 0, -400)` scrolls a list down. */
export async function drag(target: Target, dx: number, dy: number): Promise<void> {
  const from = middleOf(await reach(target));
  await dragBetween(from, { x: from.x + dx, y: from.y + dy });
}

export async function dragOnto(target: Target, other: Target): Promise<void> {
  await dragBetween(middleOf(await reach(target)), middleOf(await reach(other)));
}

/** Replaces the text of an input field, within the field's own limits. */
export async function typeInto(target: Target, text: string): Promise<void> {
  const field = shownNodes(await reach(target)).find(node => node instanceof TextInput);
  if (!field) throw new Error(`"${nameOf(target)}" is no input field`);
  field.edit(text);
  await pass(100);
}
