import { GuildData } from '#app/data/GuildData';
import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { GFactionList } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';
import { Ink, TEXT_JOIN_LEVEL, TEXT_MEMBERS } from './rows';

export interface GuildRankItem extends Nodes<'guild/GuildRankItem'> {}

const TEXT_LEVEL = 5000248;

const green = (value: number): string => TextUtils.setColorString(value, Ink.Green);

export class GuildRankItem extends ItemBox<GFactionList> {
  protected override dataChanged(): void {
    const { faction, rank, people, level, limitLevel } = this.item;
    const isOwn = GuildData.checkIsMyGuild(faction.id);
    this.badge.rank = rank;
    this.flag.setFlogIcon(faction.flagId);
    this.lbl_name.text = faction.factionName;
    this.lbl_name.color = isOwn ? Ink.Red : Ink.Plain;
    this.lbl_members.text = L.getLanFM(TEXT_MEMBERS, green(people));
    this.lbl_limit.text = L.getLanFM(TEXT_JOIN_LEVEL, green(limitLevel));
    this.lbl_level.text = L.getLan(TEXT_LEVEL) + green(level);
    this.img_own.visible = isOwn;
  }
}
