import { VideoStudioData } from '#app/data/VideoStudioData';
import { JJCModel } from '#app/model/JJCModel';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { ArenaFightRecordInfo } from '#formats/messages/ladder';
import type { Nodes } from '#generated/nodes';
import { challenge, showFightCost } from './challenge';
import { showPlayer } from './showPlayer';

export interface JJCArenaRecordListItemView extends Nodes<'jjc/arena/JJCArenaRecordListItem'> {}

const GAIN = '#008409';
const LOSS = '#e01b06';

/** One fight, with its replay. A lost one can be fought again. */
export class JJCArenaRecordListItemView extends ItemBox<ArenaFightRecordInfo> {
  protected override onCreate(): void {
    this.btn_fight.on('click', this, () => challenge(this.itemData!.opponent.id));
    this.btn_replay.on('click', this, this.onReplay);
  }

  protected override dataChanged(): void {
    const { opponent, point, time, isWin } = this.itemData!;
    showPlayer(this, opponent);
    showFightCost(this.btn_fight);
    this.btn_fight.visible = !isWin;
    this.img_result.src = PathMgr.getRes(`jjc/jjc_${isWin ? 'win' : 'lose'}_1.png`);
    this.lbl_point.text = point < 0 ? point : `+${point}`;
    this.lbl_point.color = point < 0 ? LOSS : GAIN;
    this.lbl_time.text = TimeUtils.getTimeBefore(TimeUtils.getServerTime() - time);
  }

  private onReplay(): void {
    if (VideoStudioData.checkCanPlay()) JJCModel.ArenaGetFightReportReq_110008(this.itemData!.reportId);
  }
}
