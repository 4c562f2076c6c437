import { comButton, frame, image, label, popup, rewardRow, row } from '../../kit';

export default popup('app/view/equip/compose/EquipComposeOneKey', { title: '一键合成', height: 440 }, [
  row({ gap: 4, centerX: 0, y: 72 }, [
    label({ text: '是否消耗' }),
    image('img_gold', { width: 40, height: 40 }),
    label('lbl_gold'),
  ]),
  frame('insetPaper', { left: 34, right: 34, y: 132, height: 160 }),
  rewardRow('rewards', { width: 540, height: 121, align: 'center', centerX: 0, y: 152 }),
  comButton('btn_sure', { text: '确定', kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 40 }),
]);
