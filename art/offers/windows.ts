import { at, linear, rect, type Svg } from '../draw/svg';
import { goldText, text } from '../draw/text';
import { hero, inHand } from '../heroes/hero';
import { icon } from '../icons/icon';
import { stars } from '../kit/point';
import { ribbon } from '../kit/ribbon';
import { tower } from '../scenery/castle';
import { glow } from '../scenery/sky';
import { floor, headline, inPlaque, landscape, lantern, type SkyColours } from './scenery';
import { heap, showpiece } from './treasure';

// The grounds of the offers that open as windows of their own.

export const FIRST_CHARGE = { width: 700, height: 960, split: 560 };

/** The whole window of a first-charge tier. It is cut in two at `split`. */
export function firstChargeWindow(name: string, title: string, condition: string, mood: SkyColours): Svg {
  const { width, height, split } = FIRST_CHARGE;
  return inPlaque(
    width,
    height,
    [
      landscape(width, split, mood, 490),
      at(340, split, heap(['coin', 'gem'], 4, 52, 3)),
      at(532, split + 10, hero(name, 1.4, 'guard', { mood: 'smile' })),
      at(650, split + 4, showpiece('gift', 110)),
      headline(38, 92, title, condition, 72),
      goldText(40, 250, '送五星英雄', { size: 50, anchor: 'start' }),
      at(166, 314, stars(5, 5, 1.3, 'gold', 40)),
      text(42, 374, name, { size: 44, face: 'serif', stroke: '#1a1030', edge: 4.4 }),
      floor(width, split, height - split, mood.sky),
    ].join(''),
  );
}

export const GIFT = { width: 620, height: 840 };
const GIFT_SCENE_HEIGHT = 420;

function giftWindow(title: string, mood: SkyColours, scene: readonly Svg[]): Svg {
  const { width, height } = GIFT;
  const inside = landscape(width, GIFT_SCENE_HEIGHT, mood, width / 2) + scene.join('');
  return (
    inPlaque(width, height, inside + floor(width, GIFT_SCENE_HEIGHT, height - GIFT_SCENE_HEIGHT, mood.sky)) +
    at(width / 2, GIFT_SCENE_HEIGHT - 4, ribbon(340) + goldText(0, -6, title, { size: 48 }))
  );
}

export const giftWindows = (): Record<string, Svg> => ({
  grow: giftWindow('成长礼包', { sky: '#9a2c3c', light: '#ffb050' }, [
    at(310, 450, hero('烬羽', 1.24, 'lift', { mood: 'smile' })),
    at(100, 400, showpiece('scroll', 130)),
    at(520, 400, showpiece('gift', 130)),
  ]),
  level: giftWindow('等级礼包', { sky: '#24509e', light: '#a8e8ff' }, [
    at(84, 420, tower(76, 190)),
    at(536, 420, tower(76, 190)),
    at(310, 400, heap(['coin', 'gem', 'coin'], 8, 62, 5)),
    at(310, 350, showpiece('chest', 220)),
    glow(310, 110, 100, '#fff4d2', 0.7),
    at(310, 108, icon('crown', 120), 1, -8),
  ]),
  time: giftWindow('限时礼包', { sky: '#6a2a8e', light: '#ff9ac0' }, [
    at(70, 0, lantern(90)),
    at(460, 0, lantern(30)),
    at(550, 0, lantern(90)),
    at(120, 396, showpiece('gift', 150)),
    at(500, 396, showpiece('gift', 150)),
    at(310, 452, hero('琴歌', 1.22, 'cheer', { turn: 0, holds: inHand('hourglass', 96) })),
  ]),
});

export const FUND = { width: 710, height: 1100 };

/** The fund's hero stands at the right of the header; the days lie on the dark field below. */
export function fundWindow(): Svg {
  const { width, height } = FUND;
  const mood = { sky: '#3a3a9a', light: '#ffd27a' };
  return inPlaque(
    width,
    height,
    [
      landscape(width, 400, mood, 540),
      at(432, 402, heap(['coin'], 4, 46, 2)),
      at(650, 404, heap(['coin', 'gem'], 5, 48, 6)),
      headline(36, 74, '限时基金', '', 66),
      floor(width, 400, height - 400, mood.sky),
      rect(24, 584, width - 48, 336, 14, {
        fill: linear(['#0e1426', '#1d2745']),
        stroke: '#b5803f',
        strokeWidth: 2,
        opacity: 0.85,
      }),
    ].join(''),
  );
}
