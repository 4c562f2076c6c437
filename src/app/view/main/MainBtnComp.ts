import type { RedPoint } from '#app/components/redPoint/RedPoint';
import { GuildData } from '#app/data/GuildData';
import { ItemData } from '#app/data/ItemData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { HeroTujianBag } from '#app/view/bag/HeroTujianBag';
import { HeroBag2 } from '#app/view/bag/verson2/HeroBag2';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { easing, Skeleton, tweens } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuildRedPointType } from '#enums/guild';
import { MainBtnType } from '#enums/MainEnums';
import type { Nodes } from '#generated/nodes';

export interface MainBtnComp extends Nodes<'prefabs/menu/MainBtnComp'> {}

/** Whose name and red point a button shows. */
const FUNCTIONS: Record<MainBtnType, EFuncType> = {
  [MainBtnType.City]: EFuncType.MainCity,
  [MainBtnType.Hero]: EFuncType.Hero,
  [MainBtnType.Battle]: EFuncType.ThresHold,
  [MainBtnType.Bag]: EFuncType.Bag,
  [MainBtnType.Faction]: EFuncType.Guild,
};
/** Buttons with their own red point rule; the others use the function tree. */
const OWN_FLAGS: Partial<Record<MainBtnType, () => unknown>> = {
  [MainBtnType.Hero]: () => HeroBag2.checkHeroShowRed() || HeroTujianBag.checkRed(),
  [MainBtnType.Bag]: ItemData.checkShowRed,
  [MainBtnType.Faction]: () => GuildData.getRedPointByType(GuildRedPointType.GUILD_MAIN_ICON),
};
/** The chosen button shows its picture larger. */
const CHOSEN = 1.12;

/** A button of the bottom bar: it leads to a page. */
export class MainBtnComp extends AComponent {
  private btnType = MainBtnType.City;
  private m_pAni: Skeleton | null = null;

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  setInfo(icon: string, type: MainBtnType): void {
    this.setType(type);
    this.icon.src = PathMgr.getRes(icon);
  }

  /** The battle button is animated. */
  setASkeleton(name: string, type: MainBtnType): void {
    this.setType(type);
    this.m_pAni = new Skeleton(PathMgr.getDragonbone(name, false)).play(0, true);
    this.m_pAni.moveTo(this.width / 2, this.height / 2);
    this.m_pAni.setScale(0.8);
    this.addChildAt(this.m_pAni, this.childIndex(this.icon));
  }

  private setType(type: MainBtnType): void {
    this.btnType = type;
    if (OWN_FLAGS[type]) this.img_red.setKeyEmpty();
    else this.img_red.setKey(FUNCTIONS[type]);
    this.lbl_name.text = L.getLan(C.FunctionOpenCfg[FUNCTIONS[type]]?.name ?? 0);
  }

  setSelected(selected: boolean, number: number): void {
    this.img_bg.src = PathMgr.getRes(`a__mainMenu/mainBtnBg${number}${selected ? '.1' : ''}.png`);
    this.icon.bottom = 5;
    if (this.m_pAni) this.m_pAni.y = this.height / 2 + 10;
    const zoom = selected ? CHOSEN : 1;
    for (const picture of [this.icon, this.m_pAni, this.lbl_name]) {
      if (picture && picture.zoom !== zoom) tweens.to(picture, { zoom }, 200, { ease: easing.back.out });
    }
  }

  // --- Red point ---------------------------------------------------------------------------

  get img_red(): RedPoint {
    return this.redPoint;
  }

  updateRedPoint(): void {
    const key = FUNCTIONS[this.btnType];
    const own = OWN_FLAGS[this.btnType];
    if (own) this.img_red.setVisible(Boolean(own()));
    else R.notifyView(EEvent.RedCheck, { key, isAll: true });
  }

  private onTap(): void {
    const { btnType } = this;
    if (btnType !== MainBtnType.Faction) R.notifyView(EEvent.MeunSelect, { btnType });
    else if (!FuncUtils.FuncOpen(EFuncType.Guild, true)) return;
    else if (GuildData.hasGuild()) R.notifyView(EEvent.MeunSelect, { btnType });
    else R.notifyView(EEvent.GuildCreatePanelOpen);
  }
}
