import { FRAMES, type FrameName } from '#formats/kit';
import type { Colour } from './colours';
import { type Args, type Part, type Place, part, read } from './node';
import { frame, frameOf, sprite } from './pictures';
import { caption, label } from './texts';

export type ButtonColour = 'yellow' | 'blue' | 'red' | 'gray';
const LINES: Record<ButtonColour, Colour> = { yellow: '#5d3600', blue: '#052a61', red: '#4e0808', gray: '#2a2a2a' };

export interface ButtonOptions extends Place {
  /** Its caption, or the id of a language text. */
  text?: string | number;
  /** Yellow for the main action, blue for other actions, red for a loss or for leaving, gray for unavailable. */
  color?: ButtonColour;
  /** 80 high and not 60. */
  big?: boolean;
  /** The name of the caption, where code changes it. */
  caption?: string;
}

export function button(name: string, options: ButtonOptions, marks: readonly Part[] = []): Part {
  const { text, color = 'blue', big = false, caption, ...place } = options;
  const kind = big && `${color}Big` in FRAMES ? (`${color}Big` as FrameName) : color;
  const height = big ? 80 : 60;
  const fontSize = big ? 30 * Math.max(1, (place.height ?? height) / height) : 24;
  const line = { stroke: Math.round(fontSize / 9.5), strokeColor: LINES[color], color: '#fffdf5' } as const;
  return part('Image', name, { ...frameOf(kind), width: big ? 240 : 160, height, pressed: true, ...place }, [
    label(caption ?? '', { text, fontSize: Math.round(fontSize), ...line, centerX: 0, centerY: -3 }),
    ...marks,
  ]);
}

export interface InputOptions extends Place {
  /** Shown while nothing is typed. */
  prompt?: string;
  maxChars?: number;
  digitsOnly?: boolean;
  /** Several lines, from the top. */
  multiline?: boolean;
  password?: boolean;
  color?: Colour;
  promptColor?: Colour;
}

/** A field to type into. */
export function input(name: string, options: InputOptions = {}): Part {
  const { prompt, maxChars, digitsOnly, multiline, password, promptColor = 'note', color = 'text', ...place } = options;
  const typing = { prompt, maxChars, digitsOnly, multiline, password, promptColor, color };
  const inside = multiline ? { top: 12, bottom: 12 } : { top: 0, bottom: 0 };
  return {
    ...frame('insetPaper', { width: 300, height: 50, ...place }, [
      part('TextInput', name, { ...typing, left: 16, right: 16, ...inside }),
    ]),
    ground: 'paper',
  };
}

/** A progress bar. `fill` names the node whose width shows the progress. */
export function bar(name: string, options: Place & { fill: string; color?: 'gold' | 'green' | 'blue' | 'red' }): Part {
  const { fill, color = 'green', width = 300, ...place } = options;
  const kind = ({ gold: 'barGold', green: 'barGreen', blue: 'barBlue', red: 'barRed' } as const)[color];
  const inside = frame(kind, fill, { x: 3, y: 3, width: width - 6, height: 18 });
  return frame('bar', name, { width, height: 24, ...place }, [inside]);
}

/** A box to tick: `tick` is the name of its mark. */
export const checkBox = (name: string, tick: string, place: Place = {}): Part =>
  sprite('checkBox', name, { mouseEnabled: true, ...place }, [sprite('tick', tick)]);

/** On and off: `on` is the name of the picture that covers the other while it is on. */
export const toggle = (name: string, on: string, place: Place = {}): Part =>
  sprite('switchOff', name, { mouseEnabled: true, ...place }, [sprite('switchOn', on)]);

interface StepperOptions extends Place {
  less: string;
  more: string;
  value: string;
  /** How many digits can be typed. Without it the number is a label. */
  maxChars?: number;
}

/** Chooses a number: buttons for less and more, and the number between them. */
export const stepper = (...args: Args<StepperOptions>): Part => {
  const { name, options } = read(args);
  const { less, more, value, maxChars, width = 220, ...place } = options;
  return part('Node', name, { width, height: 46, ...place }, [
    {
      ...frame('insetPaper', { left: 36, right: 36, top: 3, height: 40 }, [
        maxChars ? typedNumber(value, maxChars) : number(value),
      ]),
      ground: 'paper',
    },
    sprite('less', less, { left: 0, pressed: true }),
    sprite('more', more, { right: 0, pressed: true }),
  ]);
};

const number = (name: string): Part => label(name, { text: '1', centerX: 0, centerY: 0 });
const typedNumber = (name: string, maxChars: number): Part => {
  const typing = { maxChars, digitsOnly: true, align: 'center', color: 'text' };
  return part('TextInput', name, { ...typing, left: 10, right: 10, top: 0, bottom: 0 });
};

const TABS = {
  nav: ['navTab', 'navTabOn'],
  edge: ['edgeTab', 'edgeTabOn'],
  small: ['smallTab', 'smallTabOn'],
} as const;

/** The inside of a tab: `on` is the name of the picture that shows while it is chosen, `text` that of its caption. */
export function tab(
  kind: keyof typeof TABS,
  { on, text, maxWidth }: { on: string; text: string; maxWidth?: number },
): Part[] {
  const [off, chosen] = TABS[kind];
  const rise = kind === 'small' ? 0 : 8;
  return [
    frame(off, { top: rise }),
    frame(chosen, on, { visible: false }),
    caption(text, { fontSize: 22, centerX: 0, centerY: rise / 4, maxWidth }),
  ];
}
