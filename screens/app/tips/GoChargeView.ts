import { comButton, image, item, label, part, type Sample } from '../../kit';

export default item('app/view/tips/GoChargeView', { width: 560, height: 400, ground: 'paper' }, [
  part('app/components/pop/PopUpComp', 'popUp', { left: 0, right: 0, top: 0, bottom: 0 }),
  image({ src: 'res/assets/icon/itemIcon/gem.png', width: 130, height: 130, centerX: 0, y: 64 }),
  label({ text: '前往充值，可以获得更多钻石', centerX: 0, y: 212 }),
  comButton('btn_go', { kind: 'ComBigButton', centerX: 0, bottom: 44 }),
]);

export const sample: Sample = { popUp: { title: '钻石不足' }, btn_go: { text: '确定', currentState: 'yellow' } };
