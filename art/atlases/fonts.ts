/** Bitmap fonts: one sprite for each character. */
import { letterName } from '#formats/atlas';
import { type Sprites, sprite } from '../draw/sprite';
import { type DigitKind, digits } from '../kit/digits';

interface PictureFont {
  kind: DigitKind;
  size: number;
  letters: string;
}
const font = (kind: DigitKind, size: number, more = ''): PictureFont => ({ kind, size, letters: `0123456789${more}` });

/** Bitmap fonts by the name that the game uses. */
const FONTS: Record<string, PictureFont> = {
  // VIP levels: small on badges, large on the VIP screen.
  vip: font('power', 26, 'vVIP'),
  vip1: font('power', 40, 'vVIP'),
  // Slot number of a hero in a formation.
  battlePos: font('power', 54),
  // Number of an empty formation slot.
  battleSlot: font('level', 56),
  // The old and the new level of the player.
  levelReward: font('power', 46),
  // Ranks and amounts of guild, funds and expedition.
  guild: font('level', 30),
  fund: font('power', 34, '%'),
  yuanZheng: font('level', 24),
  power: font('power', 44, '+-万亿.'),
  // The player's power in the top bar of the main screen.
  ownPower: font('power', 28, '万亿.'),
  jjcWin: font('power', 40, '+-连胜wm'),
  jjcLose: font('steel', 40, '+-连败lm'),
  charge: font('power', 34),
  // Rounds of a battle.
  bmFont1: font('round', 38, '回合'),
  // Quiz: answered questions and points.
  answer: font('crit', 40, '+-/'),
};

/** Character widths relative to the font size. Digits have `DIGIT_WIDTH`. */
const WIDTH: Record<string, number> = {
  '1': 0.5,
  '%': 0.97,
  '+': 0.6,
  '-': 0.4,
  '.': 0.4,
  '/': 0.4,
  I: 0.43,
  P: 0.67,
  V: 0.73,
  v: 0.58,
  万: 1,
  亿: 1,
  连: 1,
  胜: 1,
  败: 1,
  回: 1,
  合: 1,
  场: 1,
};
/** Latin letters that the arena's win and loss counts use in place of these characters. */
const WORDS: Record<string, string> = { w: '胜', l: '败', m: '场' };
const DIGIT_WIDTH = 0.59;
/** Extra width for the outline, so that the next character does not cover it. Relative to the font size. */
const OUTLINE = 0.11;

/** Offset that makes up for the slant, which moves a decimal point towards the digit before it. */
const POINT_SHIFT = 0.04;

const pictureFont = ({ kind, size, letters }: PictureFont): Sprites =>
  Object.fromEntries(
    [...letters].map(letter => {
      const drawn = WORDS[letter] ?? letter;
      const width = Math.round(size * ((WIDTH[drawn] ?? DIGIT_WIDTH) + OUTLINE));
      const height = Math.round(size * 1.12);
      const x = width / 2 + (drawn === '.' ? size * POINT_SHIFT : 0);
      return [letterName(letter), sprite(width, height, digits(x, height / 2, drawn, kind, size), 12)];
    }),
  );

const pictureFonts: Record<string, () => Sprites> = Object.fromEntries(
  Object.entries(FONTS).map(([name, font]) => [`font/${name}`, () => pictureFont(font)]),
);

export default pictureFonts;
