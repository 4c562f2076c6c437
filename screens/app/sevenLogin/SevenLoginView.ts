import { comButton, group, image, item, list, type Sample, sprite } from '../../kit';

const picture = (name: string) => `res/assets/aimages/sevenLogin/sevenLogin_${name}.png`;

export default item('app/view/sevenLogin/SevenLoginView', { width: 710, height: 970, ground: 'night' }, [
  image({ src: picture('bg'), width: 710, height: 970, mouseEnabled: true }),
  image('img_stage', { width: 682, height: 480, centerX: 0, y: 120 }),
  group('box_model', { width: 710, height: 600 }),
  group('point_model', { x: 500, y: 540 }),
  group('box_hero', { width: 710, height: 600, visible: false }, [
    image('img_desc', { width: 320, height: 220, x: 30, y: 170 }),
    image('img_power', { x: 40, y: 400 }),
    comButton('btn_hero', { text: '查看英雄', state: 'blue_small', x: 110, y: 490 }),
  ]),
  list('list_day', {
    cell: 'app/view/sevenLogin/SevenLoginItem',
    direction: 'horizontal',
    gapX: 5,
    width: 674,
    height: 200,
    centerX: 0,
    y: 624,
  }),
  comButton('btn_claim', { kind: 'ComBigButton', text: 6209002, state: 'yellow', centerX: 0, y: 852 }),
  image('img_claimed', { src: 'pack/a__com_main/com_has_get.png', centerX: 0, y: 850, visible: false }),
  sprite('close', 'btn_close', { right: -8, top: -14, pressed: true }),
]);

export const sample: Sample = {
  img_stage: { src: picture('modelBg2') },
  box_hero: { visible: true },
  img_desc: { src: picture('desc2') },
  img_power: { src: 'pack/sevenLogin/sevenLogin_power2.png' },
  list_day: [...'一二三四五六七'].map((day, i) => ({
    lbl_day: `第${day}天`,
    img_icon: { src: `pack/sevenLogin/sevenLogin_item${i + 1}.png` },
    lbl_name: '养成礼包',
    box_claimed: { visible: i === 0 },
    img_selected: { visible: i === 1 },
  })),
};
