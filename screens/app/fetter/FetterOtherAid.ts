import { comButton, note, popup } from '../../kit';
import { choices } from './FetterSelect';

export default popup('app/view/fetter/FetterOtherAid', { title: '激活羁绊', width: 690, height: 720 }, [
  note({ text: 2030043, centerX: 0, y: 66 }),
  choices(112),
  comButton('btn_sure', { text: '确定', state: 'gray', centerX: 0, bottom: 46 }),
]);
