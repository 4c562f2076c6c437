import { FetterData } from '#app/data/FetterData';
import { HeroData } from '#app/data/HeroData';
import { getNameByCardId } from '#app/data/hero/cards';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { settingList } from '#core/config/setting';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';
import type { HelpHero } from '#formats/messages/bonds';
import type { Nodes } from '#generated/nodes';

export interface FetterMyAidListItem extends Nodes<'fetter/FetterMyAidListItem'> {}

const anyOf = <T>(list: readonly T[]): T => list[AUtils.random(0, list.length - 1)];
const anyLine = (id: Setting): number => anyOf(settingList(id));

export class FetterMyAidListItem extends ItemBox<{ hero?: HelpHero }> {
  /** The hero and the borrowers whom the status is about. It is drawn by chance, and stays with them. */
  private statusOf = '';

  protected override onCreate(): void {
    this.btn_add.on('click', this, () => R.notifyView(EEvent.FetterSelect, { type: 0, rid: 0 }));
    this.btn_replace.on('click', this, () =>
      R.notifyView(EEvent.FetterSelect, { type: 1, rid: this.item.hero!.heroId }),
    );
  }

  protected override dataChanged(): void {
    const { hero } = this.item;
    this.btn_add.visible = !hero;
    this.btn_replace.visible = this.box_status.visible = hero !== undefined;
    this.img_red.visible = FetterData.checkMyAidShowRed();
    if (!hero) {
      this.lbl_name.text = '设置外援英雄';
      this.icon.setEmpty();
      this.icon.showAdd();
      return;
    }
    // The list of lent heroes is older than their last level-up or swap.
    const { cardId, level } = HeroData.getHeroById(hero.heroId) ?? { ...hero, level: hero.lv };
    this.lbl_name.text = getNameByCardId(cardId);
    this.icon.setHeroCardId(cardId, level);
    this.icon.showHeroTips(false);
    const about = [hero.heroId, ...hero.nicks].join();
    if (about === this.statusOf) return;
    this.statusOf = about;
    this.lbl_status.text = hero.nicks.length
      ? L.getLanFM(anyLine(Setting.LentBusyLines), TextUtils.fromPlayer(anyOf(hero.nicks)))
      : L.getLan(anyLine(Setting.LentIdleLines));
  }
}
