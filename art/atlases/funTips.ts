import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linearXY, path, type Svg } from '../draw/svg';
import { glyphIcon } from '../icons/glyphIcon';
import { button } from '../kit/button';
import { close } from '../kit/control';
import { bronze } from '../kit/outline';

/** A thought that floats over a building, with a lamp in it. */
const thought = (): Svg => {
  const outline = 'M0 -36C22 -36 36 -22 36 -4C36 14 22 27 6 28L0 42L-8 28C-24 26 -36 13 -36 -4C-36 -22 -22 -36 0 -36Z';
  return (
    path(outline, { fill: '#05070f', opacity: 0.4, transform: 'translate(0 3)' }) +
    path(outline, { fill: '#2a1710', stroke: '#2a1710', strokeWidth: 3, strokeLinejoin: 'round' }) +
    path(outline, { fill: bronze() }) +
    at(0, 0, path(outline, { fill: linearXY(0, -36, 0, 36, ['#fffaea', '#f4e3bd']) }), 0.87) +
    circle(0, -4, 22, { fill: '#ffe27a', opacity: 0.35 }) +
    at(0, -5, glyphIcon('light-bulb', 'gold', { size: 46 }))
  );
};

/** The bubble of tips, and the buttons of its window. */
const funTips = (): Sprites => ({
  funts_1: centred(56, 60, at(0, -2, close())),
  funts_2: centred(76, 86, at(0, -3, thought())),
  funts_3: sprite(200, 68, button(200, 68, 'yellow')),
});

export default { funtips: funTips };
