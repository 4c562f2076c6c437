import { L } from '#app/config/L';
import { askFeature, tellFeature } from '#core/features';
import { SResultBase } from './SResultBase';

const AUTO = 1080011;
const NEXT = 1080013;

/** Fights that follow each other, by a key or by themselves. */
export abstract class SResultAuto extends SResultBase {
  /** The "Name.member" of the feature that remembers the player's choice. */
  protected abstract readonly choice: string;

  /** Whether fights may follow by themselves. With tips a refusal is explained. */
  protected isAutoOpen(_showTips: boolean): boolean {
    return true;
  }

  protected showNext(): void {
    const { btn_next, checkbox } = this.owner;
    btn_next.text = L.getLan(NEXT);
    checkbox.text = L.getLan(AUTO);
    checkbox.textColor = '#ffffff';
    checkbox.check = askFeature<boolean>(this.choice) ?? false;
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
    tellFeature(this.choice, checkbox.check);
    if (checkbox.check && btn_next.visible) this.countDown(btn_next, () => this.onNextClick());
    else this.stopCount(btn_next);
  }

  override cancelAutoClose(): void {
    this.stopCount(this.owner.btn_next);
  }
}
