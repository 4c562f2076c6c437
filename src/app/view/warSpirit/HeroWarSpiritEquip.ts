import type { HeroInfo } from '#app/data/HeroData';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { GameRulesConfig, GameRuleType } from '#core/config/GameRulesConfig';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import type { Image } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { WAR_SPIRIT_PARTS, WarSpiritFrom } from '#enums/warSpirits';
import type { Nodes } from '#generated/nodes';
import type { WarSpiritItem } from './WarSpiritItem';

export interface HeroWarSpiritEquip extends Nodes<'warSpirit/HeroWarSpiritEquip'> {}

/** The war spirit tab of the hero's page: four slots around the picture of their suits. */
export class HeroWarSpiritEquip extends AComponent {
  private heroInfo: HeroInfo | null = null;

  protected override onCreate(): void {
    for (const part of WAR_SPIRIT_PARTS) {
      this.slotOf(part).part = part;
      this.slotOf(part).on('click', this, () => this.onSlot(part));
    }
    const links = [
      [this.btn_pray, EFuncType.WarSPiritPray, EEvent.WarSpiritPray],
      [this.btn_album, EFuncType.WarSpiritTuJian, EEvent.Bag_WarSpiritTujian],
      [this.btn_shop, EFuncType.WarSpiritShop, EEvent.WarSpiritShop],
    ] as const;
    for (const [button, func, event] of links) {
      button.visible = FuncUtils.FuncBtnShow(func);
      button.on('click', this, () => FuncUtils.FuncOpen(func, true) && R.notifyView(event));
    }
    this.btn_attr.on('click', this, () => R.notifyView(EEvent.WarSpiritAttrPreview, { heroInfo: this.heroInfo! }));

    const { desBar, desCon } = C.FunctionOpenCfg[EFuncType.WarSpirit] ?? {};
    this.btn_help.visible = Boolean(desBar && desCon);
    if (desBar && desCon) GameRulesConfig.addRulesConfig(GameRuleType.WarSpirit, desBar, desCon);
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.WarSpirit));
    this.onRefresh();
  }

  setData(hero: HeroInfo): void {
    this.heroInfo = hero;
    this.onRefresh();
  }

  override onRefresh(): void {
    if (this.heroInfo && this.$isCreated) this.updateView(this.heroInfo);
  }

  updateTopBar(): void {
    R.notifyView(EEvent.HeroTopBar, { funType: EFuncType.WarSpirit });
  }

  override getObservers(): NotificationName[] {
    return [HeroNav.onUpdateHero1, EEvent.WarSpirit_1362005, EEvent.WarSpirit_1362006];
  }
  override handleMessage(): void {
    if (this.visible) this.onRefresh();
    R.notifyView(EEvent.RedCheck, { key: EFuncType.WarSpirit });
  }

  private slotOf(part: number): WarSpiritItem {
    return this.box_slots.children[part - 1] as WarSpiritItem;
  }

  private updateView(hero: HeroInfo): void {
    for (const part of WAR_SPIRIT_PARTS) {
      const worn = hero.warSpirits.find(({ tid }) => HeroWarSpiritData.getPart(tid) === part);
      const slot = this.slotOf(part);
      slot.updateCell({ equipId: worn?.tid ?? 0, propCode: worn?.id ?? 0 });
      slot.img_red.visible = HeroWarSpiritData.checkPartRed(hero, part);
      const quarter = this.box_suit.children[part - 1] as Image;
      quarter.visible = worn !== undefined;
      if (worn) quarter.src = HeroWarSpiritData.getSuitPic(worn.tid);
    }
  }

  private onSlot(part: number): void {
    const { heroInfo } = this;
    if (!heroInfo || !FuncUtils.FuncOpen(EFuncType.WarSpirit, true)) return;
    const { equipId: tid, propCode } = this.slotOf(part).itemData!;
    if (tid) R.notifyView(EEvent.WarSpiritTips, { heroInfo, propCode, tid, from: WarSpiritFrom.Worn });
    else
      R.notifyView(EEvent.HeroWarSpiritUseSelect, {
        heroInfo,
        part,
        type: 0,
        quality: HeroWarSpiritData.getMaxQuality(part),
      });
  }
}
