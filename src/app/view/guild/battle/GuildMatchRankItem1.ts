import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { FBattleGroup } from '#formats/messages/guildWar';
import type { Nodes } from '#generated/nodes';

export interface GuildMatchRankItem1 extends Nodes<'guild/battle/GuildMatchRankItem1'> {}

export interface GroupCell {
  fBattleGroup: FBattleGroup;
  isMyGoup: boolean;
}

/** A group of a league, with the way to its ranking. */
export class GuildMatchRankItem1 extends ItemBox<GroupCell> {
  protected override onCreate(): void {
    this.btn_enter.on('click', this, () => R.notifyView(EEvent.GuildMatchRankOpen, this.item));
  }

  protected override dataChanged(): void {
    const { fBattleGroup, isMyGoup } = this.item;
    this.lbl_name.text = `${fBattleGroup.groupNum}组`;
    this.btn_enter.redPoint = this.lbl_own.visible = isMyGoup;
  }
}
