import { showHead } from '#app/components/extend/playerRow';
import { ItemBox } from '#core/component/ItemBox';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EColor } from '#enums/EColor';
import type { FBodBoxReward } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';

export interface GuildTreasuryBoxItem extends Nodes<'guild/treasury/GuildTreasuryBoxItem'> {}

/** One member's claim of a box. */
export class GuildTreasuryBoxItem extends ItemBox<FBodBoxReward & { isBuyer: boolean }> {
  protected override dataChanged(): void {
    const { role, rward, time, isBuyer } = this.item;
    showHead(this.com_head, role);
    this.com_head.setLvShow(false);
    this.lbl_name.text = role.name;
    this.lbl_name.color = isBuyer ? EColor.Quality_2_Dark : '#ffffff';
    this.lbl_time.text = TimeUtils.formatDateAll(time);
    this.rewards.show(rward);
  }
}
