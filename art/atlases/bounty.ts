import { clockFace } from '../activity/parts';
import { nail } from '../bounty/board';
import { type Colour, dark } from '../draw/colour';
import { band, line, shape, stroke } from '../draw/ink';
import { QUALITY } from '../draw/palette';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linear, path, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';

const NOTE = 'M4 6L210 3L430 6L664 4L662 90L665 150L640 176L420 174L200 178L3 175L6 96Z';

/** A task's sheet of parchment, with a folded corner. */
const note = (): Svg =>
  path(NOTE, { fill: '#0a0618', opacity: 0.45, transform: 'translate(2 5)' }) +
  path(NOTE, { fill: linear(['#fdf4dc', '#ecd6a4']), ...line(2, '#6a4420') }) +
  shape('M665 150L636 149L640 176Z', '#d9b983', 1.6) +
  stroke('M250 60H570', '#b89660', 2, 0.6) +
  nail(334, 11);

const plate = (colour: Colour): Svg =>
  shape('M2 2H233L220 21L233 40H2Z', dark(colour, 0.2), 2.4, 80) + stroke('M5 7H222M5 35H222', '#ffe9b0', 1.4, 0.7);

const star = (): Svg => shape('M0 -12L4 -4L12 -3L6 3L7.5 11L0 7L-7.5 11L-6 3L-12 -3L-4 -4Z', '#ffd24a', 1.5);

const padlock = (isLocked: boolean): Svg =>
  band(isLocked ? 'M-9 -2V-10A9 9 0 0 1 9 -10V-2' : 'M-9 -2V-12A9 9 0 0 1 9 -14', '#c9d2e6', 4) +
  shape('M-16 -3H16V21H-16Z', isLocked ? '#f0ae38' : '#b9ad98', 2.4) +
  stroke('M0 5V13', '#4a210c', 4.5);

const slot = (): Svg =>
  rect(-53, -53, 106, 106, 12, { fill: '#141034', fillOpacity: 0.6, ...line(3, '#f0bd55') }) +
  band('M-20 0H20M0 -20V20', '#ffe08a', 7);

const privilegeBadge = (): Svg =>
  circle(0, 0, 13, { fill: '#d8402e', ...line(2, '#ffe08a') }) + text(0, 0, '特', { size: 16, anchor: 'middle' });

const xuanshang = (): Sprites => ({
  ...Object.fromEntries(QUALITY.slice(0, 7).map((colour, i) => [`xs_task${i + 1}`, sprite(236, 42, plate(colour))])),
  xs_note: sprite(668, 183, note()),
  xs_starIcon: centred(28, 26, star()),
  xs_starBg: centred(63, 63, at(0, 0, star(), 2.45)),
  xs_lock: centred(48, 48, padlock(false), 4),
  xs_lock1: centred(48, 48, padlock(true)),
  xs_clock: centred(32, 32, clockFace()),
  xs_slot: centred(121, 121, slot()),
  xs_sp: centred(30, 30, privilegeBadge()),
});

export default { xuanshang };
