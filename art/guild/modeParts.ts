/** Small drawings of the guild's war, adventure and treasure hunt. */
import { type Colour, dark, light } from '../draw/colour';
import { band, gem, highlight, line, shade, shape, stroke } from '../draw/ink';
import { at, circle, ellipse, linear, mirrored, path, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { activityRing } from '../kit/activity';
import { bronze, cutCorners } from '../kit/outline';
import { nibOrnament } from '../kit/plate';

const GOLD = '#f0bd55';

/** A chest, centred, 130 by 110. */
export function chest(wood: Colour, metal: Colour, isOpen = false): Svg {
  const lid = isOpen
    ? shape('M-54 -6L-46 -50H46L54 -6Z', dark(wood, 0.45)) + band('M-46 -50H46', metal, 6)
    : shape('M-60 -4V-20Q-60 -50 -30 -50H30Q60 -50 60 -20V-4Z', light(wood, 0.12)) +
      highlight('M-52 -26Q-50 -43 -30 -43H20Q-30 -40 -52 -26Z') +
      band('M-36 -49V-4M36 -49V-4', metal, 9);
  return [
    ellipse(3, 48, 66, 10, { fill: '#14163a', opacity: 0.4 }),
    lid,
    shape('M-60 -4H60L55 46H-55Z', wood),
    shade('M24 -4H60L55 46H22Z', 0.2),
    stroke('M-57 21H57', dark(wood, 0.55), 2),
    band('M-36 -4V45M36 -4V45', metal, 9),
    band('M-60 -3H60', metal, 7),
    shape('M-13 -14H13V12L0 22L-13 12Z', metal),
    gem(0, 2, 6, '#e63b36'),
  ].join('');
}

export const lockedChest = (): Svg => chest('#5d6480', '#a9b2c8') + at(0, 14, icon('lock', 56));

/** A round button with its caption across the lower edge. Centred, 100 wide. */
export const captionedRound = (face: Svg, words: string): Svg =>
  at(0, -4, at(0, 0, activityRing(), 1.25) + face) +
  text(0, 35, words, { size: 21, stroke: '#0b0d20', anchor: 'middle' });

const LEAGUE_COLOURS = ['#c47a45', '#aebbd6', '#62d6dc', '#ffcf4a'];

/** The shield of a league, with a feather a side for each step above bronze. Centred, 112 wide. */
export function leagueShield(league: number): Svg {
  const colour = LEAGUE_COLOURS[league - 1];
  const wing = Array.from({ length: league - 1 }, (_, i) =>
    at(24, 18, shape('M0 0Q18 -16 34 -6Q20 8 0 6Z', light(colour, 0.3), 2.5), 1, -14 - i * 24),
  ).join('');
  return [
    mirrored(wing),
    shape('M0 -42L34 -30V8Q34 34 0 50Q-34 34 -34 8V-30Z', colour, 3.5),
    shape('M0 -31L24 -23V7Q24 26 0 38Q-24 26 -24 7V-23Z', dark(colour, 0.62), 2),
    at(0, 3, nibOrnament(1.2, light(colour, 0.3))),
    league === LEAGUE_COLOURS.length ? at(0, -41, icon('crown', 36)) : '',
  ].join('');
}

/** A hanging banner of the honour roll, 310 by 450, with a medallion for the place's number. */
export function honourBanner(cloth: Colour, metal: Colour): Svg {
  return [
    shape('M20 44H290V392L155 444L20 392Z', cloth, 4, 80),
    shade('M232 44H290V392L232 414Z', 0.14),
    band('M34 50V382L155 428L276 382V50', metal, 4),
    band('M10 44H300', metal, 10),
    gem(11, 44, 9, metal) + gem(299, 44, 9, metal),
    circle(155, 48, 43, { fill: linear([light(metal, 0.6), metal, dark(metal, 0.45)]), ...line(3) }),
    circle(155, 48, 33, { fill: dark(cloth, 0.35), ...line(2) }),
  ].join('');
}

/** A member's row on the battlefield, in the colour of its side. It stretches. */
export const sideRow = (colour: Colour): Svg =>
  path(cutCorners(0, 0, 60, 60, 11), { fill: bronze() }) +
  path(cutCorners(2, 2, 56, 56, 10), { fill: linear([light(colour, 0.08), dark(colour, 0.35)]) });

/** What a place in a group leads to. Centred, 84 by 36. */
export const riseMark = (words: string, colour: Colour, sign: string): Svg =>
  rect(-41, -16, 82, 32, 16, { fill: linear([light(colour, 0.2), dark(colour, 0.2)]), ...line(2, dark(colour, 0.7)) }) +
  at(-25, 0, path(sign, { fill: '#fffdf5' })) +
  text(10, 0, words, { size: 20, anchor: 'middle' });

/** The guild's ship, floating on 0,0. 240 wide and 250 high. */
export function ship(): Svg {
  const sail = (d: string) => shape(d, '#fbf0d8');
  return [
    stroke('M-14 -40V-218M58 -40V-168', '#5a3a24', 7),
    shape('M-14 -220L28 -208L-14 -194Z', '#e63b36'),
    sail('M-72 -186Q-14 -200 40 -186Q60 -130 40 -76Q-14 -90 -72 -76Q-52 -130 -72 -186Z'),
    stroke('M-66 -170Q-12 -183 44 -170M-66 -93Q-12 -106 44 -93', '#8a3cb4', 7),
    at(-6, -138, nibOrnament(1.2)),
    sail('M62 -160Q104 -116 106 -66Q84 -76 62 -70Z'),
    shape('M-112 -74Q-70 -52 0 -50Q70 -50 116 -66Q96 0 54 6H-62Q-100 -10 -112 -74Z', '#9a5c30', 4),
    band('M-112 -74Q-70 -52 0 -50Q70 -50 116 -66', GOLD, 6),
    ...[-46, 0, 46].map(x => circle(x, -24, 8, { fill: '#2a1710', stroke: GOLD, strokeWidth: 3.5 })),
    path('M-104 8Q-84 -8 -62 4Q-40 -8 -18 4Q4 -8 26 4Q50 -8 72 4Q92 -6 104 8Q0 22 -104 8Z', { fill: '#eafaff' }),
  ].join('');
}

export const fatigueSign = (): Svg => glyphIcon('ship-wheel', 'gold', { size: 44 });
