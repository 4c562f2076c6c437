import { column, row } from './boxes';
import { type Part, type Place, part } from './node';
import { frame, image } from './pictures';
import { heading, label, note } from './texts';
import { item } from './windows';

export const swords = (size: number): Part =>
  image({ src: 'res/assets/icon/itemIcon/swords.png', width: size, height: size });

/** Head, name and power in a row of an arena, from `x` on. `showPlayer` fills them. */
export const arenaPlayer = (x: number, place: Place = { centerY: -2 }): Part[] => [
  part('app/components/extend/HeadComp', 'head', { x, y: 12, scaleX: 0.62, scaleY: 0.62 }),
  column({ x: x + 92, gap: 4, ...place }, [
    heading('lbl_name'),
    row({ gap: 4 }, [swords(28), note('lbl_power', { fontSize: 21 })]),
  ]),
];

/** The points below their caption. */
export const arenaPoints = (place: Place, text: string | number = '积分'): Part =>
  column({ centerY: -2, gap: 2, align: 'end', ...place }, [note({ text }), label('lbl_point', { fontSize: 28 })]);

/** The medal of a row, and its colour on the row's ground. */
export const rankMark = (x: number, y: number): Part[] => [
  image('img_tint', { src: 'pack/a__com_ui/rank_tint.png', x: 2, top: 2, bottom: 4, visible: false }),
  part('app/components/ranking/RankBadge', 'badge', { x, y }),
];

/** A player in a ladder's ranking. */
export const arenaRankRow = (type: string, width: number): Part =>
  item(type, { width, height: 100, ground: 'paper' }, [
    frame('row'),
    ...rankMark(6, 3),
    ...arenaPlayer(106),
    arenaPoints({ right: 28 }, 5000207),
  ]);
