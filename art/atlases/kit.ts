import { FRAMES, type FrameName, SPRITES, type SpriteName } from '#formats/kit';
import { stroke } from '../draw/ink';
import { type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, rect, type Svg } from '../draw/svg';
import { barFill, barTrack } from '../kit/bar';
import { button } from '../kit/button';
import { back, checkBox, close, MINUS, PLUS, questionMark, stepButton, tick, toggle } from '../kit/control';
import { footGround, pictureTab } from '../kit/navigation';
import { bubble, inset, panelDark, panelLight, row } from '../kit/panel';
import { namePlate, nibOrnament, titlePlate } from '../kit/plate';
import { GILDED, navTab, stripTab, tab } from '../kit/tab';

type Draw = (width: number, height: number) => Svg;
/** For frames whose outline is drawn 1.5 outside their size: insets them, so that the sprite holds it. */
const lined =
  (draw: Draw): Draw =>
  (w, h) =>
    at(1.5, 1.5, draw(w - 3, h - 3));

const FRAME: Record<FrameName, Draw> = {
  yellowBig: (w, h) => button(w, h, 'yellow'),
  yellow: (w, h) => button(w, h, 'yellow'),
  blueBig: (w, h) => button(w, h, 'blue'),
  blue: (w, h) => button(w, h, 'blue'),
  red: (w, h) => button(w, h, 'red'),
  gray: (w, h) => button(w, h, 'gray'),
  paper: lined(panelLight),
  night: lined(panelDark),
  row: (w, h) => row(w, h),
  rowDone: (w, h) => row(w, h, 'done'),
  rowNight: (w, h) => row(w, h, 'night'),
  inset: (w, h) => inset(w, h),
  insetPaper: (w, h) => inset(w, h, { light: true }),
  tab: (w, h) => tab(w, h, false),
  tabOn: (w, h) => tab(w, h, true),
  plate: w => at(1.5, 1.5, titlePlate(w - 3)),
  bar: barTrack,
  barGold: (w, h) => barFill(w, h, 'gold'),
  barGreen: (w, h) => barFill(w, h, 'green'),
  barBlue: (w, h) => barFill(w, h, 'blue'),
  barRed: (w, h) => barFill(w, h, 'red'),
  thinBar: barTrack,
  navTab: (w, h) => navTab(w, h, false),
  navTabOn: (w, h) => navTab(w, h, true),
  edgeTab: (w, h) => tab(w, h, false),
  edgeTabOn: (w, h) => tab(w, h, true, GILDED),
  smallTab: (w, h) => navTab(w, h, false),
  smallTabOn: (w, h) => navTab(w, h, true),
  stripTab: (w, h) => stripTab(w, h, false, 'middle'),
  stripTabOn: (w, h) => stripTab(w, h, true, 'middle'),
  stripEnd: (w, h) => stripTab(w, h, false, 'first'),
  stripEndOn: (w, h) => stripTab(w, h, true, 'first'),
  foot: w => footGround(w),
  bubble,
  counter: (w, h) => inset(w, h, { opacity: 0.92 }),
  namePlate: w => namePlate(w),
};

const CHEVRON = 'M-9 5L0 -5L9 5';
const SPRITE: Record<SpriteName, Draw> = {
  close: () => at(28, 28, close()),
  back: () => at(41, 40, back()),
  help: () => at(23, 23, questionMark()),
  nib: () => at(11, 22, nibOrnament()),
  checkBox: () => checkBox(),
  tick: () => tick(),
  /** Plain dark blue, for dimming a screen. */
  black: (w, h) => rect(0, 0, w, h, 0, { fill: '#070a18' }),
  switchOn: () => toggle(true),
  switchOff: () => toggle(false),
  less: () => stepButton(MINUS),
  more: () => stepButton(PLUS),
  pictureTab: () => pictureTab(false),
  pictureTabOn: () => pictureTab(true),
  arrow: () => at(16, 16, stroke(CHEVRON, '#4a210c', 9) + stroke(CHEVRON, '#f2b54a', 4.6)),
};

function drawFrame(name: FrameName): Sprite {
  const { width, height } = FRAMES[name];
  return { ...sprite(width, height, FRAME[name](width, height)), stretches: true };
}
function drawSprite(name: SpriteName): Sprite {
  const { width, height } = SPRITES[name];
  // `black` is stretched over whole screens. All others keep their size.
  return { ...sprite(width, height, SPRITE[name](width, height)), stretches: name === 'black' };
}

export type KitName = FrameName | SpriteName;
const ALL = [...Object.keys(FRAMES), ...Object.keys(SPRITES)] as KitName[];

/** Sprites of the UI kit by file name: all of them, or only `names`. */
export const kit = (names: readonly KitName[] = ALL): Sprites =>
  Object.fromEntries(
    names.map(name =>
      name in FRAMES
        ? [FRAMES[name as FrameName].file, drawFrame(name as FrameName)]
        : [SPRITES[name as SpriteName].file, drawSprite(name as SpriteName)],
    ),
  );
