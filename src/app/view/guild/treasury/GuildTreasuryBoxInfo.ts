import { showHead } from '#app/components/extend/playerRow';
import { GuildModel } from '#app/model/GuildModel';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { GuildSetting } from '#enums/guild';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildTreasuryBoxInfo extends Nodes<'guild/treasury/GuildTreasuryBoxInfo'> {}

const TEXT_CLAIMS = 5000164;
const TEXT_BOUGHT_BY = 5000299;

/** Who got what from a box. Its data is the box's index. */
export class GuildTreasuryBoxInfo extends GuildView<number> {
  protected override onCreate(): void {
    GuildModel.ReqFBodBox(this.data);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveBoxInfo]: ({ role, reward }) => {
        const shares = setting(GuildSetting.BoxClaims);
        showHead(this.com_head, role);
        this.lbl_title.text = L.getLanFM(TEXT_BOUGHT_BY, role.name);
        this.lbl_count.text = L.getLanFM(TEXT_CLAIMS, Math.min(reward.length, shares), shares);
        this.list.array = reward.map(claim => ({ ...claim, isBuyer: claim.role.rid === role.rid }));
      },
    };
  }
}
