import { sumItemCount } from '#app/data/hero/refunds';
import { AView } from '#core/base/AView';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { L } from '#core/config/L';
import { goodsOfSetting } from '#core/config/setting';
import { TimeUtils } from '#core/utils/TimeUtils';
import { GCFGType } from '#enums/common';
import { Setting } from '#enums/settings';
import type { Nodes } from '#generated/nodes';

export interface ChatAnswerView extends Nodes<'chat/ChatAnswerView'> {}

const TEXT_START = 1910010;

/** When the quiz starts, and what it pays. */
export class ChatAnswerView extends AView {
  protected override onCreate(): void {
    const schedule = ConfigUtils.getGlobalCfg(Setting.QuizSchedule, GCFGType.STR) ?? '';
    const { hour, minute, second } = TimeUtils.getTimeByStrValue(schedule);
    const time = [hour, minute, second].map(part => String(part).padStart(2, '0')).join(':');
    this.lbl_start.text = L.getLanFM(TEXT_START, time);
    this.rewards.show(sumItemCount([Setting.QuizRightReward, Setting.QuizRushReward].flatMap(goodsOfSetting)));
  }
}
