import { C, rowsOf } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import { FoldList } from './FoldList';
import { StrongerResItem } from './StrongerResItem';

export interface StrongerResView extends Nodes<'stronger/StrongerResView'> {}

/** The kinds of resources, each with the ways to get it. */
export class StrongerResView extends FoldList {
  protected override onCreate(): void {
    this.showRows(rowsOf(C.StrengthzyCfg), StrongerResItem);
  }
}
