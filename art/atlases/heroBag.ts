import { type Sprites, sprite } from '../draw/sprite';
import { linearXY, rect, type Svg } from '../draw/svg';
import { bronze } from '../kit/outline';
import { indexTab } from '../kit/tab';

/** Below the currencies of a page, 84 high, with a soft shadow under it. */
const strip = (w: number): Svg =>
  rect(0, 84, w, 12, 0, {
    fill: linearXY(0, 84, 0, 96, [
      [0, '#05070f', 0.55],
      [1, '#05070f', 0],
    ]),
  }) +
  rect(0, 0, w, 84, 0, { fill: linearXY(0, 0, 0, 84, ['#33457a', '#151d3a']) }) +
  rect(0, 79.5, w, 4.5, 0, { fill: bronze() });

/** Fades out the end of a list. */
const fade = (w: number, h: number): Svg =>
  rect(0, 0, w, h, 0, {
    fill: linearXY(0, 0, 0, h, [
      [0, '#171f3c', 0],
      [1, '#171f3c', 1],
    ]),
  });

/** Pictures of the hero page and the bag. */
const heroBag = (): Sprites => ({
  heroBag_tab1: sprite(125, 86, indexTab(true)),
  /** 4 lower than the selected tab: the panel covers its lower edge. */
  heroBag_tab2: sprite(125, 82, indexTab(false)),
  heroBag_top: { ...sprite(32, 96, strip(32)), stretches: true },
  heroBag_fade: { ...sprite(32, 60, fade(32, 60)), stretches: true },
});

export default { heroBag };
