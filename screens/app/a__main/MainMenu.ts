import { group, part, type Sample, view } from '../../kit';

const BUTTONS = ['m_pMainCity', 'm_pHero', 'm_pBattle', 'm_pBag', 'm_pFaction'];

/** One button for each page, in the order of the pages. */
const bar = group(
  'box_bottom',
  { width: 750, height: 128, centerX: 0, bottom: 0, mouseEnabled: true },
  BUTTONS.map((name, i) => part('app/view/main/MainBtnComp', name, { x: i * 150 })),
);

export default view('app/view/main/MainMenu', [group('m_pViewBox', { left: 0, right: 0, top: 0, bottom: 0 }), bar]);

const PAGES = ['main_city', 'main_hero', 'main_battle', 'main_bag', 'main_faction'];
const NAMES = ['主城', '英雄', '战役', '背包', '公会'];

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
};
