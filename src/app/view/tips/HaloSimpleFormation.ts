import { attrName, attrValue } from '#app/utils/attrText';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { Label } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { gainsOf, isFull } from './halos';

export interface HaloSimpleFormation extends Nodes<'tips/HaloSimpleFormation'> {}

const ACTIVE = '#5dd035';
const INACTIVE = '#666666';
const ROW = 35;
const COLUMN = 225;

/** What the halos of a camp bring, in a few words: for a look during the battle. */
export class HaloSimpleFormation extends AView<readonly number[]> {
  override $viewName = 'HaloSimpleFormation';

  protected override onCreate(): void {
    const cards = this.data;
    const color = isFull(cards) ? ACTIVE : INACTIVE;
    this.com_halo.setHalos(cards);
    this.com_halo.mouseEnabled = false;
    this.lbl_inactive.visible = !isFull(cards);
    for (const [i, gain] of gainsOf(cards).entries()) {
      const label = Object.assign(new Label(attrName(gain) + attrValue(gain)), {
        fontSize: 25,
        color,
        maxWidth: COLUMN - 20,
      });
      this.box_attr.addChild(label).moveTo((i % 2) * COLUMN, Math.floor(i / 2) * ROW);
    }
  }

  override getObservers(): NotificationName[] {
    return [EEvent.BCloseResultInfo];
  }
  override handleMessage(): void {
    this.close();
  }
}
