import { caption, group, image, item, type Sample } from '../../kit';

const bar = (name: string) => `pack/battleBar/a_battle_${name}.png`;
const fill = (name: string, picture: string, y: number, height: number) =>
  image(name, { src: bar(picture), x: 4, y, width: 76, height });

/** Pulses while the energy is full. */
const breath = {
  length: 1200,
  loop: true,
  tracks: [
    {
      node: 'img_full',
      property: 'alpha',
      keys: [
        [0, 0.55] as [number, number],
        [600, 1, 'sine.inOut'] as [number, number, string],
        [1200, 0.55, 'sine.inOut'] as [number, number, string],
      ],
    },
  ],
};

export default item('app/view/battle/blood/BattleBloodBar', { width: 84, height: 28, timelines: { breath } }, [
  group('box_con', { width: 84, height: 28 }, [
    group('m_pBloodBox', { width: 84, height: 28 }, [
      image('img_full', { src: bar('glow'), x: -14, y: -14, width: 112, height: 56, visible: false }),
      image('blood_bg', { src: bar('bar_bg1') }),
      fill('blood_bar_1_gray', 'bar2', 4, 12),
      fill('blood_bar_1', 'bar1', 4, 12),
      image('blood_bg0', { src: bar('bar_bg2'), x: 4, y: 18 }),
      fill('blood_bar_2_1', 'bar3', 18, 6),
      fill('blood_bar_2_2', 'bar4', 18, 6),
      fill('blood_bar_2_3', 'bar5', 18, 6),
    ]),
    image('img_team', { x: -24, y: -1 }),
    caption('lab_lv', { fontSize: 18, x: 87, y: 3 }),
    group('box_buff', { x: -16, y: -60, width: 116, height: 56 }),
  ]),
]);

export const sample: Sample = {
  blood_bar_1: { width: 42 },
  blood_bar_1_gray: { width: 60 },
  blood_bar_2_2: { width: 30 },
  blood_bar_2_3: { width: 0 },
  img_full: { visible: true },
  img_team: { src: 'pack/battleBar/a_heroType_4.png' },
  lab_lv: 240,
};
