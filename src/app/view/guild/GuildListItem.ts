import { GuildModel } from '#app/model/GuildModel';
import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { EColor } from '#enums/EColor';
import type { GFactionList } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';
import { TEXT_JOIN_LEVEL, TEXT_MEMBERS } from './rows';

export interface GuildListItem extends Nodes<'guild/GuildListItem'> {}

/** A guild that the player may apply to. */
export class GuildListItem extends ItemBox<GFactionList> {
  protected override onCreate(): void {
    this.btn_apply.on('click', this, this.onApply);
  }

  protected override dataChanged(): void {
    const { faction, rank, people, level, limitLevel, isApply } = this.item;
    const capacity = C.SociatyUpCfg[level]?.num ?? 0;
    const members = TextUtils.setColorString(`${people} / ${capacity}`, people >= capacity ? EColor.Red : EColor.Greed);
    this.lbl_rank.text = rank;
    this.lbl_name.text = faction.factionName;
    this.lbl_members.text = L.getLanFM(TEXT_MEMBERS, members);
    this.lbl_limit.text = L.getLanFM(TEXT_JOIN_LEVEL, TextUtils.setColorString(limitLevel, EColor.Quality_5_Light));
    this.flag.setFlogIcon(faction.flagId);
    this.btn_apply.visible = !isApply;
    this.img_applied.visible = isApply;
  }

  private onApply(): void {
    const { faction, isApply } = this.item;
    if (!isApply) GuildModel.ReqJoinFaction(faction.id);
  }
}
