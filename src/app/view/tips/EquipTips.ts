import type { HeroInfo } from '#app/data/HeroData';
import { getHeroEquipIdByPart2 } from '#app/data/hero/worn';
import { ItemData } from '#app/data/ItemData';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import { equipBlocks } from './equipBlocks';
import { GearTips, type GearTipsParam } from './GearTips';

const TEXT_COMPOSE = 2021007;
const TEXT_SELL = 2021008;

export interface EquipTipsData {
  itemData: { equipId: number; code?: number; heroInfo?: HeroInfo; part?: number };
  clkSource?: EClkSource;
  param?: GearTipsParam;
}

const WITH_OPEN_PATHS = [EClkSource.Bag, EClkSource.Common, EClkSource.Fountain, EClkSource.Lottery];

/** The details of a piece of equipment, with the actions of the place that opened them. */
export class EquipTips extends GearTips<EquipTipsData> {
  override $viewName = 'EquipTips';

  protected override onCreate(): void {
    super.onCreate();
    const { itemData, clkSource = EClkSource.Common, param } = this.data;
    const { equipId, heroInfo } = itemData;
    const row = C.EquipCfg[equipId];
    this.showItem(RoleAttrEnum.Equip, equipId, row?.equipName, row?.quality);
    if (row) {
      this.lbl_num.text = ItemData.getPartName(row.equipPart);
      for (const block of equipBlocks(row, heroInfo)) this.m_pExtraBox.addChild(block);
      if (clkSource === EClkSource.Bag) this.offerBag(row);
      else if (clkSource === EClkSource.Hero || clkSource === EClkSource.HeroEquipSelect) this.offerHero(row);
      this.showOffer(EClkSource[clkSource], param);
      if (this.addPaths(row.getPath) && WITH_OPEN_PATHS.includes(clkSource)) this.unfold(this.m_pPathComp);
    }
    this.fitButtons();
  }

  private offerBag({ equipId, sale }: Cfg<'EquipCfg'>): void {
    const sells = sale.length > 0;
    const composes = C.EquipSmeltCfg[equipId] !== undefined;
    const onSell = () => R.notifyView(EEvent.ItemSellTips, { attr: RoleAttrEnum.Equip, id: equipId });
    const onCompose = () => R.notifyView(EEvent.Equip_ComposeMain, { equipId });
    if (sells) this.offer(composes ? this.btn_1 : this.btn_3, L.getLan(TEXT_SELL), () => this.leave(onSell));
    if (composes) this.offer(sells ? this.btn_2 : this.btn_3, L.getLan(TEXT_COMPOSE), () => this.leave(onCompose));
  }

  private offerHero({ equipId, equipPart: part }: Cfg<'EquipCfg'>): void {
    const { itemData, clkSource } = this.data;
    const { heroInfo } = itemData;
    if (!heroInfo) sayError('heroInfo == null');
    else if (clkSource === EClkSource.Hero) {
      const openEqSelect = () => R.notifyView(EEvent.HeroEquipSelect, { heroInfo, equipId, part });
      this.offerTakeOff(heroInfo, RoleAttrEnum.Equip, equipId, openEqSelect);
    } else this.offerWear(heroInfo, RoleAttrEnum.Equip, equipId, getHeroEquipIdByPart2(heroInfo, part) !== 0);
  }

  /** The guide points at this. */
  get btn3Node(): Node {
    return this.btn_3;
  }
}
