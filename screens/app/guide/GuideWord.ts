import { caption, group, image, item, type Sample } from '../../kit';

/** The size of the story's own words, and of what stands in the bubble. */
const lines = { wrap: true, leading: 8 } as const;

/** The lowest part of the screen: the guide figure, and its words beside it. */
export default item('app/view/guide/GuideWord', { width: 750, height: 375 }, [
  image('img_word', { src: 'pack/guide/guide_2.png', x: 120, width: 630, height: 226, bottom: 0 }),
  group('box_model', { y: 375 }),
  group('box_word', { left: 163, right: 0, height: 226, bottom: 0 }, [
    caption('text_word', { ...lines, fontSize: 27, left: 100, right: 56, top: 40 }),
  ]),
  image('img_arr', { src: 'pack/guide/guide_4.png', width: 26, height: 26, right: 56, bottom: 22 }),
  caption('lab_goto', { text: '点击继续', fontSize: 20, color: '#fbeb9f', right: 83, bottom: 20 }),
  group('box_pop', { left: 220, top: -40, width: 400, height: 116 }, [
    image('img_pop', { src: 'pack/guide/guide_1.png', slice: '22,24,30,52', width: 400, height: 116 }),
    caption('text_pop', {
      ...lines,
      fontSize: 27,
      color: '#6c3a2a',
      stroke: 0,
      align: 'center',
      width: 340,
      centerX: 12,
      centerY: -8,
    }),
  ]),
]);

const figure = { type: 'Skeleton', src: 'res/assets/a__dragonbone/GuideMZ/GuideMZ.sk', play: 'idle1', setScale: 1.3 };

export const sample: Sample = {
  text_word: '欢迎来到羽沼！我是这里的记录者墨铃。你的故事，就从这一页写起吧。',
  text_pop: '点这里，开始第一次召唤！',
  box_model: [{ ...figure, x: 128 }],
};
