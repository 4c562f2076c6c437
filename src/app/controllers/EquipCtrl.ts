import { TabInfo } from '#app/components/base/TabInfo';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { CrystalChangeView } from '#app/view/crystal/CrystalChangeView';
import type { CrystalUpgradeView } from '#app/view/crystal/CrystalUpgradeView';
import type { EquipComposeOneKey } from '#app/view/equip/compose/EquipComposeOneKey';
import type { CastResult } from '#app/view/equip/spirit/SpiritOpenSucc';
import type { SpiritPreview } from '#app/view/equip/spirit/SpiritPreview';
import type { SpiritSelectMaterial } from '#app/view/equip/spirit/SpiritSelectMaterial';
import type { MingComposeSelView } from '#app/view/ming/compose/MingComposeSelView';
import type { MingInfo } from '#app/view/ming/MingInfo';
import type { MingResolve } from '#app/view/ming/MingResolve';
import type { MingSelect } from '#app/view/ming/MingSelect';
import type { MingUpgrade } from '#app/view/ming/MingUpgrade';
import type { ShenqiSelectView } from '#app/view/shenqi/ShenqiSelectView';
import type { ShenqiUpgradeView } from '#app/view/shenqi/ShenqiUpgradeView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, TabType } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.MingComposeSelView]: ViewData<MingComposeSelView>;
    [EEvent.Equip_ComposeMain]: ComposeWindowData | undefined;
    [EEvent.Equip_EquipComposeOneKey]: ViewData<EquipComposeOneKey>;
    [EEvent.Equip_EquipOneKeyManager]: { funcType?: number } | undefined;
    [EEvent.Equip_CrystalUpgrade]: ViewData<CrystalUpgradeView>;
    [EEvent.Equip_CrystalChange]: ViewData<CrystalChangeView>;
    [EEvent.Equip_ShenqiSelect]: ViewData<ShenqiSelectView>;
    [EEvent.Equip_ShenqiUpgrade]: ViewData<ShenqiUpgradeView>;
    [EEvent.Equip_MingSelect]: ViewData<MingSelect>;
    [EEvent.Equip_MingInfo]: ViewData<MingInfo>;
    [EEvent.Equip_MingUpgrade]: ViewData<MingUpgrade>;
    [EEvent.Equip_MingResolve]: ViewData<MingResolve>;
    [EEvent.SpiritPreview]: ViewData<SpiritPreview>;
    [EEvent.SpiritSelectMaterial]: ViewData<SpiritSelectMaterial>;
    [EEvent.SpiritOpenSucc]: CastResult;
    [EEvent.SpiritUpgradeSucc]: CastResult;
  }
}

interface ComposeWindowData {
  /** The recipe to select. */
  equipId?: number;
  /** The function of the first tab to show. */
  funType?: EFuncType;
  index?: number;
}

/** The tabs of the smithy's window. */
const composeTabs = (): TabInfo[] => [
  Object.assign(new TabInfo(SkinEnum.EquipCompose, '', EFuncType.EquipCompose), { hideRedDot: true }),
  new TabInfo(SkinEnum.MingCompose, '', EFuncType.MingCompose, '', EFuncType.MingCompose),
  new TabInfo(SkinEnum.WarSpiritCompose, '', EFuncType.WarSpiritCompose),
];

/** Opens the screens of equipment, crystals, casting, artifacts and inscriptions. */
export class EquipCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.Equip_ComposeMain]: data => this.openComposeView(EEvent.Equip_ComposeMain, data),
    [EEvent.MingComposeView]: () => this.openComposeView(EEvent.MingComposeView, { funType: EFuncType.MingCompose }),
    [EEvent.WarSpiritCompose]: () =>
      this.openComposeView(EEvent.WarSpiritCompose, { funType: EFuncType.WarSpiritCompose }),
    [EEvent.Equip_EquipComposeOneKey]: this.opens(SkinEnum.EquipComposeOneKey, PopEnum.Tips),
    [EEvent.Equip_EquipComposeRecord]: this.opens(SkinEnum.EquipComposeRecord, PopEnum.Tips),
    [EEvent.Equip_EquipOneKeyManager]: this.opens(SkinEnum.EquipOneKeyManager, PopEnum.Tips),
    [EEvent.Equip_EquipManagerMain]: this.opens(SkinEnum.EquipManagerMain, PopEnum.Tips),
    [EEvent.Equip_CrystalUpgrade]: this.opens(SkinEnum.CrystalUpgrade, PopEnum.Tips),
    [EEvent.Equip_CrystalChange]: this.opens(SkinEnum.CrystalChange, PopEnum.Tips),
    [EEvent.Equip_ShenqiSelect]: this.opens(SkinEnum.ShenqiSelect, PopEnum.Comm),
    [EEvent.Equip_ShenqiUpgrade]: this.opens(SkinEnum.ShenqiUpgrade, PopEnum.Tips),
    [EEvent.Equip_MingSelect]: this.opens(SkinEnum.MingSelect, PopEnum.Tips),
    [EEvent.Equip_MingInfo]: this.opens(SkinEnum.MingInfo, PopEnum.Tips),
    [EEvent.Equip_MingUpgrade]: this.opens(SkinEnum.MingUpgrade, PopEnum.Tips),
    [EEvent.Equip_MingResolve]: this.opens(SkinEnum.MingResolve, PopEnum.Tips),
    [EEvent.Equip_MingWear]: this.opens(SkinEnum.MingWear, PopEnum.Tips),
    [EEvent.MingComposeSelView]: this.opens(SkinEnum.MingComposeSelView, PopEnum.Tips),
    [EEvent.SpiritMain]: this.opens(SkinEnum.SpiritMain, PopEnum.Tips),
    [EEvent.SpiritPreview]: this.opens(SkinEnum.SpiritPreview, PopEnum.Tips),
    [EEvent.SpiritSelectMaterial]: this.opens(SkinEnum.SpiritSelectMaterial, PopEnum.Tips),
    [EEvent.SpiritOpenSucc]: this.opens(SkinEnum.SpiritOpenSucc, PopEnum.Tips),
    [EEvent.SpiritUpgradeSucc]: this.opens(SkinEnum.SpiritUpgradeSucc, PopEnum.Tips),
  };

  private openComposeView(name: string, data: ComposeWindowData = {}): void {
    const { funType = EFuncType.EquipCompose } = data;
    const tabs = composeTabs().filter(({ funcType }) => FuncUtils.FuncBtnShow(funcType!));
    const index = Math.max(
      0,
      tabs.findIndex(({ funcType }) => funcType === funType),
    );
    // The window would open without a page while no tab is unlocked.
    if (tabs.some(({ funcType }) => FuncUtils.FuncOpen(funcType!)))
      ViewMgr.popView(this.getTabView(name, tabs, data, index, TabType.top));
    else if (tabs.length) FuncUtils.FuncOpen(tabs[index].funcType!, true);
    if (FuncUtils.FuncBtnShow(EFuncType.HeroFetter)) R.notifyView(EEvent.RedCheck, { key: EFuncType.HeroFetter });
  }
}
