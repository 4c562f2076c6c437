import { group, panel } from './boxes';
import { type Ground, type Part, type Parts, type Place, part, read } from './node';
import { frame, mask, sprite } from './pictures';
import { CLOSE_HINT, caption, goldCaption } from './texts';

/** A screen as large as the stage, under the path of its class. */
export const view = (type: string, children: Parts, timelines?: Place['timelines']): Part =>
  timelines ? part(type, { timelines }, children) : part(type, children);

/** A screen on night blue, which hides what lies beneath it. */
export const page = (type: string, children: Parts): Part =>
  view(type, [frame('night', { mouseEnabled: true }), ...children]);

/** A component: a cell, a row, an icon. It needs its size, and the ground on which it will be shown. */
export const item = (type: string, { ground, ...place }: Place & { ground?: Ground }, children: Parts): Part => ({
  ...part(type, place, children),
  ...(ground && { ground }),
});

export interface PopupOptions {
  title?: string | number;
  width?: number;
  height: number;
  /** The name of the window, where code needs it. In the game that is its frame's, usually "popUp". */
  name?: string;
}

export interface StartPopupOptions extends PopupOptions {
  /** The name of the title, where code changes it. */
  titleName?: string;
  /** Shows the closing mark at its corner, under this name. */
  close?: string;
}

/**
 * A window of the game. The view stack puts it into the middle, over the darkened screen, and a tap beside it
 * closes it, like its closing mark. Its frame is a `PopUpComp`, which code gives its title and rules.
 */
export function popup(type: string, options: PopupOptions, children: Parts): Part {
  const { name = 'popUp', width = 640, height, title } = options;
  const words = typeof title === 'number' ? { lan: title } : { title };
  const frame = part<object>('app/components/pop/PopUpComp', name, { left: 0, right: 0, top: 0, bottom: 0, ...words });
  const contents = children.map((child): Part => ({ ground: 'paper', ...child }));
  return item(type, { width, height }, [frame, ...contents]);
}

/** For a window without a frame's closing mark. By default it stands just below the window. */
export const closeHint = (place: Place = { bottom: -50 }): Part =>
  caption({ ...CLOSE_HINT, mouseEnabled: false, ...place });

/** On its own ground, because the start screen's texts show through the darkness. */
const START_HINT = frame('inset', { width: 480, height: 60, centerX: 0, bottom: -68 }, [closeHint({ centerY: 0 })]);

/** A launcher window with its own mask, `img_mask`; a tap on the mask closes it. */
export function startPopup(type: string, options: StartPopupOptions, children: Parts): Part {
  const { name, width = 640, height, title, titleName, close } = options;
  const corner = sprite('close', close, { right: -14, top: -14, pressed: true });
  return view(type, [
    mask('img_mask'),
    panel('paper', name, { width, height, centerX: 0, centerY: 0, mouseEnabled: true }, [
      ...children,
      ...(title === undefined ? [] : [titlePlate(titleName, title)]),
      close === undefined ? START_HINT : corner,
    ]),
  ]);
}

/**
 * The parts of a full screen that are laid out for one height. On a lower stage they shrink. Without a place they have
 * the whole screen.
 */
export function fixedPage(...args: [place: Place, children: Parts] | [children: Parts]): Part {
  const { options, children } = read<Place>(args);
  const place = args.length > 1 ? options : { height: 1334, bottom: 0 };
  return group('box_fixed', { width: 750, centerX: 0, ...place }, children);
}

/** What a page shows right below its window's tabs. It shrinks where a notch moves them onto it. */
export const belowTabs = (
  { width, height, ...place }: Place & { width: number; height: number },
  children: Parts,
): Part =>
  group({ width, height, ...place }, [group('box_belowTabs', { width, height, centerX: 0, bottom: 0 }, children)]);

/** A title on its plate, across the upper edge of a panel. */
export const titlePlate = (name: string | undefined, text: string | number): Part =>
  frame('plate', { width: 360, height: 68, centerX: 0, top: -34, mouseEnabled: true }, [
    goldCaption(name, { text, fontSize: 32, centerX: 0, centerY: -3 }),
  ]);
