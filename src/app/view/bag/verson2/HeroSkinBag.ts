import type { FilterChoice } from '#app/components/extend/TypeSelectList2';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import type { GuiseData } from '#formats/messages/skins';
import { SkinInfoMode } from '../../hero/skin/lookAtSkin';
import { BagBaseView2 } from './BagBaseView2';
import { HeroBagItem } from './HeroBagItem';
import { HeroSkinItem } from './HeroSkinItem';

const kindOf = ({ guiseId }: GuiseData) => C.HeroSkinCfg[guiseId]!;

const byShelf = (a: GuiseData, b: GuiseData): number =>
  Number(!a.heroId) - Number(!b.heroId) || kindOf(a).quality - kindOf(b).quality || kindOf(a).order - kindOf(b).order;

/** The player's skins, the worn ones first. */
export class HeroSkinBag extends BagBaseView2 {
  override readonly funType = EFuncType.HeroSkin;
  override m_pSortType = TypeSort.Team;
  protected override readonly cellWidth = HeroBagItem.SizeWidth;
  protected override readonly changes = [
    HeroNav.hero_1313001,
    HeroNav.hero_1313002,
    HeroNav.hero_1313003,
    HeroNav.hero_1313005,
  ];

  protected override onCreate(): void {
    this.m_pList.cell = HeroSkinItem;
    super.onCreate();
  }

  override onSortTypeChange(choice: FilterChoice): void {
    R.notifyView(EEvent.Bag_Type_Des, choice);
    super.onSortTypeChange(choice);
  }

  override updateList(): void {
    const isListed = (skin: GuiseData) =>
      kindOf(skin).isShow && (!this.m_pType || HeroSkinData.getSkinTeamBySkinId(skin.guiseId) === this.m_pType);
    this.fill(Object.values(HeroSkinData.skinData).filter(isListed).sort(byShelf));
    R.notifyView(EEvent.Bag_CheckTeamRed, {});
  }

  override onItemSelect(index: number): void {
    R.notifyView(EEvent.HeroSkinInfoView, { data: this.m_pList.getItem<GuiseData>(index)!, type: SkinInfoMode.Owned });
  }
}
