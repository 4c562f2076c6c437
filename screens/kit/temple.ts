import { column, group, row } from './boxes';
import { type Part, type Parts, type Place, part } from './node';
import { frame, image } from './pictures';
import { caption, heading, note } from './texts';
import { item } from './windows';

// Parts that the screens of the blood temple and of the world boss share.

/** An item icon in another size, which leaves its taps to its parent. */
export const smallItemIcon = (name: string, size: number, place: Place): Part =>
  group({ width: size, height: size, mouseEnabled: false, ...place }, [
    part('app/components/extend/ItemIcon', name, { scaleX: size / 121, scaleY: size / 121 }),
  ]);

/** The nodes that `showPrice` fills. */
export const priceRow = (place: Place): Part =>
  row({ gap: 6, centerX: 0, height: 38, ...place }, [
    image('img_cost', { width: 38, height: 38 }),
    caption('lbl_cost', { fontSize: 24, stroke: 2 }),
  ]);

/** A row of a ranking with place, head, name and power. `more` fills its right side. */
export const playerRankRow = (type: string, more: Parts): Part =>
  item(type, { width: 630, height: 106, ground: 'paper' }, [
    frame('row'),
    image('img_tint', { src: 'pack/a__com_ui/rank_tint.png', x: 2, y: 2, visible: false }),
    part('app/components/ranking/RankBadge', 'badge', { x: 10, y: 6 }),
    part('app/components/extend/HeadComp', 'head', { x: 112, y: 12, scaleX: 0.68, scaleY: 0.68 }),
    column({ x: 212, centerY: -2, gap: 4 }, [heading('lbl_name'), note('lbl_power')]),
    ...more,
  ]);
