import { getNameByCardId } from '#app/data/hero/cards';
import { NeedType } from '#app/data/hero/materials';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { L } from '#core/config/L';
import type { Need } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface HeroMaterialComp extends Nodes<'heroCompose/HeroMaterial'> {}

const TEXT_ANY_HERO = 1070008;
const ICON_SIZE = 121;
const SMALL_SCALE = 0.9;
const COMPLETE = '#5dd035';
const INCOMPLETE = '#ffffff';

/** A slot for material heroes: what it asks for, and how many are chosen. */
export class HeroMaterialComp extends AComponent {
  private need: Need | null = null;
  private chosen = 0;

  /** `heroId` is the kind of hero that is raised or made. */
  setInfo(need: Need, heroId: number): void {
    this.need = need;
    const { icon, lbl_name } = this;
    const { type, value } = need;
    if (type === NeedType.SameHero || type === NeedType.Card) {
      const cardId = type === NeedType.Card ? value : (ConfigUtils.getHeroByHIdStar(heroId, value)?.cardId ?? 0);
      icon.setHeroCardId(cardId);
      lbl_name.text = getNameByCardId(cardId);
    } else {
      icon.setData({ star: value, team: type === NeedType.Camp ? C.HeroBaseCfg[heroId]?.team : 0 });
      lbl_name.text = L.getLanFM(TEXT_ANY_HERO, value);
    }
  }

  setNum(chosen: number): void {
    this.chosen = chosen;
    const { icon, lbl_num } = this;
    lbl_num.text = `${chosen}/${this.need?.num ?? 0}`;
    lbl_num.color = this.checkReady() ? COMPLETE : INCOMPLETE;
    icon.setGrayIconOnly(!this.checkReady());
  }

  checkReady(): boolean {
    return this.chosen === this.need?.num;
  }

  showRed(shown: boolean): void {
    this.img_red.visible = shown;
  }

  onSmallSize(): void {
    this.setIconScale(SMALL_SCALE);
  }

  /** Scales the icon only. The count and the red point keep to its corner. */
  setIconScale(scale: number): void {
    const { icon, lbl_num, img_red } = this;
    const inset = Math.floor((this.width - ICON_SIZE * scale) / 2);
    const drop = ICON_SIZE * (1 - scale);
    icon.setScale(scale);
    Object.assign(lbl_num, { right: 10 + inset, top: 7 + drop });
    Object.assign(img_red, { right: inset - 6, top: drop - 14 });
  }
}
