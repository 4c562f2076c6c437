import type { SceneNode } from '#formats/scene';
import type { Screen } from '../screens/read';

/** What is wrong with a screen, in words that its writer can act on. */
export interface Problem {
  /** The file to open: `screens/app/tips/BuyTips.ts`. */
  file: string;
  /** The node by its name, or by its kind. */
  node: string;
  reason: string;
}

export const nameOf = ({ name, type }: SceneNode): string => name || type.slice(type.lastIndexOf('/') + 1);

export const problem = ({ file }: Pick<Screen, 'file'>, node: SceneNode, reason: string): Problem => ({
  file: `screens/${file}.ts`,
  node: nameOf(node),
  reason,
});

export const say = ({ file, node, reason }: Problem): string => `${file}: ${node}: ${reason}`;

/** What screens have to be mended for: the lines say it all, and where it was found out is nobody's business. */
export class Faults extends Error {
  override readonly name = 'Faults';

  constructor(problems: readonly Problem[]) {
    super([...problems.map(say), `${problems.length} faults`].join('\n'));
  }
}
