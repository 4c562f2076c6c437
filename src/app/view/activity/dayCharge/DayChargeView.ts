import { MsgTips } from '#app/components/pop/MsgTips';
import { ActChargeData } from '#app/data/ActChargeData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { EActRowType, EActValueType } from '#enums/activity';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';
import { highlighted } from '../tiers/highlighted';

export interface DayChargeView extends Nodes<'activity/dayCharge/DayChargeView'> {}

type Row = Cfg<'BusActDayChargeCfg'>;

const TEXT_DAY_GOAL = 6013002;
const TEXT_OVERALL_GOAL = 6013003;

/** A payment target for each day, and one for a number of such days. The server pays by itself. */
export class DayChargeView extends ActivityBase<Row> {
  private selectedRow?: Row;

  private get dayRows(): Row[] {
    return this.configList.filter(({ type }) => type === EActRowType.Single).sort((a, b) => a.day - b.day);
  }

  protected override onCreate(): void {
    this.btn_charge.on('click', this, this.onCharge);
    this.showTabs();
  }

  override onTabSelect(): void {
    this.runTimer();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Activity_DayCharge];
  }

  /** Each answer leads back to today. */
  override handleMessage(): void {
    this.selectDay(ActChargeData.getDayChargeToDay());
  }

  protected override updateCompPos(): void {
    this.box_main.top = this.belowHeader;
    this.showDescription();
  }

  private selectDay(day: number): void {
    this.selectedRow = this.dayRows.find(row => row.day === day);
    this.showTabs();
    if (!this.selectedRow) return;
    this.showDescription();
    this.showDay(this.selectedRow);
    this.showOverall();
  }

  private showTabs(): void {
    const tabOf = (row: Row) => ({ row, isSelected: row === this.selectedRow, select: () => this.selectDay(row.day) });
    this.list_days.update(this.dayRows.map(tabOf));
  }

  /** The text names an amount: until a day is selected, that of the first. */
  private showDescription(): void {
    const row = this.selectedRow ?? this.dayRows[0];
    if (row) this.bgcomp.setDescText(L.getLanFM(this.getBusActCfgValue(EActValueType.LangId), row.charge));
  }

  private showDay({ day, charge, reward }: Row): void {
    const paid = ActChargeData.getDayChargeValue(day);
    const isLater = day > ActChargeData.getDayChargeToDay();
    const isMet = !isLater && paid >= charge;
    this.btn_charge.currentState = isLater ? ButtonState.Gray : ButtonState.Yellow;
    this.btn_charge.visible = !isMet;
    this.img_claimed.visible = isMet;
    this.lbl_day.text = L.getLanFM(TEXT_DAY_GOAL, highlighted(charge));
    Object.assign(this.pro_day, { max: charge, value: paid });
    this.pro_day.setText();
    this.rewards_day.show(reward);
  }

  private showOverall(): void {
    const row = this.configList.find(({ type }) => type === EActRowType.Overall);
    if (!row) return;
    this.lbl_overall.text = L.getLanFM(TEXT_OVERALL_GOAL, highlighted(row.dayNum, '#5dd035'));
    Object.assign(this.pro_overall, { max: row.dayNum, value: ActChargeData.getDayChargeDay() });
    this.pro_overall.setText();
    this.rewards_overall.show(row.reward);
  }

  private onCharge(): void {
    if (!this.selectedRow) return;
    const { day, charge } = this.selectedRow;
    const today = ActChargeData.getDayChargeToDay();
    if (day > today) MsgTips.tipsError('活动未达到对应天数');
    else if (day < today) MsgTips.tipsError('时间已过');
    else if (ActChargeData.getDayChargeValue(day) >= charge) MsgTips.tipsError('已领取');
    else FuncUtils.jumpByFunId(EFuncType.Charge);
  }
}
