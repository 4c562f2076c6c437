import { comButton, note, part, popup, row } from '../../kit';
import { beforeAndAfter, gearGrid } from '../../kit/gear';

export default popup('app/view/shenqi/ShenqiUpgradeView', { title: 2021015, height: 960 }, [
  ...beforeAndAfter(56),
  part('app/view/equip/comp/AmountBar', 'bar', { width: 520, centerX: 0, y: 402 }),
  note({ text: '多余的强化点数会转化成强化材料哦', centerX: 0, y: 436 }),
  ...gearGrid('app/view/shenqi/ShenqiUpgradeListItem', 472, 370, { gapX: 6, gapY: 8, emptyText: '没有闲置的神器' }),
  row({ gap: 18, centerX: 0, bottom: 40 }, [
    comButton('btn_clear', { text: '一键清空', state: 'red_small', width: 176 }),
    comButton('btn_up', { text: 2021004, state: 'yellow_small', width: 176 }),
    comButton('btn_fill', { text: '一键填充', state: 'blue_small', width: 176 }),
  ]),
]);
