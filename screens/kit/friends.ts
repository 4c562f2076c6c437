import { type Part, type Parts, type Place, part } from './node';
import { frame, image } from './pictures';
import { heading, note } from './texts';
import { item } from './windows';

const WIDTH = 642;

/** A picture of the friend window's atlas that can be pressed. */
export const friendButton = (name: string, picture: string, place: Place, children: Parts = []): Part =>
  image(name, { src: `pack/friend/${picture}.png`, pressed: true, ...place }, children);

/** One of the friend window's pages, below its header. */
export const friendPage = (type: string, children: Parts): Part =>
  item(`app/view/friend/${type}`, { width: WIDTH, height: 832, ground: 'paper' }, children);

/** A row of the friend window that begins with a player's head. */
export const headRow = (type: string, children: Parts): Part =>
  item(`app/view/friend/${type}`, { width: WIDTH, height: 124, ground: 'paper' }, [
    frame('row'),
    part('app/components/extend/HeadComp', 'com_head', { x: 16, y: 14, width: 96, height: 96 }),
    ...children,
  ]);

/** The name beside the head, and below it whether the player is online. */
export const nameAndState = (): Part[] => [
  heading('lbl_name', { x: 126, y: 24 }),
  note('lbl_state', { fontSize: 22, x: 126, y: 68 }),
];

export const SAMPLE_ROW = { com_head: { setHead: 10005, setLv: 86 }, lbl_name: '提灯的旅人' };
