/** Picture fonts: each character is a picture of its own, which the game sets side by side. */
import { letterName } from '#formats/atlas';
import { type Sprites, sprite } from '../draw/sprite';
import { type DigitKind, digits } from '../kit/digits';

interface PictureFont {
  kind: DigitKind;
  size: number;
  letters: string;
}
const font = (kind: DigitKind, size: number, more = ''): PictureFont => ({ kind, size, letters: `0123456789${more}` });

/** By the name under which the game asks for them; first what each is for. */
const FONTS: Record<string, PictureFont> = {
  // VIP levels: small on badges, large on the VIP screen.
  vip: font('power', 26, 'vVIP'),
  vip1: font('power', 40, 'vVIP'),
  // The place of a hero in a formation.
  battlePos: font('power', 54),
  // The number of a place where nobody stands.
  battleSlot: font('level', 56),
  // The old and the new level of the player.
  levelReward: font('power', 46),
  // Ranks and amounts of guild, funds and expedition.
  guild: font('level', 30),
  fund: font('power', 34, '%'),
  yuanZheng: font('level', 24),
  power: font('power', 44, '+-万亿.'),
  // The player's own, above the main screen.
  ownPower: font('power', 28, '万亿.'),
  jjcWin: font('power', 40, '+-连胜wm'),
  jjcLose: font('steel', 40, '+-连败lm'),
  charge: font('power', 34),
  // Rounds of a battle.
  bmFont1: font('round', 38, '回合'),
  // Questions that were answered, points that were won.
  answer: font('crit', 40, '+-/'),
};

/** Widths of the letters in parts of their size; all others are digits. */
const WIDTH: Record<string, number> = {
  '1': 0.5,
  '%': 0.97,
  '+': 0.6,
  '-': 0.4,
  '.': 0.34,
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
/** Letters that stand for words in the arena's counts of wins and losses. */
const WORDS: Record<string, string> = { w: '胜', l: '败', m: '场' };
const DIGIT_WIDTH = 0.59;
/** Room for the outline, which the next letter would else draw over its neighbour. */
const OUTLINE = 0.11;

const pictureFont = ({ kind, size, letters }: PictureFont): Sprites =>
  Object.fromEntries(
    [...letters].map(letter => {
      const drawn = WORDS[letter] ?? letter;
      const width = Math.round(size * ((WIDTH[drawn] ?? DIGIT_WIDTH) + OUTLINE));
      const height = Math.round(size * 1.12);
      return [letterName(letter), sprite(width, height, digits(width / 2, height / 2, drawn, kind, size), 12)];
    }),
  );

export const pictureFonts: Record<string, () => Sprites> = Object.fromEntries(
  Object.entries(FONTS).map(([name, font]) => [`font/${name}`, () => pictureFont(font)]),
);

export default pictureFonts;
