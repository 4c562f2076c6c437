import { comButton, list, popup } from '../../kit';

export default popup('app/view/tips/HeroGetTips', { title: '获得英雄', height: 330 }, [
  list('list', {
    cell: 'app/view/hero/HeroResTipsItem2',
    gapX: 10,
    gapY: 10,
    width: 470,
    height: 110,
    centerX: 0,
    y: 80,
  }),
  comButton('btn_sure', { text: '确定', state: 'yellow_small', centerX: 0, bottom: 40 }),
]);
