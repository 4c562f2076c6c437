import { MineConfig } from '#app/data/MineConfig';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { MsgMineDetails } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { longTime, outputOf } from '../shared';

export interface MineInfoComp extends Nodes<'mine/comp/MineInfoComp'> {}

const TEXT_STOPPED = 1150002;
const TEXT_UNTIL_FULL = 1150030;
const TEXT_SHARE = 1150033;

/** What a mine has produced, for how long it goes on, and what a robber takes. */
export class MineInfoComp extends AComponent {
  setMineDetails(details: MsgMineDetails): void {
    const row = MineConfig.getConfig(details.temId);
    if (!row) return;
    const share = TextUtils.setColorString(`${MineConfig.getSnatchPercentage(row.type)}%`, '#EC2C18');
    this.list_output.array = outputOf(details);
    this.lbl_share.text = L.getLanFM(TEXT_SHARE, share);
    this.lbl_time.start(details.rewLimitTime, {
      format: left => (left > 0 ? L.getLanFM(TEXT_UNTIL_FULL, longTime(left)) : L.getLan(TEXT_STOPPED)),
    });
  }
}
