import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';

export interface LuckyQueFinishView extends Nodes<'luckyQue/LuckyQueFinish'> {}

const TEXT_RESULT = 1301005;

/** The player's result of the lucky quiz. */
export class LuckyQueFinishView extends AView<Reply<ProtoDef.onTopicQuizEndResp_1160005>> {
  protected override onCreate(): void {
    const { rightNum, ratio } = this.data;
    const hasPlayed = rightNum >= 0;
    this.lbl_result.text = L.getLanFM(TEXT_RESULT, Math.max(0, rightNum), `${hasPlayed ? ratio / 100 : 0}%`);
    this.lbl_mail.visible = hasPlayed;
    this.rewards.show(rowsOf(C.LuckyReCfg).find(({ answerNum }) => answerNum === rightNum)?.reward ?? []);
  }
}
