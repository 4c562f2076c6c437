import { button, group, image, type ListOptions, row as line, list, part, type Sample, view } from '../../kit';

const BUTTONS = ['m_pMainCity', 'm_pHero', 'm_pBattle', 'm_pBag', 'm_pFaction'];

/** One button for each page, in the order of the pages. */
const bar = group(
  'box_bottom',
  { width: 750, height: 128, centerX: 0, bottom: 0, mouseEnabled: true },
  BUTTONS.map((name, i) => part('app/view/main/MainBtnComp', name, { x: i * 150 })),
);

/** Buttons around the city. Taps between them reach it. */
const around = (name: string, cell: string, place: ListOptions) =>
  list(name, { cell: `app/view/main/${cell}`, mouseThrough: true, ...place });
const row = (name: string, top: number) =>
  around(name, 'MainActItem', { direction: 'horizontal', right: 115, top, width: 100, height: 110 });

/** The city scrolls under the left column. Code gives this ground the column's height. */
const leftGround = image('img_left', {
  src: 'pack/a__mainMenu/column.png',
  slice: '18,18,18,4',
  left: 0,
  bottom: 270,
  width: 112,
  height: 440,
});

const lists = [
  around('list_left', 'MainLeftItem', { left: 0, bottom: 270, width: 120, height: 430, gapY: 5 }),
  around('list_right', 'MainRightItem', { right: 0, top: 128, width: 110, height: 450, gapY: 24 }),
  around('list_top', 'MainActItem', { direction: 'horizontal', x: 8, y: 128, width: 105, height: 110 }),
  row('list_top2', 128),
  row('list_top3', 242),
  row('list_top4', 356),
];

/** A tap on it folds the rows away. */
const arrow = group('boxArrow', { width: 44, height: 60, right: 215, top: 138, mouseEnabled: true }, [
  image('img_arrow', {
    src: 'pack/a__com_ui/com_arrow3.png',
    width: 44,
    height: 44,
    anchorX: 0.5,
    anchorY: 0.5,
    rotation: 180,
    centerX: 0,
    centerY: 0,
  }),
]);

/** The operator's buttons are small and faint. */
const SMALL = { scaleX: 0.6, scaleY: 0.6, alpha: 0.8 };

export default view('app/view/main/MainMenu', [
  group('m_pViewBox', { left: 0, right: 0, top: 0, bottom: 0 }),
  leftGround,
  ...lists,
  arrow,
  // Covers the buttons beside the first purchase for a few seconds.
  image('img_ad_1801', { alpha: 0, scaleY: 0, mouseEnabled: true }),
  part('app/components/chat/ChatComp', 'chatcomp', { left: 0, bottom: 132 }),
  line('box_rewardIcons', { right: 8, bottom: 275, gap: 4 }, [
    part('app/view/activity/online/OnlineAdvRewIcon', 'advNode', { visible: false }),
    part('app/view/activity/online/OnlineRewardIcon', 'onlineNode', { visible: false }),
  ]),
  group('menuPop', { right: 24, bottom: 300 }),
  button('m_pGm', { text: 'GM', color: 'gray', width: 90, left: 124, bottom: 280, ...SMALL }),
  button('m_pFight', { text: '战斗调试', color: 'gray', width: 130, left: 184, bottom: 280, ...SMALL }),
  bar,
]);

const PAGES = ['main_city', 'main_hero', 'main_battle', 'main_bag', 'main_faction'];
const NAMES = ['主城', '英雄', '战役', '背包', '公会'];
const cell = (m_lblFuncName: string, icon: string) => ({
  m_lblFuncName,
  m_imgIcon: { src: `pack/activity/activityIcon/${icon}.png` },
});

export const sample: Sample = {
  ...Object.fromEntries(
    BUTTONS.map((name, i) => [
      name,
      {
        img_bg: { src: `pack/a__mainMenu/mainBtnBg${i + 1}${i ? '' : '.1'}.png` },
        icon: { src: `pack/a__mainMenu/${PAGES[i]}.png` },
        lbl_name: NAMES[i],
      },
    ]),
  ),
  list_left: [cell('任务', 'quest'), cell('邮件', 'mail'), cell('好友', 'friends')],
  list_right: [cell('首充礼', 'gift'), cell('七日登录', 'calendar')],
  list_top: [cell('活动预告', 'scroll')],
  list_top2: [cell('签到', 'calendar')],
};
