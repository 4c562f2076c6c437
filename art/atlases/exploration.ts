import { gem, line, shape, soft, stroke } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle } from '../draw/svg';
import { friendMark, guildMark } from '../icons/relations';
import { bronze } from '../kit/outline';

const HOURS = Array.from({ length: 12 }, (_, hour) =>
  at(0, 0, hour % 3 ? stroke('M0 -122V-108', '#6c3a2a', 5) : gem(0, -114, 9, '#7d47d6'), 1, hour * 30),
);

const dial = () =>
  circle(0, 0, 154, { fill: bronze(), ...line(5) }) +
  circle(0, 0, 134, { fill: soft('#f6e6bc'), ...line(4) }) +
  HOURS.join('');

/** The clock that runs ahead during a quick exploration. */
const fastExp = (): Sprites => ({
  dial: centred(320, 320, dial()),
  hand: sprite(24, 120, shape('M12 3L20 40L15 100H9L4 40Z', '#2c3f78', 2.5) + gem(12, 108, 9, '#e9bb5c')),
});

/** For the companions on a stage. */
const a__hangUp = (): Sprites => ({ friendIcon: centred(34, 34, friendMark()), guil: centred(34, 34, guildMark()) });

export default { fastExp, a__hangUp };
