import type { FrameName } from '#formats/kit';
import { group } from './boxes';
import { redDot } from './items';
import { type Part, type Place, part } from './node';
import { frame, image } from './pictures';
import { caption } from './texts';
import { item } from './windows';

const BUTTONS = 'app/components/extend/';

interface Jewel {
  ground: FrameName;
  /** The caption's outline colour. */
  line: `#${string}`;
  big?: boolean;
  /** It has room for a picture and an amount before its caption. */
  cost?: boolean;
}

/** The scene of a common button. Code gives it caption, colour and cost. */
export function jewel(name: string, { ground, line, big = false, cost = false }: Jewel): Part {
  const height = big ? 80 : 60;
  const width = (big ? 240 : 160) + (cost ? (big ? 40 : 56) : 0);
  const text = { strokeColor: line, centerY: -3 } as const;
  const icon = big ? 44 : 34;
  const amount = { ...text, fontSize: big ? 26 : 21, left: 20 + icon, visible: false };
  return item(`${BUTTONS}${name}`, { width, height }, [
    group('box_main', { left: 0, right: 0, top: 0, bottom: 0, pressed: true }, [
      frame(ground, 'img_bg'),
      caption('lbl_text', { ...text, fontSize: big ? 30 : 24, centerX: 0 }),
      ...(cost ? [image('img_icon', { width: icon, height: icon, left: 16, centerY: -3, visible: false })] : []),
      ...(cost ? [caption('lbl_num', amount)] : []),
      redDot('img_redpoint', { right: -4, top: -8 }),
    ]),
  ]);
}

export type ButtonState =
  'yellow' | 'yellow_small' | 'blue' | 'blue_small' | 'red' | 'red_small' | 'gray' | 'gray_small';

export interface ComButtonOptions extends Place {
  /** Its caption, or the id of a language text. */
  text?: string | number;
  state?: ButtonState;
  /** Large ones are 80 high; those with `Icon` can name a cost, those with `Image` carry a picture. */
  kind?: 'ComButton' | 'ComBigButton' | 'IconButton' | 'IconBigButton' | 'ImageButton' | 'ImageBigButton';
}

/** A common button of the game, whose caption, colour and red point code can change. */
export function comButton(name: string, { text, state, kind = 'ComButton', ...place }: ComButtonOptions = {}): Part {
  const words = typeof text === 'number' ? { lan: text } : { text };
  return part<object>(`${BUTTONS}${kind}`, name, { ...place, ...words, currentState: state });
}
