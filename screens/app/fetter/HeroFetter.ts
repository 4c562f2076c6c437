import { comButton, frame, group, list, popup, row } from '../../kit';

export default popup('app/view/fetter/HeroFetterView', { title: '英雄羁绊', width: 660, height: 810 }, [
  list('list_tab', {
    cell: 'app/view/fetter/HeroFetterTabItem',
    direction: 'horizontal',
    rows: 1,
    gapX: 6,
    selectEnable: true,
    x: 35,
    y: 64,
    width: 590,
    height: 64,
  }),
  group('box_bond', { x: 35, y: 146, width: 590, height: 530 }, [
    frame('insetPaper', { width: 590, height: 196 }),
    row('box_slots', { gap: 20, centerX: 0, y: 26 }, []),
    list('list_step', { cell: 'app/view/fetter/FetterStep', gapY: 8, y: 214, width: 590, height: 306 }),
  ]),
  comButton('btn_all', { text: '所有羁绊', state: 'yellow', centerX: -140, bottom: 46 }),
  comButton('btn_myAid', { text: '我的外援', state: 'yellow', centerX: 140, bottom: 46 }),
]);
