import { FetterData } from '#app/data/FetterData';
import { C } from '#core/config/C';
import { HeroMainTabItem } from '../hero/HeroMainTabItem';

/** The tab of one bond. */
export class HeroFetterTabItem extends HeroMainTabItem {
  protected override dataChanged(): void {
    super.dataChanged();
    const type = this.itemData?.type ?? 0;
    const kinds = C.HeroFetterTypeCfg[type]?.fetterHero ?? [];
    this.img_red.setVisible(kinds.some(kind => FetterData.checkHelpHeroShowRed(kind, type)));
  }
}
