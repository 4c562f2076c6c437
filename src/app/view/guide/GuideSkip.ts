import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface GuideSkip extends Nodes<'guide/GuideSkip'> {}

/** Leaves the whole guide. */
export class GuideSkip extends AComponent {}
