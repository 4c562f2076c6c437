import { dark, light } from '../draw/colour';
import { gem, line, shape } from '../draw/ink';
import { type Sprites, sprite } from '../draw/sprite';
import { linear, rect } from '../draw/svg';
import { text } from '../draw/text';
import { bronze } from '../kit/outline';
import { SKIN_STYLES } from '../pictures/skins';

const heroSkin = (): Sprites =>
  Object.fromEntries(
    SKIN_STYLES.flatMap(([level, colour]) => {
      const cloth = linear([dark(colour, 0.45), dark(colour, 0.75)]);
      const foot = rect(2, 2, 76, 76, 16, { fill: bronze(), ...line(2) }) + rect(8, 8, 64, 64, 12, { fill: cloth });
      const edge = rect(4, 4, 72, 72, 14, { fill: 'none', stroke: bronze(), strokeWidth: 8 });
      const ribbon =
        shape('M3 8H397L375 36L397 64H3L25 36Z', dark(colour, 0.3)) +
        gem(48, 36, 8, light(colour)) +
        gem(352, 36, 8, light(colour));
      return [
        [`heroSkin_${level}_1`, { ...sprite(80, 80, foot), stretches: true }],
        [`heroSkin_${level}_2`, { ...sprite(80, 80, edge), stretches: true }],
        [`heroSkin_title_${level}`, sprite(400, 72, ribbon)],
      ];
    }),
  );

const inUse =
  rect(1.5, 1.5, 81, 29, 10, { fill: linear(['#5cc04a', '#24782c']), ...line(2) }) +
  text(42, 16, '使用中', { size: 20, anchor: 'middle' });

export default { heroSkin, a__com_ui: (): Sprites => ({ com_use: sprite(84, 32, inUse) }) };
