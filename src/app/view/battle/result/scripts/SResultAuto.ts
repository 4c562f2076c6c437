import { L } from '#core/config/L';
import { SResultBase } from './SResultBase';

const TEXT_AUTO = 1080011;
const TEXT_NEXT = 1080013;

/** Fights that follow each other, by a button or by themselves. */
export abstract class SResultAuto extends SResultBase {
  /** The player's choice, which the mode's store remembers. */
  protected abstract get autoFight(): boolean;
  protected abstract set autoFight(isOn: boolean);

  /** Whether fights may follow by themselves. With tips a refusal is explained. */
  protected isAutoOpen(_showTips: boolean): boolean {
    return true;
  }

  protected showNext(): void {
    const { btn_next, checkbox } = this.owner;
    btn_next.text = L.getLan(TEXT_NEXT);
    checkbox.text = L.getLan(TEXT_AUTO);
    checkbox.textColor = '#ffffff';
    checkbox.check = this.autoFight;
    this.follow(false);
  }

  protected override onCheck(): void {
    this.follow(true);
  }

  private follow(showTips: boolean): void {
    const { btn_next, checkbox } = this.owner;
    if (!this.isAutoOpen(showTips)) {
      checkbox.check = false;
      this.stopCount(btn_next);
      return;
    }
    this.autoFight = checkbox.check;
    if (checkbox.check && btn_next.visible) this.countDown(btn_next, () => this.onNextClick());
    else this.stopCount(btn_next);
  }

  override cancelAutoClose(): void {
    this.stopCount(this.owner.btn_next);
  }
}
