import { ChatData } from '#app/data/ChatData';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { QuestionType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';
import type { GAnswer } from '#formats/messages/chat';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { AnswerOptItem } from './AnswerOptItem';

export interface AnswerDetail extends Nodes<'chat/AnswerDetail'> {}

const TEXT_TITLE = 1910012;
const TEXT_RIGHT = 1910013;
const TEXT_RUSH = 1910014;
const TEXT_RUSH_FULL = 1910015;

const OPTION_STEP = { x: 293, y: 50 };

/** The quiz's current question, with its options, the player's progress and the seconds left. */
export class AnswerDetail extends AComponent {
  private question: GAnswer | null = null;

  protected override onCreate(): void {
    this.btn_rules.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.ChatAnswer));
  }

  /** Null hides it. */
  show(question: GAnswer | null): void {
    const row = question && C.LimAnsCfg[question.id];
    this.question = question;
    this.visible = Boolean(row);
    timers.clear(this, this.countDown);
    if (!row) return;
    this.lbl_title.text = L.getLanFM(TEXT_TITLE, question.currNum, setting(Setting.QuizQuestions)) + row.topic;
    this.layOut(optionsOf(row));
    this.showCounters();
    ATools.loop(1000, this, this.countDown);
  }

  showCounters(): void {
    if (!this.question) return;
    const { rightNum, result, answerNum } = this.question;
    const quota = setting(Setting.QuizRushWinners);
    this.lbl_right.text = L.getLanFM(TEXT_RIGHT, rightNum, setting(Setting.QuizDailyTarget));
    this.img_right.visible = result === 1;
    this.lbl_rush.visible = answerNum > 0;
    this.lbl_rush.text = L.getLanFM(answerNum > quota ? TEXT_RUSH_FULL : TEXT_RUSH, answerNum, quota);
  }

  private layOut(options: readonly string[]): void {
    const { lbl_title, box_options, box_counters } = this;
    box_options.destroyChildren();
    for (const [i, option] of options.entries()) {
      const item = box_options.addChild(new AnswerOptItem());
      item.moveTo((i % 2) * OPTION_STEP.x, Math.floor(i / 2) * OPTION_STEP.y).show(i, option);
    }
    box_options.y = Math.max(lbl_title.y + lbl_title.contentHeight + 10, 70);
    box_counters.y = Math.max(88, box_options.y + Math.ceil(options.length / 2) * OPTION_STEP.y);
    this.height = box_counters.y + box_counters.height + 16;
  }

  private countDown(): void {
    const { endTime, currNum } = this.question!;
    const seconds = Math.max(0, endTime - TimeUtils.getServerTime());
    this.lbl_seconds.text = String(seconds);
    if (seconds) return;
    timers.clear(this, this.countDown);
    ChatData.showRightAnswer();
    const total = setting(Setting.QuizQuestions);
    if (!total || currNum < total) return;
    ChatData.answerSTime = 0;
    ChatData.clearAnswer();
    R.notifyView(EEvent.chat_answerOver);
  }
}

/** The options end at the first empty one. */
function optionsOf({ type, answer1, answer2, answer3, answer4 }: Cfg<'LimAnsCfg'>): string[] {
  const options = type === QuestionType.Choice ? [answer1, answer2, answer3, answer4, ''] : [''];
  return options.slice(0, options.indexOf(''));
}
