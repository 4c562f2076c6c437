import { comButton, FILL, frame, group, item, label, note, part, type Sample } from '../../kit';

export default item('app/view/tower/VideoItem', { width: 200, height: 260, ground: 'paper' }, [
  frame('row'),
  group('box_player', { ...FILL, visible: false }, [
    part('app/components/extend/HeadComp', 'headIcon', { x: 52, y: 26, scaleX: 0.8, scaleY: 0.8 }),
    label('m_pNick', { fontSize: 22, centerX: 0, y: 134 }),
    comButton('btn_video', { text: '播放', state: 'blue_small', centerX: 0, bottom: 20 }),
  ]),
  note('lbl_empty', { text: '虚位以待', fontSize: 24, centerX: 0, centerY: 0, visible: false }),
]);

export const sample: Sample = { box_player: { visible: true }, m_pNick: '芝士就是力量' };
