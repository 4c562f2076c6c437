import { alog } from '#core/common/log';
import type { ATreeNode } from './ATreeNode';

type Key = string | number;

/** A tree whose nodes are found by key; a number and its text are the same. */
export class ATree<Data = unknown> {
  private readonly nodes = new Map<string, ATreeNode<Data>>();
  private top: ATreeNode<Data> | null = null;

  /** The first node that came. */
  get root(): ATreeNode<Data> | null {
    return this.top;
  }

  getNode(key: Key): ATreeNode<Data> | undefined {
    return this.nodes.get(String(key));
  }

  insert(node: ATreeNode<Data>, key: Key): void {
    this.top ??= node;
    this.nodes.set(String(key), node);
  }

  /** Appends a child. A node with an unknown parent is detached, but can still be found by key. */
  insertAndParent(node: ATreeNode<Data>, key: Key, parentKey: Key): void {
    this.insert(node, key);
    const parent = this.getNode(parentKey);
    if (parent) parent.addChild(node);
    else alog('没有找到父节点', parentKey);
  }
}
