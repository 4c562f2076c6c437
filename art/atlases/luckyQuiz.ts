import { type Colour, dark, light } from '../draw/colour';
import { INK, line } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { circle, linear, rect } from '../draw/svg';
import { text } from '../draw/text';

const LETTERS: Record<string, Colour> = { A: '#e0503c', B: '#3590ea', C: '#58b23c', D: '#9a55ea' };

const letter = (name: string, colour: Colour): Sprite =>
  centred(
    64,
    64,
    circle(0, 0, 29, { fill: linear([light(colour, 0.3), dark(colour, 0.2)]), ...line(3) }) +
      text(0, 0, name, { size: 36, anchor: 'middle', stroke: INK, edge: 3 }),
  );

const answer = (face: Colour, edge: Colour): Sprite =>
  sprite(630, 86, rect(3, 3, 624, 80, 40, { fill: linear([light(face, 0.6), face]), ...line(4, edge) }));

const luckyQue = (): Sprites => ({
  ...Object.fromEntries(Object.entries(LETTERS).map(([name, colour]) => [`luckyQue_${name}`, letter(name, colour)])),
  luckyQue_normal: answer('#f4e3bd', '#b5803f'),
  luckyQue_select: answer('#ffc94a', '#d8600c'),
});

export default { luckyQue };
