import { caption, group, image, rich, type Sample, view } from '../../kit';

export default view('app/view/funTips/FunTipsView', [
  group('box', { width: 620, height: 560, centerX: 0, centerY: -40 }, [
    {
      ...image({ src: 'res/assets/aimages/funtips/funts_bg.png', width: 620, height: 560, mouseEnabled: true }, [
        rich('lab_con', { fontSize: 26, leading: 10, width: 500, left: 60, top: 222 }),
      ]),
      ground: 'paper' as const,
    },
    image(
      'img_next',
      { src: 'pack/funtips/funts_3.png', width: 200, height: 68, centerX: 0, bottom: 42, pressed: true },
      [
        caption('lab_next', {
          text: '下一条',
          fontSize: 27,
          stroke: 3,
          strokeColor: '#5d3600',
          centerX: 0,
          centerY: -3,
        }),
      ],
    ),
    image('img_close', { src: 'pack/funtips/funts_1.png', width: 56, height: 60, right: -14, top: 142, pressed: true }),
  ]),
]);

export const sample: Sample = {
  lab_con: '英雄的阵营各有克制：炎克林、林克潮、潮克炎。上阵六名同阵营的英雄，还会点亮最强的光环。',
};
