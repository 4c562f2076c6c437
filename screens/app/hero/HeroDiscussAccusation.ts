import { comButton, group, input, type Part, part, popup } from '../../kit';

const reason = (i: number): Part =>
  part('app/components/base/ACheckBox', { x: 260 * (i % 2), y: 56 * Math.floor(i / 2) });

export default popup('app/view/hero/discuss/HeroDiscussAccusationView', { title: 2060005, height: 540 }, [
  group('box_reasons', { x: 90, y: 72, width: 480, height: 160 }, [0, 1, 2, 3, 4].map(reason)),
  input('input_desc', {
    promptColor: '#666666',
    multiline: true,
    maxChars: 50,
    width: 520,
    height: 150,
    centerX: 0,
    y: 250,
  }),
  comButton('btn_sure', { text: 2060015, state: 'yellow_small', centerX: 0, bottom: 44 }),
]);
