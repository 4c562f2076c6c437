import type { Colour } from '../draw/colour';
import { stroke } from '../draw/ink';
import { QUALITY } from '../draw/palette';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import {
  at,
  circle,
  clip,
  clipped,
  group,
  linear,
  linearXY,
  path,
  rect,
  type Stop,
  type Svg,
  times,
} from '../draw/svg';
import { glyphIcon, roundBadge, squareBadge } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { medal } from '../icons/medal';
import { foldButton, MINUS, openBox, PLUS, questionMark, signpost, stepButton } from '../kit/control';
import { digits } from '../kit/digits';
import { cutCorners } from '../kit/outline';
import { GILDED, tab } from '../kit/tab';
import { captionedButton } from '../kit/word';
import { rays } from '../scenery/sky';
import { kit } from './kit';

/** The strip behind a short message: dark in the middle, clear at its ends, gold lines above and below. */
function messageStrip(): Sprite {
  // Eased stops: a linear gradient would show a visible edge where it ends.
  const fade = [0, 0.08, 0.28, 0.55, 0.8, 0.94, 1];
  const across = (colour: Colour, strength: number): string =>
    linearXY(0, 0, 498, 0, [
      ...fade.map((part, i): Stop => [i * 0.06, colour, part * strength]),
      ...fade.map((part, i): Stop => [1 - i * 0.06, colour, part * strength]).reverse(),
    ]);
  const lineAt = (y: number): Svg => rect(0, y, 498, 2, 0, { fill: across('#f0bd55', 0.9) });
  const art = rect(0, 0, 498, 60, 0, { fill: across('#0d1225', 0.88) }) + lineAt(2) + lineAt(56);
  return { ...sprite(498, 60, art), stretches: true };
}

/** Plus sign of an empty slot. */
const emptyPlace = (size: number): Svg =>
  stroke(`M${-size} 0H${size}M0 ${-size}V${size}`, '#0d1225', size * 0.85) +
  stroke(`M${-size} 0H${size}M0 ${-size}V${size}`, '#8fa2cf', size * 0.42);

/** Buttons of a number chooser that step by more than one carry their number. */
const bigStep = (words: string): Svg => stepButton('M0 0') + digits(23, 23, words, 'level', 19);

const heart = (full: boolean): Svg => glyphIcon('hearts', full ? 'ruby' : 'night', { size: 32 });
/** Icon of a toggle, in its on or off state. */
const sign = (glyph: string, on: boolean): Svg => squareBadge(glyph, on ? '#3a88ee' : '#6a7180', 22, 1.3);

/** Lines of text, for the icon of the bullet comments. */
const REMARKS = 'M-13 -10H5M11 -10H13M-9 0H13M-13 10H-9M-3 10H9';
const remarks = (colour: Colour): Svg => stroke(REMARKS, '#101a3c', 9) + stroke(REMARKS, colour, 4.4);

const fire = (fill: number): Svg => {
  const empty = glyphIcon('flame', 'night', { size: 34 });
  if (fill === 0) return empty;
  const full = glyphIcon('flame', 'ember', { size: 34 });
  return fill === 2 ? full : empty + group(full, { clipPath: clip(rect(-20, 0, 40, 20, 0)) });
};

/** Loading spinner: dots of growing brightness on a dark disc. The game rotates it. */
const lights = (count: number): Svg =>
  circle(0, 0, 36, { fill: '#0a0f22', opacity: 0.72 }) +
  times(count, i => {
    const angle = (2 * Math.PI * i) / count;
    const share = (i + 1) / count;
    return circle(24 * Math.cos(angle), 24 * Math.sin(angle), 2 + 2.6 * share, { fill: '#ffd66b', opacity: share });
  });

/** White that fades to the right; a ranking row tints it in the metal of its medal. */
const rankTint = (): Svg => {
  const outline = cutCorners(0, 0, 416, 99, 9);
  const fade = (opacity: number): string =>
    linearXY(0, 0, 416, 0, [
      [0, '#ffffff', opacity],
      [0.3, '#ffffff', opacity * 0.8],
      [1, '#ffffff', 0],
    ]);
  return clipped([path(outline, { fill: fade(0.75) }), rays(54, 50, 350, '#ffffff', 22, 0.5, 5)], outline);
};

const small = (kind: 'yellow' | 'gray', words: string): Sprite =>
  sprite(110, 50, captionedButton(110, 50, kind, words, 21));

const comUi = (): Sprites => ({
  ...kit(['black']),
  com_add1: sprite(46, 46, stepButton(PLUS)),
  com_sub1: sprite(46, 46, stepButton(MINUS)),
  com_add5: sprite(46, 46, bigStep('+5')),
  com_sub5: sprite(46, 46, bigStep('-5')),
  com_add10: sprite(46, 46, bigStep('+10')),
  com_sub10: sprite(46, 46, bigStep('-10')),
  com_add2: centred(60, 60, emptyPlace(18)),
  com_add3: centred(72, 72, emptyPlace(22)),
  com_wh: sprite(46, 48, at(23, 23, questionMark())),
  com_msTtip_bg: messageStrip(),
  com_tab5: { ...sprite(60, 74, tab(60, 74, false)), stretches: true },
  com_tab6: { ...sprite(60, 74, tab(60, 74, true, GILDED)), stretches: true },
  com_lock2: centred(60, 60, icon('lock', 56)),
  com_unlock: centred(52, 52, glyphIcon('padlock-open', 'gold', { size: 48 })),
  com_musicOn: centred(50, 50, sign('musical-notes', true)),
  com_musicOff: centred(50, 50, sign('musical-notes', false)),
  com_soundOn: centred(50, 50, sign('sound-on', true)),
  com_soundOff: centred(50, 50, sign('sound-off', false)),
  com_dan1: centred(50, 50, remarks('#8f9bbd')),
  com_dan2: centred(50, 50, remarks('#eaf0ff')),
  com_see: centred(50, 50, sign('eye-target', true)),
  com_see1: centred(50, 50, sign('eye-target', false)),
  com_preview: centred(50, 52, foldButton(openBox(), false)),
  com_preview2: centred(50, 52, foldButton(openBox(), true)),
  com_path: centred(50, 52, foldButton(signpost(), false)),
  com_path2: centred(50, 52, foldButton(signpost(), true)),
  com_heart: centred(36, 36, heart(true)),
  com_heart_empty: centred(36, 36, heart(false)),
  com_fire_0: centred(38, 38, fire(0)),
  com_fire_1: centred(38, 38, fire(1)),
  com_fire_2: centred(38, 38, fire(2)),
  com_sortStar: centred(61, 61, squareBadge('round-star', '#44548c', 26, 1.3)),
  com_sortStarBg: centred(61, 61, squareBadge('plain-circle', '#44548c', 26, 0)),
  com_sortMing: centred(61, 61, squareBadge('plain-circle', '#7a4fc0', 26, 0)),
  ...Object.fromEntries(
    QUALITY.slice(0, 6).map((colour, i) => [`color_${i + 1}`, centred(61, 61, roundBadge('cut-diamond', colour, 25))]),
  ),
  com_wait: centred(76, 76, lights(10)),
  com_close: centred(40, 40, roundBadge('cancel', '#e8493c', 17)),
  com_get: small('yellow', '领取'),
  com_got: small('gray', '已领取'),
  com_overTime: small('gray', '已过期'),
  com_oget: small('yellow', '领取'),
  com_ogot: small('gray', '已领取'),
  rank_tint: sprite(416, 99, rankTint()),
  table_head: {
    ...sprite(40, 40, path(cutCorners(0, 0, 40, 40, 8), { fill: linear(['#8a5a34', '#6c3f24']) })),
    stretches: true,
  },
  ...Object.fromEntries([1, 2, 3].map(place => [`rank_${place}`, centred(92, 92, medal(place))])),
});

export default { a__com_ui: comUi };
