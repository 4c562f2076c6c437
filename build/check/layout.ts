import { Label, List, type Node, Panel, type Rect, Stage, type View } from '#engine';
import type { SceneNode } from '#formats/scene';
import { isPart, show } from '../look/show';
import type { Screen } from '../screens/read';
import { areaOf, isInside, middleOf, overhang, shared } from './areas';
import { type Problem, problem } from './problem';

/** Rounding is no fault. */
const CLOSE = 2;
/** A key that shows less of itself is hard to press. */
const SHOWN = 0.75;

const RIM = 10;

const EVERYWHERE: Rect = { x: -1e6, y: -1e6, width: 2e6, height: 2e6 };

/** Builds a screen with its sample data as the game would, and looks at where everything stands. */
export function checkLayout(screen: Screen): Problem[] {
  const stage = new Stage();
  let view: View;
  try {
    view = show(screen.scene, screen.sample ?? {}, stage);
  } catch (reason) {
    return [problem(screen, screen.scene, `it does not open: ${(reason as Error).stack}`)];
  }

  const problems: Problem[] = [];
  const look = (node: Node, window: Rect): void => {
    const fault = node instanceof Label ? textFault(node, window) : keyFault(node, window);
    if (fault) problems.push(problem(screen, { name: node.name, type: node.constructor.name } as SceneNode, fault));
    const inside = windowOf(node, window);
    for (const child of node.children) if (child.visible && child.active) look(child, inside);
  };
  // Only whole screens know the edge of the stage.
  look(view, isPart(screen.scene) ? EVERYWHERE : areaOf(stage));
  view.destroy();
  return problems;
}

/** A text fits its own size and the box around it, and can be read as a whole. */
function textFault(label: Label, window: Rect): string | null {
  const { text, textWidth, textHeight, width, height, parent } = label;
  if (!text) return null;
  const words = text.length > 20 ? `"${text.slice(0, 20)}…"` : `"${text}"`;
  if (textWidth > width + CLOSE) return `${words} is ${px(textWidth - width)} too wide`;
  if (textHeight > height + CLOSE) return `${words} is ${px(textHeight - height)} too high`;

  const indent = { left: 0, center: 0.5, right: 1 }[label.align] * (width - textWidth);
  const drop = { top: 0, middle: 0.5, bottom: 1 }[label.valign] * (height - textHeight);
  const area = areaOf(label, { x: indent, y: drop, width: textWidth, height: textHeight });
  const lost = overhang(area, window);
  if (lost > CLOSE) return `${words} is cut off by ${px(lost)}`;
  // A caption below its icon means to leave it.
  const box = boxOf(parent!);
  const over = isInside(middleOf(area), box) ? overhang(area, box) : 0;
  return over > CLOSE ? `${words} leaves its box by ${px(over)}` : null;
}

/** Where texts may stand in a node: those on keys keep clear of the rim. */
function boxOf(node: Node): Rect {
  const rim = isKey(node) ? RIM : 0;
  return areaOf(node, { x: rim, y: 0, width: node.width - 2 * rim, height: node.height });
}

const isKey = (node: Node): boolean => Boolean(node.mouseEnabled) || node.scripts.length > 0;

/** What can be pressed can be reached. */
function keyFault(node: Node, window: Rect): string | null {
  if (!isKey(node)) return null;
  const area = areaOf(node);
  const most = Math.min(area.width, window.width) * Math.min(area.height, window.height);
  const { width, height } = shared(area, window);
  return width * height < most * SHOWN ? 'can not be reached: it stands outside of what is seen' : null;
}

const px = (distance: number): string => `${Math.ceil(distance)} px`;

/** Where the children of a node can be seen. What scrolls can be brought into view along its direction. */
function windowOf(node: Node, window: Rect): Rect {
  if (!node.clipRect) return window;
  const seen = shared(areaOf(node), window);
  if (!(node instanceof Panel || node instanceof List)) return seen;
  const { x, y, width, height } = EVERYWHERE;
  if (node.direction === 'vertical') return { ...seen, y, height };
  return node.direction === 'horizontal' ? { ...seen, x, width } : EVERYWHERE;
}
