import type { Colour } from '../draw/colour';
import { gem, shape } from '../draw/ink';
import { centred, type Sprites } from '../draw/sprite';
import { circle, type Svg } from '../draw/svg';
import { relic } from '../icons/relic';
import { digits } from '../kit/digits';
import { glow, rays } from '../scenery/sky';

const shield = (colour: Colour): Svg => shape('M-31 -36H31V10C31 24 14 34 0 40C-14 34 -31 24 -31 10Z', colour, 3);

const jjc = (): Sprites => ({
  jjc_win_1: centred(68, 86, shield('#c8402c') + digits(0, -2, '胜', 'power', 40)),
  jjc_lose_1: centred(68, 86, shield('#4a5678') + digits(0, -2, '败', 'steel', 40)),
  replay: centred(
    64,
    64,
    circle(0, 0, 31, { fill: '#c8923c' }) + gem(0, 0, 26, '#3c7fd6') + shape('M-8 -14L15 0L-8 14Z', '#fff3cf', 2.5),
  ),
  rise: centred(64, 56, shape('M-28 -9H2V-23L29 0L2 23V9H-28Z', '#6fd040', 3)),
  light: centred(256, 256, glow(0, 0, 110, '#ffd27a', 0.7) + rays(0, 0, 126, '#ffe9a8', 12, 0.4)),
});

const shop = (): Sprites => ({ icon_shop_4: centred(104, 104, relic('shop', 'gold', { size: 96 })) });

export default { jjc, shop };
