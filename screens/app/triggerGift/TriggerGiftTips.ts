import { frame, group, item, label, type Sample } from '../../kit';

export default item('app/view/triggerGift/TriggerGiftTips', { width: 750, height: 375, ground: 'paper' }, [
  group('box_figure', { x: 128, y: 375 }),
  frame('bubble', { x: 270, y: 70, width: 450, height: 160 }, [
    label('lbl_words', { fontSize: 26, wrap: true, leading: 8, left: 28, right: 24, y: 26 }),
  ]),
]);

export const sample: Sample = { lbl_words: '你的英雄又变强了，来看看这份礼物！' };
