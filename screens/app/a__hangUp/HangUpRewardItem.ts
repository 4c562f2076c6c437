import { comButton, frame, image, item, part, rich, type Sample } from '../../kit';

const prize = (i: number) =>
  part('app/components/extend/ItemIcon', `icon${i}`, { x: 20 + i * 108, y: 42, scaleX: 0.8, scaleY: 0.8 });

/** The reward for one stage. */
export default item('app/view/hangUp/HangUpRewardItem', { width: 550, height: 150, ground: 'paper' }, [
  frame('row'),
  rich('lbl_title', { fontSize: 24, wrap: false, x: 22, y: 9 }),
  rich('lbl_progress', { fontSize: 18, color: 'note', align: 'right', width: 260, right: 14, y: 12 }),
  ...[0, 1].map(prize),
  comButton('btn_get', { text: 1898002, state: 'yellow_small', right: 24, bottom: 26 }),
  image('img_done', { src: 'pack/a__com_main/com_has_get.png', right: 24, bottom: 12, visible: false }),
]);

export const sample: Sample = {
  lbl_title: '通关第1章第5关',
  lbl_progress: '当前进度：1-4/1-5',
  icon0: { setItemJSON: { attr: 1, id: 1160105, num: 1 } },
  icon1: { setItemJSON: { attr: 7, id: 0, num: 200 } },
};
