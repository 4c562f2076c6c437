import { FuncUtils } from '#app/utils/FuncUtils';
import { MingManager } from '#app/view/ming/MingManager';
import { AView } from '#core/base/AView';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import type { Nodes } from '#generated/nodes';
import { EquipManagerMain } from './EquipManagerMain';

export interface EquipOneKeyManager extends Nodes<'equip/EquipOneKeyManager'> {}

const TABS = [
  { text: '装备管理', funcType: EFuncType.BagEquip, create: (): Node => new EquipManagerMain() },
  { text: '铭文管理', funcType: EFuncType.HeroMingOneKeyManager, create: (): Node => new MingManager() },
];
type Tab = (typeof TABS)[number];

/** Dresses and undresses many heroes in one window. */
export class EquipOneKeyManager extends AView<{ funcType?: number } | undefined> {
  override $viewName = 'EquipOneKeyManager';
  private readonly pages = new Map<Tab, Node>();

  protected override onCreate(): void {
    const tabs = TABS.filter(({ funcType }) => FuncUtils.FuncBtnShow(funcType));
    if (!tabs.length) return;
    const wanted = Math.max(
      0,
      tabs.findIndex(({ funcType }) => funcType === this.viewInfo?.data?.funcType),
    );
    this.list_tab.array = tabs;
    this.list_tab.selectQuietly(wanted);
    this.list_tab.selectHandler = index => this.showPage(tabs[index]);
    this.showPage(tabs[wanted]);
  }

  private showPage(chosen: Tab): void {
    if (!this.pages.has(chosen)) this.pages.set(chosen, this.box_page.addChild(chosen.create()));
    for (const [tab, page] of this.pages) page.visible = tab === chosen;
  }
}
