import type { HeroInfo } from '#app/data/HeroData';
import { getHeroTeamByCardId } from '#app/data/hero/cards';
import { ItemData } from '#app/data/ItemData';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { AttrList } from './AttrList';
import { GearTips, type GearTipsParam } from './GearTips';

export interface ShenqiTips extends Nodes<'tips/ChurTips'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Equip_ShenqiAddExp]: { churId: Cfg<'ChuringaCfg'>['churId']; num: number };
  }
}

const TEXT_UPGRADE = 2021004;
const TEXT_SPECIAL = 2021020;
const TEXT_ADD = 3000301;
const TEXT_ARTIFACT = 4000004;

/** The colour of what an artifact always gives. */
const BASE = '#5dd035';

interface ShenqiTipsData {
  /** `num` is what is left to add to a star-up. */
  itemData: { churId: number; code?: number; heroInfo?: HeroInfo; num?: number };
  clkSource?: SClkSource;
  param?: GearTipsParam;
}

/** The details of an artifact, with the actions of the place that opened them. */
export class ShenqiTips extends GearTips<ShenqiTipsData> {
  override $viewName = 'ShenqiTips';

  protected override onCreate(): void {
    super.onCreate();
    const { itemData, clkSource = SClkSource.Common, param } = this.data;
    const row = C.ChuringaCfg[itemData.churId];
    this.showItem(RoleAttrEnum.Shenqi, itemData.churId, row?.churName, row?.quality);
    this.lbl_num.text = L.getLan(TEXT_ARTIFACT);
    if (row) {
      this.showAttributes(row, itemData.heroInfo);
      this.showOffer(SClkSource[clkSource], param);
      if (clkSource === SClkSource.Hero || clkSource === SClkSource.ShenqiSelect) this.offerHero(row);
      if (clkSource === SClkSource.ShenqiUpgrade) this.offerAsMaterial(row, itemData.num ?? 0, param?.needExp ?? 0);
      else if (this.addPaths(row.getPath) && clkSource === SClkSource.Bag) this.unfold(this.m_pPathComp);
    }
    this.fitButtons();
  }

  private showAttributes({ churAttr, spechurType, spechurAttr }: Cfg<'ChuringaCfg'>, hero?: HeroInfo): void {
    if (churAttr.length)
      this.m_pExtraBox.addChild(new AttrList({ attrs: churAttr, activeNum: churAttr.length, lit: BASE }));
    if (!spechurType || !spechurAttr.length) return;
    const isActive = hero !== undefined && getHeroTeamByCardId(hero.cardId) === spechurType;
    const title = L.getLanFM(TEXT_SPECIAL, ItemData.getTeamName(spechurType));
    this.m_pExtraBox.addChild(
      new AttrList({ title, attrs: spechurAttr, activeNum: isActive ? spechurAttr.length : 0 }),
    );
  }

  private offerHero({ churId }: Cfg<'ChuringaCfg'>): void {
    const { itemData, clkSource } = this.data;
    const { heroInfo } = itemData;
    if (!heroInfo) sayError('heroInfo == null');
    else if (clkSource === SClkSource.Hero) {
      const openEqSelect = () => R.notifyView(EEvent.Equip_ShenqiSelect, { heroInfo, churId });
      const openUpgradeView = () => R.notifyView(EEvent.Equip_ShenqiUpgrade, { heroInfo });
      this.offerTakeOff(heroInfo, RoleAttrEnum.Shenqi, churId, openEqSelect);
      if (!ItemData.checkShenqiMaxLv(churId))
        this.offer(this.btn_upgrade, L.getLan(TEXT_UPGRADE), () => this.leave(openUpgradeView));
    } else this.offerWear(heroInfo, RoleAttrEnum.Shenqi, churId, heroInfo.churingaId !== 0);
  }

  private offerAsMaterial({ churId, point }: Cfg<'ChuringaCfg'>, left: number, needExp: number): void {
    this.itemIcon.setItem(RoleAttrEnum.Shenqi, churId, left);
    this.lbl_rate.visible = true;
    this.lbl_rate.text = `强化点数：${point}`;
    if (!left || !needExp) {
      this.lbl_full.visible = true;
      this.lbl_full.text = left ? '强化点数已满' : '材料已全部填充';
      return;
    }
    this.com_count.visible = true;
    this.com_count.init(1, Math.min(left, Math.ceil(needExp / point)));
    const onAdd = () => R.notifyView(EEvent.Equip_ShenqiAddExp, { churId, num: this.com_count.value });
    this.offer(this.btn_2, L.getLan(TEXT_ADD), () => this.leave(onAdd));
  }
}
