import { comButton, list, note, popup } from '../../kit';

export default popup('app/view/fetter/FetterMyAid', { title: '我的外援', width: 680, height: 730 }, [
  note({ text: 2030042, centerX: 0, y: 66 }),
  list('list', { cell: 'app/view/fetter/FetterMyAidListItem', gapY: 8, x: 35, y: 106, width: 610, height: 484 }),
  comButton('btn_oneKey', { text: '一键设置', state: 'yellow', centerX: 0, bottom: 46 }),
]);
