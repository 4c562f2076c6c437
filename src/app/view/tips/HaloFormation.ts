import { attrName, attrValue } from '#app/utils/attrText';
import { HeroUtils } from '#app/utils/HeroUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { Image, Label, type Node, RichText } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { HaloKind } from '#enums/formation';
import type { Nodes } from '#generated/nodes';
import { campsOf, describeHalo, gainsOf, isFull } from './halos';

export interface HaloFormation extends Nodes<'tips/HaloFormation'> {}

const VALUE = '#fffdf5';
const NAME = '#e1d58b';
const INACTIVE = '#8b8b8b';
const ACTIVE = { color: '#5fc03e', stroke: 2, strokeColor: '#0b0d20' };
const OTHER = { color: '#585858' };
const SIZE = 21;
/** The width of a text in each box. */
const ROOM = { attr: 146, number: 540, camp: 215 };

/** Puts a node into a grid of so many columns. */
function lay(box: Node, node: Node, place: number, [columns, dx, dy]: readonly [number, number, number]): void {
  box.addChild(node).moveTo((place % columns) * dx, Math.floor(place / columns) * dy);
}

/** What the halos of a formation bring, and which others there are. */
export class HaloFormation extends AView<readonly number[]> {
  override $viewName = 'HaloFormation';

  protected override onCreate(): void {
    const cards = this.data;
    const camps = campsOf(cards);
    this.com_halo.setHalos(cards);
    this.com_halo.mouseEnabled = false;
    this.lbl_inactive.visible = !isFull(cards);
    for (const [i, gain] of gainsOf(cards).entries()) {
      const [value, name] = isFull(cards) ? [VALUE, NAME] : [INACTIVE, INACTIVE];
      const text = new RichText();
      Object.assign(text, { width: 250, maxWidth: ROOM.attr, fontSize: SIZE });
      const words = TextUtils.setColorString(attrValue(gain), value) + TextUtils.setColorString(attrName(gain), name);
      TextUtils.setRichHtml(text, words);
      lay(this.box_attr, text, i, [2, 180, 40]);
    }
    for (const [i, halo] of HeroUtils.getHalos3(HaloKind.Number).entries()) {
      const isOn = camps.some(([, count]) => count === halo.con);
      lay(this.box_number, this.say(describeHalo(halo), isOn, ROOM.number), i, [1, 0, 30]);
    }
    for (const [i, halo] of HeroUtils.getHalos3(HaloKind.Camp).entries()) {
      const sign = new Image(PathMgr.getHeroTeamIcon(halo.camp));
      const words = this.say(
        describeHalo(halo),
        camps.some(([camp]) => camp === halo.camp),
        ROOM.camp,
      );
      sign.resize(40, 40);
      sign.addChild(words).moveTo(45, 8);
      lay(this.box_camp, sign, i, [2, 270, 50]);
    }
  }

  private say(words: string, isOn: boolean, maxWidth: number): Label {
    return Object.assign(new Label(words), { fontSize: SIZE, maxWidth, ...(isOn ? ACTIVE : OTHER) });
  }

  override getObservers(): NotificationName[] {
    return [EEvent.BCloseResultInfo];
  }
  override handleMessage(): void {
    this.close();
  }
}
