import { ChargeData } from '#app/data/ChargeData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers, tweens } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { MainMenu } from './MainMenu';

/** The days on which it was offered. */
const DAYS = 'AD1801';
const MOST_DAYS = 3;

/** The player's total recharge; negative until the server's reply. */
const bought = (): number => ChargeData.chargeNum;

/** The first-charge advertisement beside its button, shown on the player's first days. */
export class FirstAd {
  private x = 0;
  private y = 0;
  private isOpen = false;
  private wasOffered = false;

  constructor(private readonly menu: MainMenu) {
    menu.img_ad_1801.on('click', this, this.onTap);
  }

  private onTap(): void {
    R.notifyView(EEvent.FirstChargeView, { chargeType: bought() ? 1 : 0 });
  }

  /** The place of the first purchase's button in its list. It also moves while another page is shown. */
  moveBeside({ x, y }: { x: number; y: number }): void {
    const { img_ad_1801: picture, list_right } = this.menu;
    this.x = list_right.x + x - 162;
    this.y = picture.y = list_right.y + y;
  }

  onChargeInfo(): void {
    this.wasOffered ||= this.check();
  }

  /** Whenever the city shows. */
  offer(): void {
    if (bought() >= 0 && !this.isOpen && this.check()) this.wasOffered = true;
  }

  private check(): boolean {
    if (!GameConst.isPay() || !FuncUtils.FuncOpen(EFuncType.FirstCharge)) return false;
    const mayShowAgain = ChargeData.showFirstAdTimes < ChargeData.getShowFirstAdMaxTimes();
    const wanted = isEarlyDay() && ChargeData.checkEffect() && mayShowAgain;
    if (wanted) this.open();
    else this.hide();
    return wanted;
  }

  private open(): void {
    this.hide();
    this.isOpen = true;
    const picture = this.menu.img_ad_1801;
    picture.src = PathMgr.getAImages(`activity/activityBg/activityBg_bg11_ad${bought() ? 100 : 0}.png`);
    picture.moveTo(this.x + 50, this.y);
    picture.visible = picture.mouseEnabled = true;
    tweens.to(picture, { x: this.x, alpha: 1, scaleY: 1 }, 200, { delay: 500 });
    timers.once(10_000, this.menu, this.close);
  }

  /** It was seen long enough, or has led the player to the gift. */
  readonly close = (): void => {
    if (this.isOpen) ChargeData.showFirstAdTimes++;
    this.hide();
  };

  /** It did not count as seen: the player went to another page. */
  hide(): void {
    const picture = this.menu.img_ad_1801;
    this.isOpen = false;
    timers.clear(this.menu, this.close);
    tweens.clearAll(picture);
    picture.alpha = picture.scaleY = 0;
    picture.visible = picture.mouseEnabled = false;
  }
}

/** Records today, and returns whether it is one of the first days. */
function isEarlyDay(): boolean {
  const days = (LocalSaveData.getItem(DAYS) as number[] | undefined) ?? [];
  if (days.length <= MOST_DAYS && !TimeUtils.isSameDay(days.at(-1) ?? 0)) {
    days.push(TimeUtils.getServerTime());
    LocalSaveData.setItem(DAYS, days);
  }
  return days.length <= MOST_DAYS;
}
