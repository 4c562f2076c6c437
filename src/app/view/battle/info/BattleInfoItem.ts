import { getNameByCardId } from '#app/data/hero/cards';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import type { Image, Label } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { type InfoRow, kindOf, type Share, type Side, shareOf } from './figures';

export interface BattleInfoItem extends Nodes<'a__battle/BattleInfoItem'> {}

/** The bar's width at 100 %. */
const FULL = 176;

/** Shows one fighter's figure: the number, its share, a bar, and a mark for the best. */
export function showShare({ value, share, isBest }: Share, text: Label, bar: Image, mark: Image): void {
  text.text = `${AUtils.numberFormat(value)} (${(share * 100).toFixed(1)}%)`;
  bar.width = FULL * share;
  bar.visible = share > 0;
  mark.visible = isBest;
}

/** One row of the statistics: two fighters. A tap opens a fighter's details. */
export class BattleInfoItem extends ItemBox<InfoRow> {
  protected override onCreate(): void {
    super.onCreate();
    for (const side of ['my', 'be'] as const) this[`box_${side}`].on('click', this, () => this.showHero(side));
  }

  protected override dataChanged(): void {
    this.showSide('my');
    this.showSide('be');
  }

  private showSide(side: Side): void {
    const row = this.item;
    const unit = row[`${side}Unit`];
    this[`box_${side}`].visible = unit !== null;
    if (!unit) return;
    this[`icon_${side}`].setHeroCardId(unit.templateId, unit.lv);
    this[`lbl_${side}Name`].text = getNameByCardId(unit.templateId);
    const share = shareOf(row, side, kindOf(row.showType), unit, this.index);
    showShare(share, this[`lbl_${side}Value`], this[`img_${side}Bar`], this[`img_${side}Best`]);
  }

  private showHero(side: Side): void {
    const unit = this.itemData?.[`${side}Unit`];
    if (!unit) return;
    const heroEntityInfo = unit.toHeroEntityInfo();
    const heroInfo = unit.toArenaGetHeroInfo();
    R.notifyView(EEvent.HeroInfoView, { heroEntityInfo, heroInfo });
  }
}
