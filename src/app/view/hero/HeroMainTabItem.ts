import { TabItem1 } from '#app/components/extend/TabItem1';
import type { Nodes } from '#generated/nodes';

export interface HeroMainTabItem extends Nodes<'hero/HeroMainTabItem'> {}

/** A tab at the bottom of the hero page. */
export class HeroMainTabItem extends TabItem1 {
  protected override readonly look = { stroke: ['#10162c', '#5d3600'], color: ['#c8cfe6', '#fffdf5'] } as const;
}
