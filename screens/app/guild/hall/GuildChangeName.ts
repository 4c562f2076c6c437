import { comButton, heading, input, popup } from '../../../kit';

export default popup('app/view/guild/hall/GuildChangeName', { title: 1880022, width: 600, height: 370 }, [
  heading({ text: 5000229, centerX: 0, y: 76 }),
  input('input_name', { centerX: 0, y: 132, width: 440, height: 60 }),
  comButton('btn_confirm', { text: 5000230, kind: 'IconBigButton', state: 'yellow', centerX: 0, bottom: 48 }),
]);
