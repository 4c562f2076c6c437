import { caption, group, image, item, label, type Sample, twoLines } from '../../kit';

const picture = (name: string) => `pack/sevenLogin/sevenLogin_${name}.png`;

export default item(
  'app/view/sevenLogin/SevenLoginItem',
  { width: 92, height: 200, ground: 'paper', mouseEnabled: true },
  [
    image('img_bg', { src: picture('ItemBg1') }),
    image('img_title', { src: picture('title1') }),
    caption('lbl_day', { fontSize: 22, centerX: 0, y: 7 }),
    image('img_icon', { centerX: 0, y: 54 }),
    label('lbl_name', { ...twoLines(19, 76), valign: 'middle', height: 42, y: 134 }),
    group('box_claimed', { visible: false }, [image({ src: picture('claimed') })]),
    image('img_selected', { src: picture('selected'), visible: false }),
  ],
);

export const sample: Sample = { lbl_day: '第三天', img_icon: { src: picture('item3') }, lbl_name: '五星英雄自选礼包' };
