import { claimButton, frame, heading, image, item, label, note, part, rewardRow, type Sample } from '../../kit';

export default item('app/view/rank/CommonHisRankItem', { width: 630, height: 164, ground: 'paper' }, [
  frame('row'),
  frame('rowDone', 'img_claimed', { visible: false }),
  heading('lbl_title', { x: 22, y: 14 }),
  image('img_nobody', { src: 'pack/rank/nobody.png', x: 20, y: 62 }),
  part('app/components/extend/HeadComp', 'head', { x: 20, y: 62, scaleX: 0.68, scaleY: 0.68 }),
  note({ text: '首位达成玩家', x: 118, y: 74 }),
  label('lbl_name', { color: 'info', x: 118, y: 104 }),
  rewardRow('rewards', { x: 290, y: 60, width: 150, height: 86, align: 'right' }),
  image('img_search', { src: 'pack/rank/lens.png', width: 52, height: 52, right: 18, y: 10, pressed: true }),
  claimButton('btn_claim', { right: 18, y: 76 }),
]);

export const sample: Sample = {
  lbl_title: '通关无尽之塔第100层',
  lbl_name: '芝士就是力量',
  rewards: { show: [{ attr: 7, id: 0, num: 50 }] },
};
