/**
 * The common pictures of the interface, by the names under which screens use them. What is drawn fills its
 * box: outlines and shadows stay inside.
 */

/** Where the game finds them, and where the start screens find the few they need. */
export const COMMON_ATLAS = 'pack/a__common/';
export const LAUNCH_ATLAS = 'pack/a__launch/';

/** A nine-slice frame: its drawn size and its fixed borders. */
export interface Frame {
  file: string;
  width: number;
  height: number;
  /** Top, right, bottom, left. */
  slice: readonly [number, number, number, number];
}

/** A picture that keeps its size. */
export interface Sprite {
  file: string;
  width: number;
  height: number;
}

const frame = (file: string, width: number, height: number, ...slice: Frame['slice']): Frame => ({
  file,
  width,
  height,
  slice,
});
const sprite = (file: string, width: number, height = width): Sprite => ({ file, width, height });

export const FRAMES = {
  yellowBig: frame('com_btn1_big', 60, 80, 30, 26, 34, 26),
  yellow: frame('com_btn1', 48, 60, 22, 20, 26, 20),
  blueBig: frame('com_btn2_big', 60, 80, 30, 26, 34, 26),
  blue: frame('com_btn2', 48, 60, 22, 20, 26, 20),
  red: frame('com_btn3', 48, 60, 22, 20, 26, 20),
  gray: frame('com_btn4', 48, 60, 22, 20, 26, 20),

  /** Parchment to read on, and the dark panel of full pages. */
  paper: frame('panel_paper', 120, 120, 34, 34, 34, 34),
  night: frame('panel_night', 120, 120, 34, 34, 34, 34),
  /** List rows: on parchment, finished, on a dark panel. */
  row: frame('row', 60, 60, 20, 20, 20, 20),
  rowDone: frame('row_done', 60, 60, 20, 20, 20, 20),
  rowNight: frame('row_night', 60, 60, 20, 20, 20, 20),
  /** A sunken field, on a dark panel and on parchment. */
  inset: frame('inset', 48, 40, 14, 14, 14, 14),
  insetPaper: frame('inset_paper', 48, 40, 14, 14, 14, 14),
  tab: frame('tab', 60, 60, 26, 26, 20, 26),
  tabOn: frame('tab_on', 60, 60, 26, 26, 20, 26),
  /** Navy plate with a nib at each end, for titles. */
  plate: frame('com_title1', 120, 68, 0, 50, 0, 50),
  /** A progress bar's track, and its fill, which is 6 units lower. */
  bar: frame('bar', 40, 24, 0, 14, 0, 14),
  barGold: frame('bar_gold', 40, 18, 0, 11, 0, 11),
  barGreen: frame('bar_green', 40, 18, 0, 11, 0, 11),
  barBlue: frame('bar_blue', 40, 18, 0, 11, 0, 11),
  barRed: frame('bar_red', 40, 18, 0, 11, 0, 11),
  /** The track of a bar that is half as high. A scaled one would lose its thin lines. */
  thinBar: frame('bar_thin', 28, 12, 0, 8, 0, 8),

  /** Tabs of a bottom bar, cut like buttons; of a window's upper edge; of one strip, at its left end and inside. */
  navTab: frame('com_btn6', 48, 62, 24, 18, 24, 18),
  navTabOn: frame('com_btn5', 48, 62, 24, 18, 24, 18),
  edgeTab: frame('com_tab3', 60, 54, 26, 26, 20, 26),
  edgeTabOn: frame('com_tab4', 60, 72, 26, 26, 20, 26),
  smallTab: frame('com_tab8', 48, 48, 20, 18, 20, 18),
  smallTabOn: frame('com_tab9', 48, 48, 20, 18, 20, 18),
  stripTab: frame('com_tab12', 40, 74, 24, 14, 24, 14),
  stripTabOn: frame('com_tab13', 40, 74, 24, 14, 24, 14),
  stripEnd: frame('com_tab14', 48, 74, 24, 14, 24, 20),
  stripEndOn: frame('com_tab15', 48, 74, 24, 14, 24, 20),
  /** A window's footer. Its top 14 units are a shadow over the page. */
  foot: frame('foot', 40, 126, 20, 4, 8, 4),
  /** A speech bubble with its tip at the bottom left. */
  bubble: frame('bubble', 96, 72, 22, 24, 30, 52),
  /** Behind an amount in a bar of currencies; behind the name of a place. */
  counter: frame('counter', 48, 36, 12, 14, 12, 14),
  namePlate: frame('name_plate', 80, 42, 0, 26, 0, 26),
} satisfies Record<string, Frame>;

export const SPRITES = {
  /** A plain dark fill, stretched for dimming. */
  black: sprite('black', 8),
  close: sprite('close', 56, 59),
  back: sprite('back', 82, 84),
  help: sprite('help', 46, 48),
  nib: sprite('nib', 22, 46),
  checkBox: sprite('check_box', 36),
  tick: sprite('tick', 36),
  arrow: sprite('arrow', 32),
  switchOn: sprite('switch_on', 82, 38),
  switchOff: sprite('switch_off', 82, 38),
  /** Buttons of a number picker. */
  less: sprite('less', 46),
  more: sprite('more', 46),
  /** Tabs that carry a picture. */
  pictureTab: sprite('picture_tab', 127, 108),
  pictureTabOn: sprite('picture_tab_on', 127, 108),
} satisfies Record<string, Sprite>;

export type FrameName = keyof typeof FRAMES;
export type SpriteName = keyof typeof SPRITES;
