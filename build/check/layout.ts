import { clock, Image, Label, List, type Node, Panel, type Rect, RichText, STEP, Stage, type View } from '#engine';
import type { SceneNode } from '#formats/scene';
import { isPart, show } from '../look/show';
import type { Screen } from '../screens/read';
import { areaOf, isInside, middleOf, overhang, shared } from './areas';
import { type Problem, problem } from './problem';

/** Tolerance for rounding, in stage units. */
const TOLERANCE = 2;
/** The share of a button that must be visible for it to be easy to tap. */
const LEAST_SHARE_SHOWN = 0.75;

const PRESS_MARGIN = 10;

const EVERYWHERE: Rect = { x: -1e6, y: -1e6, width: 2e6, height: 2e6 };

type Text = Label | RichText;

/** A text or picture, and what it covers of the stage. */
interface Drawn {
  node: Node;
  area: Rect;
}

/** Builds a screen with its sample data as the game would, and checks the position of every node. */
export function checkLayout(screen: Screen): Problem[] {
  const stage = new Stage();
  let view: View;
  try {
    view = show(screen.scene, screen.sample ?? {}, stage);
  } catch (reason) {
    return [problem(screen, screen.scene, `it does not open: ${(reason as Error).stack}`)];
  }

  // Lists fill their cells at the end of a step.
  clock.tick(STEP);
  const problems: Problem[] = [];
  const report = (node: Node, fault: string | null): void => {
    if (fault) problems.push(problem(screen, { name: node.name, type: node.constructor.name } as SceneNode, fault));
  };
  const drawn: Drawn[] = [];
  const look = (node: Node, window: Rect): void => {
    report(node, node instanceof Label ? textFault(node, window) : buttonFault(node, window));
    if (isText(node)) report(node, overlapFault(node, window, drawn));
    if (isText(node) || node instanceof Image)
      drawn.push({ node, area: shared(isText(node) ? areaOfText(node) : areaOf(node), window) });
    const inside = windowOf(node, window);
    for (const child of node.children) if (child.visible && child.active) look(child, inside);
  };
  // Only whole screens are checked against the stage's edges.
  look(view, isPart(screen.scene) ? EVERYWHERE : areaOf(stage));
  view.destroy();
  return problems;
}

/** Checks that a text fits its label and its parent, and is not clipped. */
function textFault(label: Label, window: Rect): string | null {
  const { text, textWidth, textHeight, width, height, parent } = label;
  if (!text) return null;
  const words = quote(text);
  if (textWidth > width + TOLERANCE) return `${words} is ${px(textWidth - width)} too wide`;
  if (textHeight > height + TOLERANCE) return `${words} is ${px(textHeight - height)} too high`;

  const area = areaOfText(label);
  const lost = overhang(area, window);
  if (lost > TOLERANCE) return `${words} is cut off by ${px(lost)}`;
  // A caption below its icon lies outside it on purpose.
  const box = boxOf(parent!);
  const over = isInside(middleOf(area), box) ? overhang(area, box) : 0;
  return over > TOLERANCE ? `${words} leaves its box by ${px(over)}` : null;
}

/** Checks that a text does not lie on an earlier one, unless a picture between them covers that. */
function overlapFault(text: Text, window: Rect, drawn: readonly Drawn[]): string | null {
  const area = shared(areaOfText(text), window);
  for (const [i, { node, area: other }] of drawn.entries()) {
    const both = shared(area, other);
    if (!isText(node) || Math.min(both.width, both.height) <= TOLERANCE) continue;
    const isCovered = drawn.slice(i).some(each => each.node instanceof Image && overhang(both, each.area) <= 0);
    if (!isCovered) return `${quote(wordsOf(text))} overlaps ${quote(wordsOf(node))}`;
  }
  return null;
}

const isText = (node: Node): node is Text => node instanceof Label || node instanceof RichText;
const wordsOf = (text: Text): string => (text instanceof Label ? text.text : text.content);
const quote = (words: string): string => (words.length > 20 ? `"${words.slice(0, 20)}…"` : `"${words}"`);

/** The area of the words themselves, which may be smaller than their node. */
function areaOfText(text: Text): Rect {
  const [width, height] =
    text instanceof Label ? [text.textWidth, text.textHeight] : [text.contentWidth, text.contentHeight];
  const x = { left: 0, center: 0.5, right: 1 }[text.align] * (text.width - width);
  const y = { top: 0, middle: 0.5, bottom: 1 }[text.valign] * (text.height - height);
  return areaOf(text, { x, y, width, height });
}

/** The area that a node leaves for its texts. Buttons keep a margin. */
function boxOf(node: Node): Rect {
  const rim = isKey(node) ? PRESS_MARGIN : 0;
  return areaOf(node, { x: rim, y: 0, width: node.width - 2 * rim, height: node.height });
}

const isKey = (node: Node): boolean => Boolean(node.mouseEnabled) || node.scripts.length > 0;

/** Checks that enough of a button is visible to tap it. */
function buttonFault(node: Node, window: Rect): string | null {
  if (!isKey(node)) return null;
  const area = areaOf(node);
  const most = Math.min(area.width, window.width) * Math.min(area.height, window.height);
  const { width, height } = shared(area, window);
  return width * height < most * LEAST_SHARE_SHOWN ? 'can not be reached: it stands outside of what is seen' : null;
}

const px = (distance: number): string => `${Math.ceil(distance)} px`;

/** The area in which a node's children are visible. Unlimited along the direction in which it scrolls. */
function windowOf(node: Node, window: Rect): Rect {
  if (!node.clipRect) return window;
  const seen = shared(areaOf(node), window);
  if (!(node instanceof Panel || node instanceof List)) return seen;
  const { x, y, width, height } = EVERYWHERE;
  if (node.direction === 'vertical') return { ...seen, y, height };
  return node.direction === 'horizontal' ? { ...seen, x, width } : EVERYWHERE;
}
