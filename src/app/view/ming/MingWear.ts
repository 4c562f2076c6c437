import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';

export interface MingWear extends Nodes<'ming/MingWear'> {}

/** A layout without behaviour, which nothing opens: inscriptions are put on from `MingSelect` and `MingInfo`. */
export class MingWear extends AView {}
