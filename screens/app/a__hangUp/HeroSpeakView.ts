import { frame, item, rich, type Sample } from '../../kit';

/** What a fighter says. The tip of the bubble is at its lower left. */
export default item('app/view/hangUp/scene/HeroSpeakView', { width: 300, height: 90, ground: 'paper' }, [
  frame('bubble', 'img_bg'),
  rich('lbl_text', { fontSize: 21, width: 250, x: 24, bottom: 27 }),
]);

export const sample: Sample = { lbl_text: '这点风浪，还吹不灭我的灯！' };
