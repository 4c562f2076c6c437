import { frame, image, item, label, note, rewardRow, row } from '../../kit';

export default item('app/view/equip/compose/EquipComposeRecordListItem', { width: 576, height: 164, ground: 'paper' }, [
  frame('row'),
  note('lbl_time', { x: 20, y: 16 }),
  row({ gap: 4, right: 20, y: 10 }, [
    note({ text: '消耗' }),
    image('img_cost', { width: 34, height: 34 }),
    label('lbl_cost', { fontSize: 22 }),
  ]),
  rewardRow('rewards', { width: 440, height: 80, x: 20, y: 60 }),
  label('lbl_oneKey', { text: '一键合成', color: 'bad', fontSize: 22, right: 20, y: 88 }),
]);
