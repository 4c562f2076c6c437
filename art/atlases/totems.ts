import { type Colour, dark, light } from '../draw/colour';
import { gem, line, shape } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { linear, rect } from '../draw/svg';
import { bronze } from '../kit/outline';

/** The colours of the four stages. */
const STAGES: Colour[] = ['#9a5ad8', '#e89a30', '#e0484a', '#52cfd8'];

const plate = (width: number, height: number, colour: Colour) =>
  rect(1.5, 1.5, width - 3, height - 3, 14, { fill: bronze(), ...line(2) }) +
  rect(6, 6, width - 12, height - 12, 10, { fill: linear([dark(colour, 0.55), light(colour, 0.15)]), ...line(1.5) });

const ring = (width: number, height: number, colour: Colour) =>
  sprite(width, height, rect(3, 3, width - 6, height - 6, 17, { fill: 'none', stroke: colour, strokeWidth: 5 }));

const stageStar = (colour: Colour) =>
  centred(40, 40, shape('M0 -18L6 -6L18 0L6 6L0 18L-6 6L-18 0L-6 -6Z', colour, 2) + gem(0, 0, 4, light(colour, 0.5)));

const totem = (): Sprites => ({
  ...Object.fromEntries(
    STAGES.map((colour, i) => [`totem_frame_q${i + 1}`, sprite(122, 148, plate(122, 148, colour))]),
  ),
  totem_frame_outer: ring(122, 148, '#d8fff6'),
  totem_card_on: ring(132, 158, '#ffe27a'),
  totem_talent_on: ring(110, 110, '#ff9a2a'),
  totem_q1: stageStar('#ffc63a'),
  totem_q2: stageStar('#8d8a98'),
  totem_bg2: sprite(100, 100, plate(100, 100, '#3fc8a0')),
  totem_bg3: sprite(100, 100, plate(100, 100, '#77788a')),
});

export default { totem };
