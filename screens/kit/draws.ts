/** Parts of the screens on which things are drawn: the summon, the void array and the wishing pool. */
import type { SceneTimeline } from '#formats/scene';
import { group, list } from './boxes';
import { comButton } from './components';
import type { Part, Parts, Place } from './node';
import { backdrop, image } from './pictures';
import { caption, rich, twoLines } from './texts';
import { view } from './windows';

/** A round icon over its caption, at the edge of a screen. */
export const edgeButton = (name: string, icon: string, text: string, captionName = '', more: Parts = []): Part =>
  group(name, { width: 100, height: 96, mouseEnabled: true, pressed: true }, [
    image({ src: `pack/activity/activityIcon/${icon}.png`, width: 76, height: 80, centerX: 0 }),
    caption(captionName, { text, ...twoLines(21, 100), y: 72 }),
    ...more,
  ]);

/** The buttons for one draw and for ten. */
export const drawButtons = (once: string, ten: string, place: Place): Part[] => [
  comButton(once, { kind: 'IconBigButton', state: 'blue', width: 330, centerX: -180, ...place }),
  comButton(ten, { kind: 'IconBigButton', state: 'yellow', width: 330, centerX: 180, ...place }),
];

export const smallTabs = (name: string, count: number, place: Place): Part =>
  list(name, {
    cell: 'app/view/fountain/FounLogBtnItem',
    direction: 'horizontal',
    selectEnable: true,
    gapX: 8,
    width: count * 158 - 8,
    height: 56,
    ...place,
  });

type Track = SceneTimeline['tracks'][number];

/** Moves a property between two values, after a delay. */
export const track = (
  node: string,
  property: string,
  [from, to]: [number, number],
  ms: number,
  ease: Track['keys'][number][2] = 'back.out',
  delay = 0,
): Track => ({
  node,
  property,
  keys: [[0, from], ...(delay ? [[delay, from] as [number, number]] : []), [delay + ms, to, ease]],
});

const opening: SceneTimeline = {
  length: 320,
  tracks: [track('box_title', 'scaleX', [0.3, 1], 320), track('box_title', 'alpha', [0, 1], 140, 'quad.out')],
};

/** A draw's result over the whole stage: a title on a ribbon, the box that code fills, and three buttons. */
export function drawResult(type: string, title: string, box: { width: number; height: number }): Part {
  const middle = { anchorX: 0.5, anchorY: 0.5 };
  const boxCentre = -34;
  const below = boxCentre + box.height / 2;
  const button = { centerY: below + 170, height: 68, visible: false };
  return view(
    type,
    [
      backdrop('bg/draw_bg.jpg', 'img_bg', { centerY: 0, mouseEnabled: false }),
      image('img_light', {
        src: 'pack/a__shows/rays.png',
        ...middle,
        width: 1500,
        height: 1500,
        centerX: 0,
        centerY: boxCentre,
        tint: 0x9a80ff,
        alpha: 0.34,
        blend: 'add',
      }),
      group(
        'box_title',
        { ...middle, width: 710, height: 170, centerX: 0, centerY: boxCentre - box.height / 2 - 140 },
        [
          image({ src: 'res/assets/aimages/reward/ribbon.png', width: 710, height: 170 }),
          image('img_title', { src: `pack/reward/${title}.png`, width: 300, height: 80, centerX: 0, y: 46 }),
        ],
      ),
      group('m_pRewBox', { ...middle, ...box, centerX: 0, centerY: boxCentre }),
      rich('lbl_tips', {
        fontSize: 25,
        color: 'gold',
        stroke: 3,
        strokeColor: '#0b0d20',
        width: 640,
        align: 'center',
        centerX: 0,
        centerY: below + 68,
      }),
      comButton('btn_sure', {
        kind: 'ComBigButton',
        text: 1111005,
        state: 'blue_small',
        width: 150,
        centerX: -286,
        ...button,
      }),
      comButton('btn_callOne', { kind: 'IconBigButton', state: 'yellow_small', width: 264, centerX: -69, ...button }),
      comButton('btn_callTen', { kind: 'IconBigButton', state: 'yellow_small', width: 288, centerX: 217, ...button }),
    ],
    { ani1: opening },
  );
}
