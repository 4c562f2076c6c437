import { comButton, frame, group, heading, item, part, redDot, rich } from '../../kit';

export default item('app/view/fetter/FetterMyAidListItem', { width: 610, height: 156, ground: 'paper' }, [
  frame('row'),
  part('app/components/extend/HeroIcon', 'icon', { x: 18, y: 17 }),
  group('btn_add', { x: 18, y: 17, width: 121, height: 121, mouseEnabled: true }, [redDot('img_red')]),
  heading('lbl_name', { x: 158, y: 28 }),
  frame('insetPaper', 'box_status', { x: 154, y: 84, width: 436, height: 52 }, [
    rich('lbl_status', { x: 14, width: 410, fontSize: 20, centerY: 0 }),
  ]),
  comButton('btn_replace', { text: '替换', state: 'blue', right: 18, y: 16 }),
]);
