import { HangUpData } from '#app/data/HangUpData';
import { ItemData } from '#app/data/ItemData';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface HangUpPassTips extends Nodes<'a__hangUp/HangUpPassTips'> {}

const SLOTS = [1, 2, 3] as const;
const FADE_MS = 500;
const STAY_MS = 4000;

/** Shows the new idle rates after a victory. */
export class HangUpPassTips extends AComponent {
  protected override onCreate(): void {
    this.closePre.on('click', this, this.hide);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.HangUpPassTips]: () => this.show(),
      // It could not be read below the guide's dark cover.
      [EEvent.IsGuiding]: ({ isShow }) => isShow || this.hide(),
    };
  }

  show(): void {
    if (!SLOTS.map(slot => this.compare(slot)).includes(true)) return;
    const { maxMainLine } = HangUpData;
    this.lblTitle.text = `${L.getLan(maxMainLine.chapName)}-${maxMainLine.level}`;
    tweens.clearAll(this);
    this.visible = true;
    this.alpha = 0;
    tweens.to(this, { alpha: 1 }, FADE_MS);
    tweens.to(this, { alpha: 0 }, FADE_MS, { delay: STAY_MS, done: () => this.hide() });
  }

  /** Shows one yield before and after; true unless both are the same. */
  private compare(slot: (typeof SLOTS)[number]): boolean {
    const old = HangUpData.lastMainLine.dropExp[slot - 1];
    const now = HangUpData.maxMainLine.dropExp[slot - 1];
    const isSame = old?.num === now?.num;
    const cell = this[`money${slot}${slot}` as 'money11'];
    const label = this[`now${slot}`];
    cell.visible = old !== undefined;
    label.visible = old !== undefined && now !== undefined;
    // Hidden, it would leave its place to the label.
    this[`arrow${slot}`].alpha = label.visible && !isSame ? 1 : 0;
    if (!old) return true;
    cell.setIcon(old.attr, old.id, Math.max(0, old.num));
    cell.setLbName(ItemData.getItemName(old.attr, old.id));
    if (now) label.text = AUtils.numberFormat(now.num);
    return !isSame;
  }

  private hide(): void {
    tweens.clearAll(this);
    this.visible = false;
  }
}
