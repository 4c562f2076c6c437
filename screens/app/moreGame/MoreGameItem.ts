import { frame, heading, image, item, note } from '../../kit';

export default item(
  'app/view/moreGame/MoreGameItem',
  { width: 500, height: 150, ground: 'paper', mouseEnabled: true },
  [
    frame('row'),
    image('img_icon', { src: 'pack/moreGame/town.png', x: 20, centerY: 0, width: 116, height: 116 }),
    heading('lbl_name', { fontSize: 30, x: 160, y: 36 }),
    note({ text: '点击前往', x: 160, y: 84 }),
  ],
);
