import { PageHost } from '#app/components/base/PageHost';
import { TabInfo } from '#app/components/base/TabInfo';
import { FuncUtils } from '#app/utils/FuncUtils';
import { MingManager } from '#app/view/ming/MingManager';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import type { Nodes } from '#generated/nodes';
import { EquipManagerMain } from './EquipManagerMain';

export interface EquipOneKeyManager extends Nodes<'equip/EquipOneKeyManager'> {}

/** Dresses and undresses many heroes in one window. */
export class EquipOneKeyManager extends PageHost<{ funcType?: number } | undefined> {
  override $viewName = 'EquipOneKeyManager';

  protected override get pageBox(): Node {
    return this.box_page;
  }
  protected override get selectedIndex(): number {
    return this.list_tab.selectedIndex;
  }
  protected override tabAt(index: number): TabInfo | undefined {
    return this.list_tab.getItem(index);
  }

  protected override onCreate(): void {
    const tabs = [
      TabInfo.create(EquipManagerMain, '装备管理', EFuncType.BagEquip),
      TabInfo.create(MingManager, '铭文管理', EFuncType.HeroMingOneKeyManager),
    ].filter(({ funcType }) => FuncUtils.FuncBtnShow(funcType!));
    if (!tabs.length) return;
    const wanted = tabs.findIndex(({ funcType }) => funcType === this.viewInfo?.data?.funcType);
    this.list_tab.array = tabs;
    this.list_tab.selectHandler = index => this.openPage(tabs[index]);
    this.list_tab.selectedIndex = Math.max(0, wanted);
  }
}
