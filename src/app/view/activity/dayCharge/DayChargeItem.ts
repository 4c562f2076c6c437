import { ActChargeData } from '#app/data/ActChargeData';
import { getCapInt } from '#app/utils/numbers';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface DayChargeItem extends Nodes<'activity/dayCharge/DayChargeItem'> {}

const TEXT_DAY = 6013008;
const TEXT_MISSED = 6013011;

const OPEN = { picture: 1, color: '#46331e', y: 13 };
const SELECTED = { picture: 2, color: '#ededd9', y: 0 };
const PAST = { picture: 3, color: '#242b32', y: 13 };

/** The tab of one day of the daily recharge. */
export class DayChargeItem extends ItemBox<{ row: Cfg<'BusActDayChargeCfg'>; isSelected: boolean; select(): void }> {
  override soundClose = false;

  protected override onCreate(): void {
    this.on('click', this, () => this.item.select());
  }

  protected override dataChanged(): void {
    const { row, isSelected } = this.item;
    const isPast = !isSelected && row.day < ActChargeData.getDayChargeToDay();
    const isMet = isPast && ActChargeData.getDayChargeValue(row.day) >= row.charge;
    const { picture, color, y } = isSelected ? SELECTED : isPast ? PAST : OPEN;
    this.img_tab.src = PathMgr.getRes(`activity/dayCharge/dayCharge_tab${picture}.png`);
    this.img_tab.y = y;
    this.img_met.visible = isMet;
    const text = isPast ? L.getLan(TEXT_MISSED) : L.getLanFM(TEXT_DAY, getCapInt(row.day));
    Object.assign(this.lbl_day, { text, color, visible: !isMet });
  }
}
