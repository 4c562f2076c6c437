import type { HeroInfo } from '#app/data/HeroData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AComponent } from '#core/component/AComponent';
import { GameRuleType } from '#core/config/GameRulesConfig';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import type { Nodes } from '#generated/nodes';
import { showMingSlots } from './MingIcon';

export interface HeroMingView extends Nodes<'ming/HeroMing'> {}

/** The inscription tab of the hero's page. */
export class HeroMingView extends AComponent {
  private heroInfo: HeroInfo | null = null;

  protected override onCreate(): void {
    const funcType = EFuncType.HeroMingOneKeyManager;
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.HERO_MING));
    this.btn_manager.visible = FuncUtils.FuncBtnShow(funcType);
    this.btn_manager.on('click', this, () => R.notifyView(EEvent.Equip_EquipOneKeyManager, { funcType }));
  }

  setData(hero: HeroInfo): void {
    this.heroInfo = hero;
    this.onRefresh();
  }
  override onRefresh(): void {
    if (this.heroInfo) showMingSlots(this.box_slots, this.heroInfo);
  }
  updateTopBar(): void {
    R.notifyView(EEvent.HeroTopBar, { funType: EFuncType.HeroMing });
  }

  override getObservers(): NotificationName[] {
    return [HeroNav.onUpdateHero1, EEvent.Ming_1320001, EEvent.Ming_1320002, EEvent.Ming_1320003, EEvent.Ming_1320004];
  }
  override handleMessage(name: string): void {
    if (!this.visible) return;
    this.onRefresh();
    if (name === EEvent.Ming_1320001 || name === EEvent.Ming_1320003) R.notifyView(HeroNav.showPowerUp);
    R.notifyView(EEvent.RedCheck, { key: EFuncType.HeroMing });
  }
}
