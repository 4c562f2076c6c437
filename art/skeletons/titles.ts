import type { SkeletonFile } from '#formats/skeleton';
import type { Colour } from '../draw/colour';
import type { Stop } from '../draw/svg';
import { goldText } from '../draw/text';
import { burst, feathers, type Parts } from './burst';
import { type Motion, type Piece, skeleton } from './skeleton';
import type { Sprite } from './sprites';

const SIZE = 92;
const STEP = 98;
/** Delay between two letters, in ms. */
const LETTER_DELAY_MS = 80;
const LETTER_FALL_MS = 180;

/** Style of the heading of a lost battle. */
export const LOST: { fill: Stop[]; stroke: Colour } = {
  fill: [
    [0, '#f4f6ff'],
    [0.5, '#b4bdd8'],
    [1, '#66709a'],
  ],
  stroke: '#262a48',
};

const letter = (word: string, style?: typeof LOST): Sprite => ({
  width: SIZE * 1.3,
  height: SIZE * 1.4,
  drawing: goldText(0, 0, word, { size: SIZE, spacing: 0, ...style }),
});

/** Sprites of the single letters of all headings, such as "gold_胜". */
export const LETTERS: Record<string, Sprite> = {
  ...Object.fromEntries([...'恭喜获得战斗胜利等级提升扫荡完合成功败'].map(word => [`gold_${word}`, letter(word)])),
  ...Object.fromEntries([...'战斗失败'].map(word => [`steel_${word}`, letter(word, LOST)])),
};

/**
 * An animated heading. In clip "1" the letters fall into place and the effects of `behind` start; clip "2" is the loop
 * after it. The letters are in the slots "1" to "4", so that the game can replace them with another heading.
 */
function title(words: string, behind: (start: number) => Parts[]): SkeletonFile {
  const letters = [...words];
  const end = letters.length * LETTER_DELAY_MS + LETTER_FALL_MS;
  const pieces: Record<string, Piece> = {};
  const moves: Motion['moves'] = {};
  for (const parts of behind(end)) {
    Object.assign(pieces, parts.pieces);
    Object.assign(moves, parts.moves);
  }
  const breath: Motion['moves'] = {};
  for (const [i, word] of letters.entries()) {
    const name = String(i + 1);
    const start = i * LETTER_DELAY_MS;
    pieces[name] = { picture: `gold_${word}`, at: [(i - (letters.length - 1) / 2) * STEP, 0] };
    moves[name] = {
      scale: `${start} 2.6, ${start + LETTER_FALL_MS} .94 quad.in, ${start + LETTER_FALL_MS + 90} 1 back.out`,
      alpha: `${start} 0, ${start + LETTER_FALL_MS * 0.6} 1`,
    };
    const beat = 1600 + i * 90;
    breath[name] = { y: `0 0, ${beat} 0, ${beat + 160} -9 sine.out, ${beat + 340} 0 sine.in` };
  }
  return skeleton(pieces, {
    '1': { length: end + 1400, moves },
    '2': { length: 2600, moves: breath },
  });
}

const prize = (): SkeletonFile => title('恭喜获得', start => [burst(start - 60), feathers(start - 20)]);
const levelUp = (): SkeletonFile => title('等级提升', start => [burst(start - 60)]);

export default { 'HuoDe/HuoDe': prize, 'DengJiTiSheng/DengJiTiSheng': levelUp };
