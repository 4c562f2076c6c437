import { BUBBLE, crossMark, downArrow, horn, plate, sideTab, speechBubble } from '../chat/window';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, path, rect, type Svg } from '../draw/svg';
import { FACES, face } from '../icons/face';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { cutCorners } from '../kit/outline';
import { tab } from '../kit/tab';
import { stamp } from '../kit/word';

const stretching = (w: number, h: number, art: Svg): Sprite => ({ ...sprite(w, h, art), stretches: true });
/** Icon of what a recruitment message seeks members for, such as a guild. */
const recruitSign = (art: Svg): Sprite =>
  sprite(56, 56, plate(56, 56, '#5a371d', '#5a70b4', '#26356a') + at(28, 28, art));

const chat = (): Sprites => ({
  chat_tab1: sprite(69, 165, sideTab(69, 165, false)),
  chat_tab2: sprite(84, 165, sideTab(84, 165, true)),
  chat_gear: sprite(76, 60, tab(76, 60, false) + at(38, 32, icon('gear', 44))),
  chat_gift: centred(68, 68, icon('gift', 64)),
  chat_horn: centred(56, 56, horn()),
  chat_cross: centred(30, 30, crossMark()),
  chat_down: centred(28, 30, downArrow()),
  chat_quiz: centred(96, 96, icon('scroll', 92)),
  chat_right: centred(120, 70, stamp('答对', '#2f9a2a')),
  chat_divider: stretching(8, 4, rect(0, 0, 8, 4, 0, { fill: '#b88848', opacity: 0.7 })),
  chat_bubble: stretching(BUBBLE.width, BUBBLE.height, speechBubble(false)),
  chat_bubble_own: stretching(BUBBLE.width, BUBBLE.height, speechBubble(true)),
  chat_notice: stretching(40, 60, plate(40, 60, '#a8702c', '#fff4d6', '#ffe9ae')),
  chat_tip: stretching(40, 46, plate(40, 46, '#2b1608', '#4a5f9e', '#26356a')),
  chat_shade: stretching(40, 40, path(cutCorners(0, 0, 40, 40, 12), { fill: '#7a4c28', opacity: 0.28 })),
  icon_warn_6: recruitSign(glyphIcon('dungeon-gate', 'sea', { size: 42 })),
  icon_warn_9: recruitSign(glyphIcon('mine-wagon', 'gold', { size: 42 })),
  icon_warn_11: recruitSign(icon('banner', 44)),
  icon_warn_13: recruitSign(icon('cup', 42)),
});

const SIGNS = [
  ['hearts', 'rose'],
  ['star-swirl', 'gold'],
  ['clover', 'leaf'],
  ['trophy', 'gold'],
] as const;

/** Emoticons inside chat texts: "[1]" is the first. */
const emoticons = (): Sprites => {
  const faces = Array.from({ length: FACES }, (_, i) => face(i + 1));
  const signs = SIGNS.map(([name, matter]) => glyphIcon(name, matter, { size: 46 }));
  return Object.fromEntries(
    [...faces, ...signs].map((art, i) => [`emoticon_${i + 1}`, centred(29, 29, at(0, 0, art, 0.58))]),
  );
};

export default { chat, emoticon: emoticons };
