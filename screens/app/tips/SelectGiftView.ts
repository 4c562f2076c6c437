import { comButton, image, list, note, part, popup, rich, row, type Sample } from '../../kit';

export default popup('app/view/tips/SelectGiftView', { title: '选择礼包', width: 620, height: 590 }, [
  rich('lbl_tips', {
    color: '#fffdf5',
    stroke: 3,
    strokeColor: '#0b0d20',
    width: 540,
    align: 'center',
    centerX: 0,
    y: 66,
  }),
  list('list', {
    cell: 'app/view/tips/SelectGiftItem',
    direction: 'horizontal',
    rows: 1,
    width: 536,
    height: 230,
    centerX: 3,
    y: 116,
  }),
  note('lbl_left', { fontSize: 22, centerX: 0, y: 356 }),
  row('box_count', { gap: 12, centerX: 0, y: 398, visible: false }, [
    image('btn_sub10', { src: 'pack/a__com_ui/com_sub10.png', width: 46, height: 46, pressed: true }),
    part('app/components/extend/Selector', 'com_selector'),
    image('btn_add10', { src: 'pack/a__com_ui/com_add10.png', width: 46, height: 46, pressed: true }),
  ]),
  comButton('btn_sure', { kind: 'ComBigButton', state: 'yellow', text: '确定', centerX: 0, bottom: 40 }),
  part('app/components/extend/NumInput', 'com_numIn', { centerX: 0, y: 200, visible: false }),
]);

const choice = (id: number, lbl_name: string) => ({
  icon: { setItemJSON: { attr: 2, id, num: 5 } },
  lbl_name,
  lbl_owned: '拥有:120',
});
export const sample: Sample = {
  lbl_tips: '以下物品中选择2个',
  list: [choice(11018, '铸灵之魂'), choice(11008, '突破石'), choice(11007, '灵焰'), choice(11003, '高级召唤券')],
  lbl_left: '剩余数量:12',
  box_count: { visible: true },
};
