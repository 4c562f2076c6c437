import { PAGE_SIDE, PAGE_WIDTH } from '#formats/activityPage';
import { type Colour, dark, light } from '../draw/colour';
import { gem, INK, line, shape, stroke } from '../draw/ink';
import { centred, type Sprite } from '../draw/sprite';
import { at, circle, linearXY, path, rect, type Svg, sheet } from '../draw/svg';
import { goldText, text } from '../draw/text';
import { type IconName, icon } from '../icons/icon';
import { bronze } from '../kit/outline';
import type { Picture } from '../pictures/pictures';
import { PLACES, type Place } from '../scenery/places/places';
import { glow } from '../scenery/sky';

const HEADER_HEIGHT = 280;
/** Left edge of a page's title. Leaves room for the floating chat button. */
export const PAGE_TEXT_X = 100;

/** A hanging tab of the activity window, 140 by 250. The selected one is longer. */
export function tabBanner(isSelected: boolean): Svg {
  const cloth = isSelected ? '#a24ad8' : '#4c45a8';
  const trim = isSelected ? '#ffd873' : '#8f86d8';
  const low = isSelected ? 216 : 200;
  const outline = `M12 40H128V${low}L70 ${low + 22}L12 ${low}Z`;
  const fill = linearXY(12, 40, 128, low, [light(cloth, 0.25), [0.4, cloth], dark(cloth, 0.5)]);
  return (
    path(outline, { fill: '#0a0618', opacity: 0.45, transform: 'translate(3 6)' }) +
    path(outline, { fill, ...line(4, dark(cloth, 0.82)) }) +
    path(`M96 40H128V${low}L96 ${low + 12}Z`, { fill: INK, opacity: 0.18 }) +
    stroke(`M20 60V${low - 6}L70 ${low + 12}L120 ${low - 6}V60`, trim, isSelected ? 3.4 : 2.2) +
    glow(70, 120, 48, isSelected ? '#fff2b0' : '#b9b4f4', isSelected ? 0.9 : 0.35) +
    gem(70, low + 22, isSelected ? 7 : 5, trim)
  );
}

/**
 * The icon on a tab. Add it to the atlas `activity/funcTabIcon` as `fac_tabIcon_<function id>`, or to
 * `activity/activityTabIcon` as `act_tabIcon_<activity id>`.
 */
export const tabIcon = (art: IconName | { art: Svg }): Sprite =>
  centred(88, 88, typeof art === 'string' ? icon(art, 78) : art.art);

/** Ribbon behind a row's title, 120 by 46. */
export const titleRibbon = (colour: Colour = '#c8323e'): Svg =>
  shape('M70 10H117L105 26L117 43H70Z', dark(colour, 0.3), 2.6, 80) +
  shape('M2 2H95V38H2Z', colour, 2.8, 80) +
  stroke('M5 7.5H91M5 32.5H91', '#ffd98a', 2);

/** Centred, 30 wide. */
export const clockFace = (): Svg =>
  circle(0, 0, 14.5, { fill: '#3a1f10' }) +
  circle(0, 0, 13, { fill: bronze() }) +
  circle(0, 0, 9.6, { fill: '#fff6de' }) +
  stroke('M0 -6V0L5 3', '#5a2c10', 2.8);

export interface Header {
  title: string;
  place: Place;
  /** Of cloth and light in the place. */
  colour: Colour;
  /** The main subject. Its origin stands on the ground, in the middle of the right half. */
  subject: Svg;
  /** Lines below the title, for a page that shows no description. */
  slogan?: readonly string[];
  width?: number;
  height?: number;
}

/** How far above a header's lower edge its subject stands. */
const GROUND = 18;

export const headerTitle = (x: number, title: string): Svg => goldText(x, 54, title, { size: 46, anchor: 'start' });

/** What stands before a header that several activities share, at the same places as in a header of one's own. */
export const frontPicture = (file: string, { title, subject }: Pick<Header, 'title' | 'subject'>): Picture => ({
  address: `res/assets/aimages/activity/activityBg/${file}`,
  svg: sheet(PAGE_WIDTH, HEADER_HEIGHT, [
    at(PAGE_WIDTH - 190, HEADER_HEIGHT - GROUND, subject),
    headerTitle(PAGE_TEXT_X, title),
  ]),
  scale: 1.5,
});

/** A page's painted header: a place with its subject, the title at the top left, and room for words below it. */
export function headerPicture(
  file: string,
  { title, place, colour, subject, slogan = [], width = PAGE_WIDTH, height = HEADER_HEIGHT }: Header,
): Picture {
  const middle = width - 190;
  const scale = height / HEADER_HEIGHT;
  const side = width === PAGE_WIDTH ? PAGE_SIDE : 0;
  const scene = [
    at(middle, height - 50 * scale, PLACES[place](colour), scale),
    glow(middle, height - 110 * scale, 230 * scale, '#fff2d8', 0.36),
    // Multiplied, the words' shade keeps the colours of the place.
    rect(-side, 0, side + middle, height, 0, {
      style: 'mix-blend-mode:multiply',
      fill: linearXY(0, 0, middle, 0, ['#7c6c9c', [0.5, '#9688ac'], '#ffffff']),
    }),
    at(middle, height - GROUND, subject),
    headerTitle(width < PAGE_WIDTH ? 30 : PAGE_TEXT_X, title),
    ...slogan.map((words, i) =>
      text(30, 128 + i * 40, words, { size: 27, fill: '#fff8e0', stroke: '#1e1c1a', edge: 3 }),
    ),
  ];
  return {
    address: `res/assets/aimages/activity/activityBg/${file}`,
    svg: sheet(width + 2 * side, height, scene, side),
    scale: 1.5,
  };
}
