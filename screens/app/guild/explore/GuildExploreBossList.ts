import type { SceneTimeline, SceneTrack } from '#formats/scene';
import {
  caption,
  comButton,
  countdown,
  frame,
  goldCaption,
  group,
  guildList,
  headerPicture,
  image,
  part,
  popup,
  roundButton,
  row,
  type Sample,
} from '../../../kit';

const track = (node: string, property: string, keys: SceneTrack['keys']): SceneTrack => ({ node, property, keys });

/** The ship sails to the island, and light rises from it. */
const voyage: SceneTimeline = {
  length: 2000,
  tracks: [
    track('img_ship', 'x', [
      [0, 190],
      [1600, 410, 'sine.inOut'],
    ]),
    track('img_ship', 'y', [
      [0, 560],
      [1600, 400, 'sine.inOut'],
    ]),
    ...['scaleX', 'scaleY'].map(property =>
      track('img_ship', property, [
        [0, 1],
        [1600, 0.45, 'sine.inOut'],
      ]),
    ),
    track(
      'img_ship',
      'rotation',
      [0, -5, 4, -4, 0].map((degrees, i) => [i * 400, degrees, 'sine.inOut']),
    ),
    track('img_find', 'alpha', [
      [0, 0],
      [1400, 0],
      [2000, 1],
    ]),
  ],
};

const AREA = { width: 640, centerX: 0, top: 244, height: 650 };

export default popup('app/view/guild/explore/GuildExploreBossList', { title: 5000109, width: 700, height: 1030 }, [
  headerPicture('explore_ground', { width: 664, height: 846, top: 48 }),
  row({ x: 56, y: 74 }, [
    image({ src: 'pack/guild/explore/fatigue.png', width: 48, height: 48 }),
    caption({ text: '体力' }),
    goldCaption('lbl_fatigue', { fontSize: 30 }),
  ]),
  countdown('lbl_fatigueTime', { x: 60, y: 132, color: '#fffdf5', stroke: 3, strokeColor: '#0b0d20', visible: false }),
  roundButton('btn_rank', 'explore/btn_rank', { right: 150, top: 66 }),
  roundButton('btn_reward', 'explore/btn_reward', { right: 44, top: 66 }),
  frame('inset', { width: 520, height: 46, centerX: 0, top: 190 }),
  part('app/components/pop/TitleSplit', 'com_title', { centerX: 0, top: 188 }),
  group('box_list', { ...AREA, visible: false }, [
    guildList('explore/GuildExploreBossItem', { width: 640, top: 0, bottom: 0 }),
  ]),
  group('box_sea', { ...AREA, timelines: { voyage } }, [
    image({ src: 'res/assets/aimages/guild/explore_sea.png', width: 664, height: 650, centerX: 0 }),
    image('img_find', {
      src: 'pack/a__shows/rays.png',
      x: 350,
      y: 140,
      width: 280,
      height: 280,
      tint: 0xffd873,
      blend: 'add',
      alpha: 0,
    }),
    image('img_ship', {
      src: 'pack/guild/explore/ship.png',
      width: 250,
      height: 250,
      anchorX: 0.5,
      anchorY: 0.9,
      x: 190,
      y: 560,
    }),
  ]),
  countdown('lbl_searchTime', { centerX: 0, bottom: 104, visible: false }),
  comButton('btn_explore', { kind: 'ComBigButton', text: 5000113, state: 'blue', centerX: 0, bottom: 22 }),
]);

export const sample: Sample = {
  lbl_fatigue: '7 / 10',
  lbl_fatigueTime: { text: '05:42:18后体力回满', visible: true },
  com_title: { setTextCon: '出海寻找首领', lbl_title: { color: '#93928c' } },
};
