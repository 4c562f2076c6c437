import { MineConfig } from '#app/data/MineConfig';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { MsgMineDetails } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { outputOf } from '../shared';

export interface MineReInfoComp extends Nodes<'mine/comp/MineReInfoComp'> {}

const TEXT_SHARE = 1150022;

/** A robber's mine, with what it holds. */
export class MineReInfoComp extends AComponent {
  setDetail(details: MsgMineDetails): void {
    const { icon, lbl_share, list_output } = this;
    const row = MineConfig.getConfig(details.temId);
    icon.showTips = false;
    if (!row) return;
    icon.setMineId(details.temId);
    lbl_share.text = L.getLanFM(TEXT_SHARE, `${MineConfig.getSnatchPercentage(row.type)}%`);
    list_output.array = outputOf(details);
  }
}
