import { BaseList } from '#app/components/base/BaseList';
import { AView } from '#core/base/AView';
import { ItemBox } from '#core/component/ItemBox';
import type { Node } from '#engine';
import { listens } from '#engine/input/hit';
import { coverOf, isInSight, shownNodes } from './quiet/screen';

/** The class of the screen or page that a button stands on. */
export function ownerOf(button: Node): string {
  let owner = button;
  while (owner.parent && !(owner instanceof AView)) owner = owner.parent;
  return owner.constructor.name;
}

export const canTap = (node: Node): boolean => isInSight(node) && !coverOf(node);

/** What a finger can tap, by its path below the root. Of nodes with the same path the first stands for all. */
export function buttonsOf(root: Node, withTabs = false): Map<string, Node> {
  const buttons = new Map<string, Node>();
  for (const [path, node] of listeners(root, withTabs)) if (!buttons.has(path) && canTap(node)) buttons.set(path, node);
  return buttons;
}

/** The same, with the last of each path: the first cell of a list is often the chosen one. */
export function lastButtonsOf(root: Node): Map<string, Node> {
  const buttons = new Map<string, Node>();
  for (const [path, node] of listeners(root, true)) if (canTap(node)) buttons.set(path, node);
  return buttons;
}

/** The same as `buttonsOf(…).get(path)`, without trying all the others. */
export function buttonAt(root: Node, path: string, withTabs = false): Node | undefined {
  for (const [found, node] of listeners(root, withTabs)) if (found === path && canTap(node)) return node;
  return undefined;
}

/** The same as `lastButtonsOf(root).get(path)`. */
export function lastButtonAt(root: Node, path: string): Node | undefined {
  return [...listeners(root, true)].findLast(([found, node]) => found === path && canTap(node))?.[1];
}

function* listeners(root: Node, withTabs: boolean): Generator<[path: string, node: Node]> {
  for (const node of shownNodes(root)) {
    // The pressed look of a button listens for presses too, inside the button.
    const isPressed = listens(node, 'down') && !(node.parent && listens(node.parent, 'click'));
    if (listens(node, 'click') || isPressed) yield [pathOf(node, root, withTabs), node];
  }
}

function pathOf(node: Node, root: Node, withTabs: boolean): string {
  if (node === root) return root.constructor.name;
  const parent = node.parent!;
  return `${pathOf(parent, root, withTabs)}/${withTabs && isTab(node) ? `tab${node.index}` : node.name || parent.childIndex(node)}`;
}

function isTab(node: Node): node is ItemBox {
  if (!(node instanceof ItemBox)) return false;
  let list = node.parent;
  while (list && !(list instanceof BaseList)) list = list.parent;
  return list !== null && /tab/i.test(list.name);
}

/** The paths of all tabs but the first, which is open. */
export const laterTabs = (root: Node): string[] =>
  [...buttonsOf(root, true).keys()].filter(path => /tab\w*\d/i.test(path)).slice(1);
