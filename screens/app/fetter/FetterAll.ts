import { caption, comButton, image, list, view } from '../../kit';

export default view('app/view/fetter/FetterAll', [
  image({ src: 'res/assets/a__common/bg.jpg', width: 750, centerX: 0, top: 0, bottom: 0 }),
  list('list', { cell: 'app/view/fetter/FetterAllListItem', gapY: 12, x: 25, width: 700, top: 250, bottom: 210 }),
  caption('lbl_hint', { text: '集齐羁绊英雄，获得属性加成', fontSize: 22, centerX: 0, y: 214 }),
  comButton('btn_myAid', { text: '我的外援', state: 'yellow', centerX: 0, bottom: 130 }),
]);
