import type { HeroInfo } from '#app/data/HeroData';
import { HeroModel } from '#app/model/HeroModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { L } from '#core/config/L';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import type { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import type { OfferedGoods } from './goodsOffer';
import { TipsCard } from './TipsCard';

const TEXT_TAKE_OFF = 2021002;
const TEXT_REPLACE = 2021003;
const TEXT_ODDS = 2021005;
const TEXT_WEAR = 2021006;

/** Data of the place that opened it: a shop or exchange entry, the odds, or the points that a star-up still needs. */
export interface GearTipsParam extends OfferedGoods {
  showWt?: string | number;
  needExp?: number;
}

export interface GearTips<Data> extends TipsCard<Data>, Nodes<'tips/EquipTips'> {}

/** What the tips of equipment and of artifacts have in common: wearing, odds and the buy button. */
export abstract class GearTips<Data> extends TipsCard<Data> {
  protected override onCreate(): void {
    super.onCreate();
    this.closeWhenDone(ProtoDef.onHeroWear, ProtoDef.onHeroTakeOff);
  }

  protected offerWear(hero: HeroInfo, kind: RoleAttrEnum, id: number, isSlotTaken: boolean): void {
    const onWear = () => HeroModel.HeroWear(hero.id, kind, id);
    this.offer(this.btn_3, L.getLan(isSlotTaken ? TEXT_REPLACE : TEXT_WEAR), onWear);
  }

  protected offerTakeOff(hero: HeroInfo, kind: RoleAttrEnum, id: number, openPicker: () => void): void {
    const onTakeOff = () => HeroModel.HeroTakeOff(hero.id, kind, id);
    this.offer(this.btn_1, L.getLan(TEXT_TAKE_OFF), onTakeOff);
    this.offer(this.btn_2, L.getLan(TEXT_REPLACE), () => this.leave(openPicker));
  }

  /** `source` is the name of the click source: the two enums share their names, but not their numbers. */
  protected showOffer(source: string, param: GearTipsParam = {}): void {
    const isDraw = source === 'Fountain' || source === 'Lottery';
    this.lbl_rate.visible = isDraw && param.showWt !== undefined && FuncUtils.FuncOpen(EFuncType.Probability);
    this.lbl_rate.text = L.getLan(TEXT_ODDS) + (param.showWt ?? '');
    this.offerGoods(source, param);
  }
}
