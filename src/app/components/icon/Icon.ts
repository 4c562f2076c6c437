import { AComponent } from '#core/component/AComponent';
import { clamp, Image, type Label } from '#engine';

/** The least size at which a text upon an icon appears on the stage. */
const LEAST = 18;
/** So much a text grows in its icon, which may be only popping in. */
const MOST_GROWTH = 2.5;
/** From the text to each edge of the icon. */
const MARGIN = 5;
/** So much a star grows with the number on it, which would hide it. */
const MOST_STAR_GROWTH = 1.4;

/** Base of the square icons. They stand in many sizes, and their texts can be read in each. */
export abstract class Icon extends AComponent {
  protected abstract get texts(): readonly Label[];

  override setScale(x: number, y = x): void {
    super.setScale(x, y);
    this.fitTexts();
  }

  /** Call it when a text or its font has changed. */
  protected fitTexts(): void {
    const room = this.width - 2 * MARGIN;
    for (const text of this.texts) {
      let growth = clamp(1, MOST_GROWTH, LEAST / (text.fontSize * this.scaleY));
      if (text.parent instanceof Image) {
        const star = Math.min(growth, MOST_STAR_GROWTH);
        text.parent.setScale(star);
        growth /= star;
      }
      text.setScale(Math.min(growth, room / text.textWidth), growth);
    }
  }
}
