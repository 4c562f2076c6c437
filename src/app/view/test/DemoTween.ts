import { AView } from '#core/base/AView';
import { type Ease, easing, tweens } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface DemoTween extends Nodes<'test/DemoTween'> {}

const { linear, ...families } = easing;

/** Every curve by its name. */
const CURVES: Readonly<Record<string, Ease>> = {
  linearNone: linear,
  linearIn: linear,
  linearInOut: linear,
  linearOut: linear,
  ...Object.fromEntries(
    Object.entries(families).flatMap(([name, forms]) => [
      [`${name}In`, forms.in],
      [`${name}InOut`, forms.inOut],
      [`${name}Out`, forms.out],
    ]),
  ),
};

/** Left of what can be seen. */
const START = -500;

/** Shows the easing curves, for testers. */
export class DemoTween extends AView {
  override $viewName = 'DemoTween';

  protected override onCreate(): void {
    this.txt_time.text = '200';
    this.txt_target.text = '350';
    this.list_ease.array = Object.keys(CURVES);
    this.list_ease.selectedIndex = 0;
    this.btn_run.on('click', this, this.run);
  }

  private run(): void {
    const ease = Object.values(CURVES)[this.list_ease.selectedIndex];
    this.img_sample.x = START;
    tweens.clearAll(this.img_sample);
    tweens.to(this.img_sample, { x: Number(this.txt_target.text) || 0 }, Number(this.txt_time.text) || 0, { ease });
  }
}
