import { at, circle, radialXY, type Stop, type Svg } from '../draw/svg';
import { type IconName, icon } from '../icons/icon';
import { bronze } from './outline';

const NIGHT: readonly Stop[] = ['#6f8ee0', [0.5, '#2c3f7c'], '#161f42'];
/** The ring of the main screen's round buttons, r 35. Centred. */
export const activityRing = (ground = NIGHT): Svg =>
  circle(0, 2, 36, { fill: '#05070f', opacity: 0.45 }) +
  circle(0, 0, 35, { fill: '#120c1c' }) +
  circle(0, 0, 33.5, { fill: bronze() }) +
  circle(0, 0, 29.5, { fill: '#120c1c' }) +
  circle(0, 0, 28.5, { fill: radialXY(-6, -10, 44, ground) });

export const activity = (art: IconName | { art: Svg }): Svg =>
  activityRing() + at(0, -4, typeof art === 'string' ? icon(art, 57) : art.art);
