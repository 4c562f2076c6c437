import {
  activityPage,
  caption,
  comButton,
  group,
  heading,
  image,
  list,
  mask,
  note,
  panel,
  part,
  type Sample,
  sprite,
} from '../../../kit';
import { clockRow, pageBackdrop, pictureButton, sizedIcon, TIME_STYLE } from '../../../kit/activityGames';

const SLOTS = 10;
/** The ring of the backdrop. */
const RING = { x: 375, y: 348, across: 280, down: 208 };

function slot(place: number) {
  const angle = (2 * Math.PI * place) / SLOTS;
  const x = Math.round(RING.x + RING.across * Math.sin(angle)) - 60;
  const y = Math.round(RING.y - RING.down * Math.cos(angle)) - 60;
  return part('app/view/activity/lottery/LotteryRewItem', { x, y });
}

export default activityPage('app/view/activity/lottery/LotteryView', [
  pageBackdrop('act_bg_6209_1.jpg', 'img_bg'),
  clockRow(caption('m_lblTime', TIME_STYLE), { right: 84, y: 34 }),
  sprite('help', 'img_rule', { right: 22, y: 26, pressed: true }),
  group(
    'box_item',
    Array.from({ length: SLOTS }, (_, place) => slot(place)),
  ),
  pictureButton('img_preview', 'pack/activity/lottery/preview.png', '战斗预览', { x: 452, y: 330 }),
  group({ left: 0, right: 0, top: 620, bottom: 176 }, [
    group({ width: 750, height: 172, centerY: 0 }, [
      caption({ text: '幸运积分', fontSize: 22, x: 84, y: 26 }),
      part('app/components/base/Progress', 'pro_score', { x: 186, y: 28, width: 400 }),
      sizedIcon('rew_score', 72, { x: 596, y: 2 }),
      comButton('btn_callOne', { kind: 'IconBigButton', text: 6209013, state: 'blue', x: 76, y: 84 }),
      comButton('btn_callAll', { kind: 'IconBigButton', text: 6209014, state: 'yellow', right: 76, y: 84 }),
    ]),
  ]),
  group('mask_log', { left: 0, right: 0, top: 0, bottom: 0, visible: false }, [mask('')]),
  panel('paper', 'box_bottom', { left: 10, right: 10, height: 200, bottom: -25, mouseEnabled: true }, [
    image('img_handle', {
      src: 'pack/activity/lottery/handle.png',
      width: 96,
      height: 36,
      anchorX: 0.5,
      anchorY: 0.5,
      x: 365,
      y: -8,
      mouseEnabled: true,
    }),
    heading({ text: '幸运榜', centerX: 0, y: 16 }),
    list('m_pLogList', {
      cell: 'app/view/activity/lottery/LotteryLogItem',
      width: 680,
      centerX: 0,
      top: 52,
      bottom: 28,
    }),
    note('lbl_empty', { text: '还没有人抽中大奖，快来试试手气吧', fontSize: 22, centerX: 0, y: 92, visible: false }),
  ]),
]);

export const sample: Sample = { m_lblTime: '6天 05:42:18' };
