import { showHero } from '#app/view/jjc/team/showTeam';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { LeaderHeroEntry } from '../script/MineTLeaderBatScript';

export interface MineTLeaderHeroItem extends Nodes<'mine/listItem/MineTLeaderHeroItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Mine_TeamLeadSlectHero]: LeaderHeroEntry;
  }
}

export class MineTLeaderHeroItem extends ItemBox<LeaderHeroEntry> {
  protected override onCreate(): void {
    this.on('click', this, () => {
      if (!this.item.occuping) R.notifyView(EEvent.Mine_TeamLeadSlectHero, this.item);
    });
  }

  protected override dataChanged(): void {
    const { hero, pos, occuping } = this.item;
    showHero(this.icon, hero);
    this.icon.setGray(occuping);
    this.img_cover.visible = pos > 0;
    this.lbl_pos.text = pos;
    this.img_busy.visible = occuping;
  }
}
