import type { Colour } from './colours';
import { type Args, type Part, type Place, part, read } from './node';
import { frame } from './pictures';

export interface InputOptions extends Place {
  /** Shown while nothing is typed. */
  prompt?: string;
  promptColor?: Colour;
  fontSize?: number;
  color?: Colour;
  maxLength?: number;
  digits?: boolean;
}

/** A field to type into, 50 high. */
export function input(...args: Args<InputOptions>): Part {
  const { name, options } = read(args);
  const { prompt, promptColor = 'note', fontSize = 24, color = 'text', maxLength, digits, ...place } = options;
  const typing = { prompt, promptColor, fontSize, color, maxLength, digits };
  return frame('insetPaper', { width: 300, height: 50, ...place }, [
    { ...part('Input', name, { ...typing, left: 16, right: 16, top: 0, bottom: 0 } as Place), ground: 'paper' },
  ]);
}
