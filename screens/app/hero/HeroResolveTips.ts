import { comButton, label, list, popup, type Sample } from '../../kit';

export default popup('app/view/hero/HeroResolveTips', { title: 1010005, height: 400 }, [
  label({ text: 1010010, wrap: true, align: 'center', width: 520, centerX: 0, y: 68 }),
  list('list', {
    cell: 'app/view/hero/HeroResTipsItem2',
    gapX: 10,
    gapY: 10,
    width: 470,
    height: 110,
    centerX: 0,
    y: 156,
  }),
  comButton('btn_cancel', { text: 1010007, state: 'red_small', centerX: -120, bottom: 40 }),
  comButton('btn_sure', { text: 1010008, state: 'yellow_small', centerX: 120, bottom: 40 }),
]);

export const sample: Sample = { list: [{ icon: { setHeroCardId: 1160105 } }] };
