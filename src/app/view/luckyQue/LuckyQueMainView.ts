import { LuckyQueData, QUESTION_COUNT } from '#app/data/LuckyQueData';
import { LuckyQueModel } from '#app/model/LuckyQueModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { announcementLine, type FeedLine, pickLine } from './LuckyQueListItemView';

export interface LuckyQueMainView extends Nodes<'luckyQue/LuckyQueMain'> {}

const TEXT_SECONDS = 1301002;
const TEXT_SCORE = 1301007;
const ANNOUNCEMENT_LINES = 3;
const SCROLL_MS_PER_LINE = 30;
const GAIN_RISE = 30;

/** The lucky quiz: the question, its four answers, and the feed of everybody's picks. */
export class LuckyQueMainView extends AView {
  override $viewName = 'LuckyQueMainView';

  private readonly feed: FeedLine[] = [];
  private shownScore = Number.POSITIVE_INFINITY;

  private get cells() {
    return [this.answer1, this.answer2, this.answer3, this.answer4];
  }

  protected override onCreate(): void {
    this.btn_reward.on('click', this, () => R.notifyView(EEvent.luckyQue_reward));
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.LuckyQue));
    for (const [i, cell] of this.cells.entries())
      cell.on('click', this, () => LuckyQueModel.ChooseAnswerReq_1160003(i + 1));
    LuckyQueModel.doTopicQuizInfo();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.luckyQue_update]: () => {
        this.showQuestion();
        this.showShares([]);
      },
      [EEvent.luckyQue_upRatio]: () => this.showShares(LuckyQueData.getRatio()),
      [EEvent.luckyQue_1160003]: () => this.showQuestion(),
      [EEvent.luckyQue_1160004]: () => this.announce(),
      [EEvent.luckyQue_1160007]: ({ answer = [] }) => this.append(answer.map(pickLine)),
      [EEvent.luckyQue_1160005]: () => this.showEnd(),
    };
  }

  /** The news of the end may have been lost with the connection. */
  override onRefresh(): void {
    if (!LuckyQueData.isRunning && !LuckyQueData.mayOpen()) this.showEnd();
  }

  private showEnd(): void {
    this.lbl_time.stop();
    this.lbl_time.text = '当前活动已结束';
  }

  private showQuestion(): void {
    const { topicId, currNum, endTime, answer, rightAnswer, answerIntegral } = LuckyQueData.data!;
    const row = C.LuckyQueCfg[topicId];
    if (!row) return;
    this.box_idle.visible = false;
    this.box_answers.visible = true;
    this.lbl_question.text = `${currNum}.${L.getLan(row.qusId)}`;
    this.lbl_counter.text = `(${currNum}/${QUESTION_COUNT})`;
    for (const [i, textId] of [row.ansaId, row.ansbId, row.anscId, row.ansdId].entries())
      this.cells[i].show(i + 1, textId, answer, rightAnswer);
    this.lbl_score.text = `${L.getLan(TEXT_SCORE)}:${answerIntegral}`;
    if (answerIntegral > this.shownScore) this.floatGain();
    this.shownScore = answerIntegral;
    this.lbl_time.start(endTime, { format: left => L.getLanFM(TEXT_SECONDS, left) });
  }

  private showShares(shares: readonly number[]): void {
    for (const [i, cell] of this.cells.entries()) cell.showShare(shares[i]);
  }

  private floatGain(): void {
    const { lbl_gain } = this;
    tweens.clearAll(lbl_gain);
    Object.assign(lbl_gain, { visible: true, alpha: 1, y: 0 });
    tweens.to(lbl_gain, { y: -GAIN_RISE }, 1000);
    tweens.to(lbl_gain, { alpha: 0 }, 1500);
  }

  private announce(): void {
    const { currNum, rightAnswer = 0 } = LuckyQueData.data!;
    this.showQuestion();
    this.append(Array.from({ length: ANNOUNCEMENT_LINES }, () => announcementLine(currNum, rightAnswer)));
  }

  private append(lines: readonly FeedLine[]): void {
    this.feed.push(...lines);
    this.list.update([...this.feed]);
    this.list.tweenTo(this.feed.length - 1, lines.length * SCROLL_MS_PER_LINE);
  }
}
