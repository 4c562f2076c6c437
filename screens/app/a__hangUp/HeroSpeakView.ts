import { frame, item, rich, type Sample } from '../../kit';

/** What a fighter says. */
export default item('app/view/hangUp/scene/HeroSpeakView', { width: 300, height: 74, ground: 'paper' }, [
  frame('bubble', 'img_bg', { left: 0, right: 0, top: 0, bottom: 0, anchorX: 0.5 }),
  rich('lbl_text', { fontSize: 21, width: 250, x: 24, y: 15 }),
]);

export const sample: Sample = { lbl_text: '这点风浪，还吹不灭我的灯！' };
