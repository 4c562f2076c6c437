import { gem, line, shape, softGradient, stroke } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle } from '../draw/svg';
import { friendMark, guildMark } from '../icons/relations';
import { bronze } from '../kit/outline';
import { navTab, STEEL } from '../kit/tab';

const HOURS = Array.from({ length: 12 }, (_, hour) =>
  at(0, 0, hour % 3 ? stroke('M0 -122V-108', '#6c3a2a', 5) : gem(0, -114, 9, '#7d47d6'), 1, hour * 30),
);

const dial = () =>
  circle(0, 0, 154, { fill: bronze(), ...line(5) }) +
  circle(0, 0, 134, { fill: softGradient('#f6e6bc'), ...line(4) }) +
  HOURS.join('');

/** The clock that runs ahead during a quick exploration. */
const fastExp = (): Sprites => ({
  dial: centred(320, 320, dial()),
  hand: sprite(24, 120, shape('M12 3L20 40L15 100H9L4 40Z', '#2c3f78', 2.5) + gem(12, 108, 9, '#e9bb5c')),
});

const person = (fill: string) =>
  shape('M-12 15Q-12 0 0 0Q12 0 12 15Z', fill, 2) + circle(0, -8, 7, { fill, ...line(2) });
const people = (fill: string) => [at(9, -2, person(fill), 0.8), at(-5, 1, person(fill))].join('');
const hourglass = (fill: string) =>
  shape('M-10 -14H10Q10 -4 2 0Q10 4 10 14H-10Q-10 4 -2 0Q-10 -4 -10 -14Z', fill, 2) +
  stroke('M-12 -15H12M-12 15H12', '#6c3a2a', 4);

/** The tabs of a stage's details, and the marks of the companions there. */
const a__hangUp = (): Sprites => ({
  com_tabOn: sprite(220, 64, navTab(220, 64, true)),
  com_tabOff: sprite(220, 64, navTab(220, 64, false, STEEL)),
  tabOn: centred(44, 44, people('#e0507a')),
  tabOff: centred(44, 44, people('#9c8878')),
  timeOn: centred(44, 44, hourglass('#fff0c4')),
  timeOff: centred(44, 44, hourglass('#9c8878')),
  friendIcon: centred(34, 34, friendMark()),
  guil: centred(34, 34, guildMark()),
});

export default { fastExp, a__hangUp };
