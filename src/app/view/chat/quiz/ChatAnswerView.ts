import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { GCFGType } from '#enums/common';
import { Setting } from '#enums/settings';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ChatAnswerView extends Nodes<'chat/ChatAnswerView'> {}

const TEXT_START = 1910010;

const rewardsOf = (setting: number): GItem[] =>
  structuredClone(ConfigUtils.getGlobalCfg(setting, GCFGType.JSON) ?? []) as GItem[];

/** When the quiz starts, and what it pays. */
export class ChatAnswerView extends AView {
  protected override onCreate(): void {
    const schedule = ConfigUtils.getGlobalCfg(Setting.QuizSchedule, GCFGType.STR) ?? '';
    const { hour, minute, second } = TimeUtils.getTimeByStrValue(schedule);
    const time = [hour, minute, second].map(part => String(part).padStart(2, '0')).join(':');
    this.lbl_start.text = L.getLanFM(TEXT_START, time);
    const rewards = rewardsOf(Setting.QuizRightReward);
    AUtils.CombineJsonArr(rewards, rewardsOf(Setting.QuizRushReward));
    this.rewards.show(rewards);
  }
}
