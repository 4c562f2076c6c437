import { group, list } from './boxes';
import { comButton } from './components';
import { type Part, type Parts, part } from './node';
import { frame, image, sprite } from './pictures';
import type { Sample } from './sample';
import { label, note } from './texts';
import { item, popup } from './windows';

const ICON_SIZE = 121;

/** A list cell with a hero that can be chosen, for subclasses of `HeroChoiceCell`. */
export const heroChoiceCell = (type: string, size = ICON_SIZE, children: Parts = []): Part =>
  item(type, { width: size, height: size, mouseEnabled: true }, [
    group({ width: ICON_SIZE, height: ICON_SIZE, scaleX: size / ICON_SIZE, scaleY: size / ICON_SIZE }, [
      part('app/components/extend/HeroIcon', 'icon', { mouseEnabled: false }),
      sprite('black', 'img_mask', { x: 7, y: 7, width: 107, height: 107, alpha: 0.55, visible: false }),
      image('img_mark', { centerX: 0, centerY: 0, visible: false }),
      ...children,
    ]),
  ]);

/** The window of a subclass of `HeroPicker`. */
export const heroPicker = (type: string): Part =>
  popup(type, { title: 1070001, height: 760 }, [
    note({ text: 1070003, fontSize: 22, centerX: 0, y: 56 }),
    frame('insetPaper', { left: 30, right: 30, y: 94, height: 496 }),
    list('list', {
      cell: 'app/view/heroCompose/HCSelectMaterialItem',
      columns: 4,
      gapX: 20,
      gapY: 20,
      centerX: 0,
      y: 108,
      width: 544,
      height: 468,
      emptyKind: 'heroes',
    }),
    label('lbl_count', { centerX: 0, y: 604 }),
    comButton('btn_ok', { text: 1070004, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 34 }),
  ]);

/** Sample cells; the first `chosen` of them are ticked. */
export const heroChoices = (cardIds: readonly number[], chosen = 1): Sample[] =>
  cardIds.map((cardId, i) => ({
    icon: { setHeroCardId: cardId },
    img_mask: { visible: i < chosen },
    img_mark: { visible: i < chosen, src: 'pack/battleSet/bs_g.png' },
  }));

export const heroPickerSample: Sample = {
  list: heroChoices([1160105, 1160105, 2460105, 3360105, 4560105, 5160105]),
  lbl_count: '已选择：1/2',
};
