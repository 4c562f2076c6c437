import { comButton, frame, heading, image, popup, row } from '../../kit';
import { stageStars, totemCost } from '../../kit/totems';

export default popup('app/view/totem/TotemSkillTuPoView', { title: '魔兽升阶', width: 600, height: 540 }, [
  row({ gap: 28, centerX: 0, y: 84 }, [
    stageStars('box_before'),
    image({ src: 'pack/hero/hero_arrow.png', width: 28, height: 48 }),
    stageStars('box_after'),
  ]),
  frame('row', { centerX: 0, y: 146, width: 500, height: 190 }),
  heading({ text: '解 锁', color: 'orange', centerX: 0, y: 162 }),
  image('img_icon', { width: 110, height: 110, centerX: 0, y: 206 }),
  totemCost({ centerX: 0, y: 356 }),
  comButton('btn_up', { kind: 'ComBigButton', text: '升阶', state: 'yellow', centerX: 0, bottom: 40 }),
]);
