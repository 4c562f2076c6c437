import { JJCModel } from '#app/model/JJCModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface OtherJJCHeroInfo extends Nodes<'teamCopy/OtherJJCHeroInfo'> {}

/** A hero of a player's arena defence. The window appears when the server has described the hero. */
export class OtherJJCHeroInfo extends AView<{ cardId: number; level: number; rid: number; pos: number }> {
  protected override onCreate(): void {
    const { rid, pos } = this.data;
    JJCModel.ArenaGetHeroInfoReq_110010(rid, pos);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_110010]: detail => {
        // A player's card, opened from the chat above this window, asks about other heroes.
        if (detail.rid !== this.data.rid || detail.pos !== this.data.pos) return;
        this.com_hero.visible = true;
        this.com_hero.setData(this.data, detail);
        this.com_hero.popUp.showClose(this, this.close);
      },
    };
  }
}
