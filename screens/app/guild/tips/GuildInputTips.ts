import { comButton, heading, input, popup } from '../../../kit';

export default popup('app/view/guild/tips/GuildInputTips', { title: 5000069, width: 640, height: 490 }, [
  heading({ text: 5000073, x: 50, y: 68 }),
  input('input_text', { multiline: true, centerX: 0, y: 114, width: 540, height: 210 }),
  comButton('btn_confirm', { text: 5000230, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 44 }),
]);
