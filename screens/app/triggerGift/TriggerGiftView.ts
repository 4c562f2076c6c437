import {
  caption,
  column,
  countdown,
  goldCaption,
  group,
  image,
  item,
  label,
  type Part,
  part,
  rewardRow,
  row,
  SAMPLE_REWARDS,
  type Sample,
} from '../../kit';

const timeLine = (text: number, name: string): Part[] => [label({ text, fontSize: 22 }), countdown(name)];

export default item('app/view/triggerGift/TriggerGiftView', { width: 750, height: 840, ground: 'night' }, [
  group('box_main', { width: 620, height: 840, centerX: 0, centerY: 0 }, [
    image('img_bg', { width: 620, height: 840, mouseEnabled: true }),
    goldCaption('lbl_star', { fontSize: 28, x: 30, y: 26 }),
    rewardRow('rewards', { align: 'center', left: 20, right: 20, y: 492, height: 121 }),
    column({ centerX: 0, y: 630, gap: 4, align: 'center' }, [
      row(timeLine(1805001, 'lbl_time')),
      row('box_discount', timeLine(1805002, 'lbl_discount')),
    ]),
    part('app/components/extend/DiscountBtn', 'btn_buy', { centerX: 0, y: 722 }),
    caption('lbl_left', { fontSize: 22, x: 452, y: 744 }),
  ]),
]);

export const sample: Sample = {
  img_bg: { src: 'res/assets/aimages/triggerGift/time.png' },
  rewards: { show: SAMPLE_REWARDS },
  lbl_time: '11:59:58',
  lbl_discount: '01:59:58',
  lbl_left: '剩余1次',
};
