import { C, rowsOf } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import { FoldList } from './FoldList';
import { StrongerQuesItem } from './StrongerQuesItem';

export interface StrongerQuesView extends Nodes<'stronger/StrongerQuesView'> {}

/** Questions and answers on how to grow. */
export class StrongerQuesView extends FoldList {
  protected override onCreate(): void {
    this.showRows(rowsOf(C.StrengthqaCfg), StrongerQuesItem);
  }
}
