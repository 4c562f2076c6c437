import { L } from '#core/config/L';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { FoldRow } from './FoldRow';

const PADDING = 30;

/** A question that unfolds its answer. */
export abstract class AnswerRow<Row extends Cfg<'StrengthqaCfg'>> extends FoldRow<Row> {
  declare lbl_title: Nodes<'stronger/StrongerQuesItem'>['lbl_title'];
  declare lbl_answer: Nodes<'stronger/StrongerQuesItem'>['lbl_answer'];

  setData({ questionId, desId }: Row): void {
    this.lbl_title.text = L.getLan(questionId);
    this.lbl_answer.text = L.getLan(desId);
  }

  protected get detailHeight(): number {
    return this.lbl_answer.height + PADDING;
  }
}
