import { FRAMES } from '#formats/kit';
import { type Ground, type Part, type Parts, type Place, part, script } from './node';
import { fill, frame, frameOf, image, sprite, spriteOf } from './pictures';
import { label } from './texts';

// The start screens stand before the game's components are loaded: their windows and buttons are made of
// plain nodes.

/** The root of a screen: its view class, by path. */
export const view = (type: string, children: Parts): Part => part(type, undefined, {}, children);

/** Makes a node shrink a little while it is pressed. */
export const PRESSED = script('script/ScaleClick');

type ButtonColour = 'yellow' | 'blue';
const LINES = { yellow: '#5d3600', blue: '#052a61' } as const;

export interface ButtonOptions extends Place {
  text: string;
  /** Yellow is the one step forward, blue any other way. */
  color?: ButtonColour;
}

/** A big button. It turns and shrinks around its middle. */
export function button(name: string, { text, color = 'yellow', ...place }: ButtonOptions): Part {
  const { height } = FRAMES[`${color}Big`];
  const look = { ...frameOf(`${color}Big`), width: 240, height, anchorX: 0.5, anchorY: 0.5 };
  const size = (place.height ?? height) > height ? 36 : 30;
  return part('Image', name, { ...look, scripts: [PRESSED], ...place }, [
    label({
      text,
      fontSize: size,
      color: '#fffdf5',
      stroke: Math.round(size / 9.5),
      strokeColor: LINES[color],
      centerX: 0,
      centerY: -3,
    }),
  ]);
}

export interface PopupOptions {
  /** The name of the frame, where code needs it. */
  frame?: string;
  title: string;
  /** The name of the title, where code changes it. */
  titleName?: string;
  width?: number;
  height: number;
  /** Shows the closing mark at the corner. */
  close?: boolean;
}

/** A window over the darkened screen: a tap beside it, on `img_mask`, closes it. */
export function popup(type: string, options: PopupOptions, children: Parts): Part {
  const { width = 640, height, title, titleName = '', close } = options;
  const window: Part = {
    ...part('Node', options.frame, { width, height, centerX: 0, centerY: 0, mouseEnabled: true }, [
      frame('paper'),
      ...children,
      titlePlate(titleName, title),
      ...(close ? [sprite('close', { right: -14, top: -14, anchorX: 0.5, anchorY: 0.5, scripts: [PRESSED] })] : []),
    ]),
    ground: 'paper',
  };
  return view(type, [mask(), window]);
}

const mask = (): Part => image('img_mask', { ...spriteOf('black'), ...fill({}), alpha: 0.76, mouseEnabled: true });

/** The title on its plate, which stands across the upper edge. */
const titlePlate = (name: string, text: string): Part =>
  frame('plate', { width: 360, height: 68, centerX: 0, top: -34 }, [
    label(name, { text, fontSize: 32, color: '#ffe08a', stroke: 3, strokeColor: '#4a210c', centerX: 0, centerY: -3 }),
  ]);

/** A part that is repeated: the cell of a list, a row. */
export const item = (type: string, options: Place & { ground?: Ground }, children: Parts): Part => {
  const { ground, ...place } = options;
  return { ...part(type, undefined, place, children), ...(ground && { ground }) };
};
