import type { HeroInfo } from '#app/data/HeroData';
import { getHeroEquipIdByPart2 } from '#app/data/hero/worn';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { type Node, timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { EQUIP_PARTS } from '#enums/gear';
import type { Nodes } from '#generated/nodes';
import { flash } from './comp/effects';
import { bindOneKeyButtons, partSlots, showOwnGear } from './slots/ownGear';

export interface HeroEquipView extends Nodes<'hero/HeroEquip'> {}

const FLASH_STEP_MS = 100;

/** The equipment tab of the hero's page. */
export class HeroEquipView extends AComponent {
  private heroInfo: HeroInfo | null = null;
  /** The ids in the four parts and the artifact slot: now, and before the latest hero update. */
  private shownIds: number[] = [];
  private formerIds: number[] = [];

  protected override onCreate(): void {
    bindOneKeyButtons(this, () => this.heroInfo!);
    this.btn_manager.visible = FuncUtils.FuncBtnShow(EFuncType.EquipManager);
    this.btn_manager.on('click', this, () =>
      R.notifyView(EEvent.Equip_EquipOneKeyManager, { funcType: EFuncType.BagEquip }),
    );
    this.showEquip();
  }

  setData(hero: HeroInfo): void {
    this.heroInfo = hero;
    this.showEquip();
  }
  override onRefresh(): void {
    this.showEquip();
  }
  updateTopBar(): void {
    R.notifyView(EEvent.HeroTopBar, { funType: EFuncType.HeroEquip });
  }

  private showEquip(): void {
    const hero = this.heroInfo;
    if (!hero || !this.isCreated || !this.isAwaked) return;
    showOwnGear(this, hero);
    this.shownIds = [...EQUIP_PARTS.map(part => getHeroEquipIdByPart2(hero, part)), hero.churingaId];
  }

  protected override reactions(): Reactions {
    return {
      [HeroNav.onUpdateHero1]: () => this.visible && this.heroInfo && this.onHeroUpdate(),
      [HeroNav.onHeroWearSucc]: ({ heroid }) => this.visible && heroid === this.heroInfo?.id && this.onWorn(),
    };
  }

  /** Also for another hero: what that one took or gave back changes the red marks here. */
  private onHeroUpdate(): void {
    this.formerIds = this.shownIds;
    this.showEquip();
  }

  private onWorn(): void {
    R.notifyView(HeroNav.showPowerUp);
    const changed = [...partSlots(this), this.shenqi].filter((_, i) => this.shownIds[i] !== this.formerIds[i]);
    for (const [i, slot] of changed.entries()) timers.once(FLASH_STEP_MS * i, slot, () => flash(slot));
  }

  // --- The guide ---------------------------------------------------------------------------

  get equip1Node(): Node {
    return this.equip1;
  }
  get shenqiNode(): Node {
    return this.shenqi;
  }
  get crystalNode(): Node {
    return this.crystal;
  }
  get wearNode(): Node {
    return this.btn_wear;
  }
}
