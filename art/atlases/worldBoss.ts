import { line, shape, softGradient } from '../draw/ink';
import { centred, type Sprites } from '../draw/sprite';
import { circle, type Svg } from '../draw/svg';
import { goldText, text } from '../draw/text';
import { glyphIcon } from '../icons/glyphIcon';
import { bronze } from '../kit/outline';
import { DIFFICULTIES } from '../worldBoss/scenery';

const medallion = (r: number, colour: string): Svg =>
  circle(0, 0, r, { fill: bronze(), ...line(3) }) + circle(0, 0, r * 0.84, { fill: softGradient(colour), ...line(2) });

const badge = (word: string, colour: string): Svg =>
  shape('M-58 -19H58L72 0L58 19H-58L-72 0Z', colour, 3) +
  text(0, 0, word, { size: 26, anchor: 'middle', fill: '#fff3cf', stroke: '#1f1536', strokeWidth: 4 });

const worldBoss = (): Sprites => ({
  wb_ad: centred(460, 120, goldText(0, 0, '世界首领', { size: 92 })),
  ...Object.fromEntries(
    DIFFICULTIES.map(({ name, word, colour }) => [`wb_${name}`, centred(150, 46, badge(word, colour))]),
  ),
  replay: centred(60, 60, medallion(27, '#3a78d8') + shape('M-8 -13L15 0L-8 13Z', '#fff3cf', 2)),
  fight: centred(140, 140, medallion(64, '#c8323c') + glyphIcon('crossed-swords', 'steel', { size: 92 })),
});

export default { worldBoss };
