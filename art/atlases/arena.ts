import type { Colour } from '../draw/colour';
import { gem, line, shape } from '../draw/ink';
import { centred, type Sprite, type Sprites } from '../draw/sprite';
import { circle, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { icon } from '../icons/icon';
import { digits } from '../kit/digits';
import { glow, rays } from '../scenery/sky';

const shield = (colour: Colour): Svg => shape('M-31 -36H31V10C31 24 14 34 0 40C-14 34 -31 24 -31 10Z', colour, 3);

const teamBadge = (team: number, colour: Colour): Sprite =>
  centred(
    40,
    40,
    circle(0, 0, 19, { fill: '#f0bd55', ...line(2) }) +
      circle(0, 0, 15, { fill: colour }) +
      text(0, 0, team, { size: 24, anchor: 'middle', fill: '#fffdf5' }),
  );

/** The button that swaps two teams: its number stands above the arrows. */
const teamButton = (colour: Colour): Sprite =>
  centred(
    64,
    92,
    shape('M-21 -44H21L30 -35V35L21 44H-21L-30 35V-35Z', colour, 3) +
      shape('M-10 6L0 19H-6V34H-14V19H-20ZM10 35L20 22H14V7H6V22H0Z', '#fff3cf', 2),
  );

const jjc = (): Sprites => ({
  jjc_team_1: teamBadge(1, '#c8402c'),
  jjc_team_2: teamBadge(2, '#2f6cc4'),
  jjc_team_3: teamBadge(3, '#2f8a44'),
  jjc_btn_1: teamButton('#e8a428'),
  jjc_btn_2: teamButton('#3c7fd6'),
  jjc_btn_3: teamButton('#4aa83a'),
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

const shop = (): Sprites => ({ icon_shop_4: centred(104, 104, icon('shop', 96)) });

export default { jjc, shop };
