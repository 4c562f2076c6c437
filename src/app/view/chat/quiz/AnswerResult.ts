import type { QuizResult } from '#app/data/ChatData';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';
import type { TabLook } from '../ChatBtnItem';

export interface AnswerResult extends Nodes<'chat/AnswerResult'> {}

const TEXT_RIGHT_AND_RUSH = 1910029;
const TEXT_RIGHT = 1910030;
const TEXT_NONE_RIGHT = 1910031;

const RANKINGS = [
  { field: 'rightRanks', label: 1910023, empty: 1910033 },
  { field: 'responderRanks', label: 1910024, empty: 1910034 },
] as const;

/** The player's result of the quiz, with its two rankings. */
export class AnswerResult extends AView<QuizResult> {
  override readonly purpose = 'dialog';

  protected override onCreate(): void {
    const { rightNum, responderNum, items } = this.data;
    const summary = responderNum ? TEXT_RIGHT_AND_RUSH : TEXT_RIGHT;
    this.lbl_summary.text = rightNum ? L.getLanFM(summary, rightNum, responderNum) : L.getLan(TEXT_NONE_RIGHT);
    this.rewards.show(items);
    this.lbl_noReward.visible = !items.length;
    this.list_tabs.isMove = false;
    this.list_tabs.on('tap', this, this.showRanking);
    this.showRanking(0);
  }

  private showRanking(index: number): void {
    const { field, empty } = RANKINGS[index];
    this.list_tabs.update(RANKINGS.map(({ label }, i): TabLook => ({ text: L.getLan(label), select: i === index })));
    this.ranking.list.emptyText = empty;
    this.ranking.list.scrollTo(0);
    this.ranking.show({ entries: this.data[field].map(row => ({ ...row, score: row.value })) });
  }
}
