import { at, type Svg } from '../draw/svg';
import { figure, type Pose } from '../heroes/figure';
import { inHand } from '../heroes/hero';
import type { Look } from '../heroes/look';

/** Someone behind a counter, who shows a ware to the customer at the right. 0,0 is above the middle of the head. */
export const seller = (look: Look, ware: string, pose: Pose = 'offer'): Svg =>
  at(0, 304, figure({ look }, pose, { turn: 24, holds: inHand(ware, pose === 'offer' ? 88 : 68) }));

/** The fox of the market. */
export const SHOPKEEPER: Look = {
  race: 'fox',
  skin: '#ee8a3a',
  outfit: 'leather',
  colour: '#2f8a7a',
  iris: '#f0b030',
  mood: 'smile',
  headgear: 'circlet',
};
