/** A place in a tree, and what stands there. */
export class ATreeNode<Data = unknown> {
  parent: ATreeNode<Data> | null = null;
  readonly children: ATreeNode<Data>[] = [];

  constructor(readonly data?: Data) {}

  addChild(child: ATreeNode<Data>): void {
    child.parent = this;
    this.children.push(child);
  }
  setParent(parent: ATreeNode<Data>): void {
    parent.addChild(this);
  }
  getChildAt(index: number): ATreeNode<Data> | undefined {
    return this.children[index];
  }
}
