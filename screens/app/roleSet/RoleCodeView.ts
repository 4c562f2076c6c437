import { comButton, frame, group, image, input, item, part, type Sample } from '../../kit';

export default item('app/view/roleSet/RoleCodeView', { width: 690, height: 700, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  group('box_code', { left: 0, right: 0, top: 0, bottom: 0 }, [
    part('app/components/pop/TitleSplit', 'com_title', { centerX: 0, y: 60 }),
    image({ src: 'res/assets/icon/itemIcon/gift.png', width: 220, height: 220, centerX: 0, y: 140 }),
    input('txt_code', { width: 480, height: 64, centerX: 0, y: 410, maxChars: 32 }),
    comButton('btn_use', { kind: 'ComBigButton', centerX: 0, y: 520 }),
  ]),
]);

export const sample: Sample = {
  com_title: { setTextCon: '礼包兑换' },
  txt_code: { prompt: '请输入礼包码' },
  btn_use: { text: '兑换', currentState: 'yellow' },
};
