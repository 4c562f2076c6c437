import { GUILD_PLOTS, PLOT_FOOT } from '#formats/guildMap';
import { band, groundShadow, line, shape, softGradient, stroke } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linear, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { card, vault } from '../guild/banners';
import { openChest } from '../guild/chests';
import { flagFrame } from '../guild/flags';
import { marketTent, offeringShrine, questBoard, treasureShip } from '../guild/lowerBuildings';
import { JOB_COUNT, jobEmblem } from '../guild/skills';
import { crystal, guildHall, riftGate, runeCircle, warFort, whirl } from '../guild/upperBuildings';
import { icon } from '../icons/icon';
import { activityRing } from '../kit/activity';
import { bronze } from '../kit/outline';
import { stripTab } from '../kit/tab';
import { stamp } from '../kit/word';
import { heap } from '../offers/treasure';
import { glow } from '../scenery/sky';

const TAB_HEIGHT = 59;
const tab = (width: number, isChosen: boolean, end: 'first' | 'middle'): Sprite =>
  sprite(width, TAB_HEIGHT, stripTab(width, TAB_HEIGHT, isChosen, end));

const roundButton = (face: Svg): Sprite => centred(100, 100, at(0, 0, activityRing(), 1.3) + face);

/** A word on a slip of parchment: readable over any picture. */
const seal = (word: string, colour: string): Sprite =>
  centred(
    150,
    84,
    at(
      0,
      0,
      rect(-58, -22, 116, 44, 8, { fill: '#fff6dc', ...line(4, colour) }) +
        text(0, 0, word, { size: 28, anchor: 'middle', fill: colour }),
      1,
      -10,
    ),
  );

const ONE_STEP = 'M-5 -11L7 0L-5 11';
const FOUR_STEPS = 'M-12 -10L-2 0L-12 10M3 -10L13 0L3 10';
const pageButton = (arrow: string, direction: number): Sprite =>
  centred(
    64,
    64,
    circle(0, 0, 29, { fill: bronze(), ...line(2.5) }) +
      circle(0, 0, 24, { fill: softGradient('#3a6fc8'), ...line(2) }) +
      at(0, 0, stroke(arrow, '#fff6dc', 5), [direction, 1]),
  );

const guild = (): Sprites => ({
  com_tab16: tab(152, false, 'first'),
  com_tab17: tab(152, true, 'first'),
  com_tab18: tab(132, false, 'middle'),
  com_tab19: tab(132, true, 'middle'),
  flag_frame: centred(168, 168, flagFrame()),
  flag_chosen: sprite(
    120,
    120,
    rect(4, 4, 112, 112, 12, { fill: 'none', ...line(6, '#f0a02c') }) +
      circle(98, 98, 17, { fill: softGradient('#4aa83a'), ...line(2.5) }) +
      stroke('M90 98L96 105L107 91', '#ffffff', 4.5),
  ),
  guild_rank: roundButton(icon('cup', 62)),
  guild_treasury: roundButton(at(0, 5, openChest(), 0.64)),
  page_first: pageButton(FOUR_STEPS, -1),
  page_back: pageButton(ONE_STEP, -1),
  page_on: pageButton(ONE_STEP, 1),
  page_last: pageButton(FOUR_STEPS, 1),
  applied: centred(150, 84, stamp('已申请', '#2f8a2a', 28)),
  own: centred(
    116,
    36,
    shape('M-54 -15H54L48 0L54 15H-54L-48 0Z', '#d9453c', 2.5) +
      text(0, 0, '我的公会', { size: 19, anchor: 'middle', fill: '#fff3cf' }),
  ),
  record: centred(72, 72, icon('scroll', 62)),
});

/** By `GuildIconType`, from 1. */
const BUILDINGS = [
  offeringShrine,
  questBoard,
  guildHall,
  runeCircle,
  () => at(0, 0, treasureShip(), 0.8),
  marketTent,
  riftGate,
  warFort,
];

const map = (): Sprites => ({
  ...Object.fromEntries(
    BUILDINGS.map((draw, i) => {
      const { width, height } = GUILD_PLOTS[i + 1];
      return [`guildIcon_${i + 1}`, sprite(width, height, at(width / 2, height - PLOT_FOOT, draw()))];
    }),
  ),
  crystal: centred(144, 144, crystal()),
  whirl: centred(92, 92, whirl()),
  shade: {
    ...sprite(
      20,
      170,
      rect(0, 0, 20, 170, 0, {
        fill: linear([
          [0, '#10142c', 0.75],
          [1, '#10142c', 0],
        ]),
      }),
    ),
    stretches: true,
  },
});

/** By kind of donation, from 1: the colour of its card, and what is given. */
const DONATIONS: readonly [string, () => Svg][] = [
  ['#9a6a2a', () => at(0, 50, heap(['coin'], 3, 50))],
  ['#2a7ab8', () => at(0, 50, heap(['gem'], 3, 50, 3))],
  [
    '#7d47d6',
    () => at(-58, 62, heap(['gem'], 1, 44)) + at(0, 10, openChest(), 1.45) + at(58, 66, heap(['gem'], 1, 48)),
  ],
];

const donate = (): Sprites => ({
  ...Object.fromEntries(
    DONATIONS.flatMap(([colour, gift], i) => [
      [
        `guild_donate_boxbg${i + 1}`,
        sprite(
          212,
          440,
          card(212, 440, [
            vault(212, 440, colour, 106, 160),
            rect(0, 256, 212, 184, 0, { fill: '#10142c', fillOpacity: 0.55 }),
          ]),
        ),
      ],
      [
        `guild_donate_box${i + 1}`,
        centred(190, 180, glow(0, 0, 88, '#fff0b0', 0.55) + at(0, 66, groundShadow(160)) + gift()),
      ],
    ]),
  ),
  donated: seal('已捐献', '#2f8a2a'),
});

const treasury = (): Sprites => ({
  guild_treasuryBox1: centred(170, 156, at(0, 62, groundShadow(150)) + at(0, 8, icon('chest', 136))),
  guild_treasuryBox2: centred(170, 156, at(0, 62, groundShadow(150)) + at(0, 12, openChest(), 1.45)),
  guild_treasuryState1: seal('已领取', '#c2342c'),
  guild_treasuryState2: seal('已过期', '#5a4a6a'),
});

const arrow = (colour: string): Sprite => centred(48, 40, shape('M-20 -7H0V-16L20 0L0 16V7H-20Z', colour, 2.5));

const skill = (): Sprites => ({
  ...Object.fromEntries(
    Array.from({ length: JOB_COUNT }, (_, j) => [`guildSkill_type${j + 1}`, centred(170, 170, jobEmblem(j + 1))]),
  ),
  guildSkill_arrow1: arrow('#ffc93c'),
  guildSkill_arrow2: arrow('#5a648c'),
  chosen: centred(
    132,
    132,
    glow(0, 0, 66, '#ffe27a', 1) + band('M-55 0A55 55 0 1 0 55 0A55 55 0 1 0 -55 0', '#ffe27a', 5),
  ),
  maxed: centred(260, 90, stamp('已达最高等级', '#b3541e', 30), 6),
});

export default { guild, 'guild/map': map, 'guild/donate': donate, 'guild/treasury': treasury, 'guild/skill': skill };
