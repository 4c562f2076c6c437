import type { SceneNode } from '#formats/scene';
import type { Screen } from '../screens/read';

/** One fault in a screen's description. */
export interface Problem {
  /** The file to open: `screens/app/tips/BuyTips.ts`. */
  file: string;
  /** The node by its name, or by its kind. */
  node: string;
  reason: string;
}

const nameOf = ({ name, type }: SceneNode): string => name || type.slice(type.lastIndexOf('/') + 1);

export const problem = ({ file }: Pick<Screen, 'file'>, node: SceneNode, reason: string): Problem => ({
  file: `screens/${file}.ts`,
  node: nameOf(node),
  reason,
});

export const say = ({ file, node, reason }: Problem): string => `${file}: ${node}: ${reason}`;
