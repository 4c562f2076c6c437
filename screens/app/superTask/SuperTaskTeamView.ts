import {
  caption,
  comButton,
  FILL,
  frame,
  goldCaption,
  group,
  image,
  type Sample,
  SCENERY,
  sideArrow,
  TRIAL_CAMPS,
  view,
} from '../../kit';

/** The wheel's middle, above the lower edge of the stage. */
const HUB = 150;
const WHEEL = { width: 750, height: 600 };
const MEDAL = 150;

const spoke = (camp: number) =>
  group(
    `spoke${camp - 1}`,
    { width: MEDAL, height: 425, anchorX: 0.5, anchorY: 1, x: 375, y: WHEEL.height - HUB, mouseThrough: true },
    [
      image(`btn_camp${camp - 1}`, {
        src: `pack/superTask/camp_${camp}.png`,
        width: MEDAL,
        height: MEDAL,
        anchorX: 0.5,
        anchorY: 0.5,
        x: MEDAL / 2,
        y: MEDAL / 2 + 40,
        mouseEnabled: true,
      }),
    ],
  );

export default view('app/view/superTask/SuperTeamTaskView', [
  // Shows while the scenery changes. Its border lies outside the screen.
  frame('night', { left: -30, right: -30, top: -30, bottom: -30, mouseEnabled: true }),
  group('box_scenery', FILL, [
    image('img_bg', {
      src: 'res/assets/aimages/bg/hero_bg_team_1.jpg',
      ...SCENERY,
    }),
    image('img_champion', { src: 'res/assets/superTask/champion_1.png', centerX: 0, bottom: 612 }),
    frame('plate', { width: 340, height: 68, centerX: 0, bottom: 1030 }, [
      goldCaption('lbl_camp', { fontSize: 32, centerX: 0, centerY: -3 }),
    ]),
  ]),
  group('box_wheel', { ...WHEEL, centerX: 0, bottom: 0, mouseEnabled: true }, [
    image({ src: 'res/assets/superTask/wheel.png', ...WHEEL }),
    ...TRIAL_CAMPS.map(spoke),
    group('box_progress', { ...WHEEL, mouseEnabled: false }, [
      caption('lbl_previous', { fontSize: 22, centerX: -146, y: 284 }),
      caption('lbl_current', { fontSize: 28, color: 'gold', centerX: 0, y: 213 }),
      caption('lbl_next', { fontSize: 22, centerX: 146, y: 284 }),
    ]),
  ]),
  comButton('btn_fight', { text: 5000102, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 180 }),
  sideArrow('btn_left', -1, { left: 12, bottom: 790 }),
  sideArrow('btn_right', 1, { right: 12, bottom: 790 }),
  group('btn_shop', { width: 104, height: 116, left: 12, bottom: 960, mouseEnabled: true, pressed: true }, [
    image({ src: 'pack/shop/icon_shop_7.png', centerX: 0 }),
    caption('lbl_shop', { fontSize: 21, centerX: 0, bottom: 0, maxWidth: 120 }),
  ]),
]);

export const sample: Sample = {
  lbl_camp: '炽焰试炼',
  lbl_shop: '试炼商店',
  lbl_previous: '(3/15)',
  lbl_current: '(12/15)',
  lbl_next: '(0/15)',
  ...Object.fromEntries(
    [0, 40, 76, 180, 284, 320].flatMap((rotation, i) => [
      [`spoke${i}`, { rotation, visible: i < 2 || i === 5 }],
      [`btn_camp${i}`, { rotation: -rotation }],
    ]),
  ),
};
