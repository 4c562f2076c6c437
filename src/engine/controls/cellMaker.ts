import type { SceneNode } from '#formats/scene';
import { log } from '../base/log';
import { fillNode } from '../scene/build';
import { classes } from '../scene/classes';
import { Node } from '../tree/Node';

/** What the cells of a list are: a class, the key of one, a scene, or a function that makes one cell. */
export type CellKind = (new () => Node) | string | SceneNode | (() => Node);

const isClass = (kind: (new () => Node) | (() => Node)): kind is new () => Node => kind.prototype instanceof Node;

export function cellMaker(kind: CellKind): () => Node {
  if (typeof kind === 'function') return isClass(kind) ? () => new kind() : kind;
  const key = typeof kind === 'string' ? kind : kind.type;
  const type = classes.node(key);
  if (!type) log.error('a list names an unknown class for its cells', key);
  const make = () => (type ? new type() : new Node());
  if (typeof kind === 'string') return make;
  return () => {
    const cell = make();
    fillNode(cell, kind, cell);
    return cell;
  };
}
