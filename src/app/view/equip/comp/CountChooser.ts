import { MsgTips } from '#app/components/pop/MsgTips';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { later, type Pointer } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface CountChooser extends Nodes<'equip/CountChooser'> {}

const TEXT_AT_MOST = 4000108;
const TEXT_AT_LEAST = 4000109;

/** A count from 1 to a maximum: a stepper, arrows to both ends, and a keypad. With a maximum of 0 it stays 0. */
export class CountChooser extends AComponent {
  private max = 0;
  private onChange: () => void = () => {};

  protected override onCreate(): void {
    this.com_selector.setCallback(() => this.onChange(), this);
    this.com_selector.setNumClickCb(this.openKeypad, this);
    this.img_min.on('click', this, () => this.jumpTo(1, TEXT_AT_LEAST));
    this.img_max.on('click', this, () => this.jumpTo(this.max, TEXT_AT_MOST));
  }

  init(value: number, max: number, onChange: () => void = () => {}): void {
    Object.assign(this, { max, onChange });
    const { com_selector, com_numIn, img_min, img_max } = this;
    const min = Math.min(1, max);
    com_selector.init(value, max, min);
    com_numIn.initInput(min, max, typed => this.choose(typed));
    img_min.visible = img_max.visible = max >= 2;
    onChange();
  }

  get value(): number {
    return this.com_selector.value;
  }

  private choose(count: number): void {
    this.com_selector.value = count;
    this.onChange();
  }

  private jumpTo(count: number, alreadyThere: number): void {
    if (this.value === count) MsgTips.tipsError2Tag(alreadyThere);
    else this.choose(count);
  }

  /** A tap beside the keypad closes it. */
  private openKeypad(): void {
    if (!this.max) return;
    this.com_numIn.isShow(true);
    R.app.stage.on('up', this, this.onRelease);
  }

  /** After the tap's click is handled: it may open a window, which needs the mask's tap. */
  private onRelease({ target }: Pointer): void {
    if (!this.contains(target)) later.call(this, this.closeKeypad);
  }

  private closeKeypad(): void {
    this.com_numIn.isShow(false);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.CloseNumView];
  }
  override handleMessage(): void {
    R.app.stage.off('up', this, this.onRelease);
  }
  protected override doDestroy(): void {
    R.app.stage.off('up', this, this.onRelease);
  }
}
