import { column, group, list, panel } from './boxes';
import { type Part, type Parts, type Place, part } from './node';
import { frame, image, SCENERY } from './pictures';
import type { Sample } from './sample';
import { caption, rich } from './texts';
import { popup, view } from './windows';

// Parts that screens about heroes share.

export const arrowRight = (name: string, place: Place = {}): Part =>
  image(name, { src: 'pack/a__com_main/com_arrow1.png', width: 44, height: 40, ...place });

/** A button that opens a preview. */
export const lens = (name: string, place: Place): Part =>
  image(name, { src: 'pack/hero/hero_look.png', width: 60, height: 64, pressed: true, ...place });

/** A panel with the floor of a camp's hall. Code chooses its picture, `img_hall`. */
export const hallPanel = ({ width, height, ...place }: Place & { width: number; height: number }, children: Parts) =>
  panel('night', { width, height, centerX: 0, ...place }, [
    group({ x: 16, y: 16, width: width - 32, height: height - 32, clipped: true }, [
      image('img_hall', { width: 520, height: 1126, centerX: 0, bottom: -432 }),
    ]),
    ...children,
  ]);

/** A hero's skills in a row, as `list_skill`. */
export const skillList = (place: Place & { gapX: number }): Part =>
  list('list_skill', {
    cell: 'app/components/extend/HeroSkillIconView',
    direction: 'horizontal',
    rows: 1,
    height: 90,
    ...place,
  });

/** A tab of the altar window, for subclasses of `AltarPage`. */
export const altarPage = (type: string, background: string, children: Parts): Part =>
  view(type, [image({ src: `res/assets/aimages/hero/${background}.jpg`, ...SCENERY }), ...children]);

export const altarPanel = (height: number, children: Parts): Part =>
  panel('night', 'box_list', { x: 5, width: 740, height, bottom: 114 }, children);

export const heroList = (cell: string, emptyText: string | number, place: Place): Part =>
  list('list', {
    cell,
    emptyText,
    emptyKind: 'heroes',
    columns: 6,
    gapX: 6,
    gapY: 8,
    width: 690,
    centerX: 0,
    ...place,
  });

export const filter = (place: Place): Part =>
  part('app/components/extend/sort/SortComp', 'com_sort', { x: 26, ...place });

/** A price in goods, with how much of them the player has. */
export const costBox = (place: Place): Part =>
  frame('inset', { width: 230, height: 88, ...place }, [
    part('app/components/extend/ItemIcon', 'icon_cost', { x: 8, y: 8, scaleX: 0.6, scaleY: 0.6 }),
    caption('lbl_costName', { fontSize: 21, color: 'gold', x: 90, y: 14, maxWidth: 130 }),
    rich('lbl_cost', { fontSize: 23, color: '#fffdf5', width: 136, x: 90, y: 46 }),
  ]);

/** One row high; `fillCentred` makes it grow. */
export const refundList = (y: number): Part =>
  list('list', { cell: 'app/view/hero/choice/HeroResPreviewItem', columns: 4, width: 544, height: 150, centerX: 0, y });

export const refundSample: Sample[] = [11007, 11008, 11005].map(id => ({
  icon: { setItemJSON: { attr: 2, id, num: 0 } },
  lbl_count: '12.5万',
}));

export const growthPopup = (name: string, height: number, children: Parts): Part =>
  popup(`app/view/hero/growth/${name}`, { title: '成长途径', width: 700, height }, children);

export const growthIcon = (name: string, place: Place = {}): Part =>
  part('app/view/hero/growth/HeroGrowthIcon', name, place);

export const crown = (name: string, place: Place): Part =>
  image(name, { src: 'pack/heroGrowth/crown.png', width: 64, height: 52, ...place });

/** Four cards of one stage in a frame, named from `hero_<first>` on. */
export const growthColumn = (first: number, centerX: number): Part =>
  frame('insetPaper', { width: 153, height: 560, centerX, centerY: 30 }, [
    column(
      { gap: 12, centerX: 0, centerY: 0 },
      [0, 1, 2, 3].map(i => growthIcon(`hero_${first + i}`)),
    ),
  ]);

export const growthSample = (count: number): Sample =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`hero_${i}`, { icon: { setHeroCardId: 1160105 + i } }]));
