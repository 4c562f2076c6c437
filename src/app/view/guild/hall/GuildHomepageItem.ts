import type { MemberRow } from '#app/data/GuildData';
import { numberFormat } from '#app/utils/numbers';
import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import { openMemberCard, showMember } from '../rows';

export interface GuildHomepageItem extends Nodes<'guild/hall/GuildHomepageItem'> {}

/** A member on the hall's first page. */
export class GuildHomepageItem extends ItemBox<MemberRow> {
  protected override onCreate(): void {
    this.com_head.on('click', this, () => openMemberCard(this.item));
  }

  protected override dataChanged(): void {
    const { member } = this.item;
    showMember(this, member);
    this.lbl_donated.text = numberFormat(member.donateSum);
  }
}
