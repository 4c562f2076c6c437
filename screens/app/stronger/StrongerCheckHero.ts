import { caption, closeHint, digits, frame, image, item, label, part, row, type Sample, sprite } from '../../kit';
import { discussButton } from '../../kit/stronger';

const VALUES = ['lbl_hp', 'lbl_attack', 'lbl_defence', 'lbl_speed'];

export default item('app/view/stronger/StrongerCheckHero', { width: 540, height: 430, ground: 'night' }, [
  frame('night', { mouseEnabled: true }),
  part('app/components/extend/HeroIcon', 'icon', { x: 34, y: 34 }),
  image('img_job', { width: 38, height: 38, x: 172, y: 46 }),
  caption('lbl_name', { fontSize: 28, color: '#ffe08a', x: 218, y: 46 }),
  row({ x: 170, y: 100, height: 48 }, [
    image({ src: 'pack/a__hangUp/versus.png' }),
    digits('lbl_power', { font: 'power', text: '0' }),
  ]),
  discussButton({ right: 32, y: 36 }),
  frame('inset', { width: 472, height: 112, centerX: 0, y: 174 }),
  ...VALUES.map((name, i) => label(name, { x: 56 + 210 * (i % 2), y: 192 + 46 * Math.floor(i / 2) })),
  sprite('help', 'btn_attr', { right: 44, y: 206, pressed: true }),
  row('box_skills', { gap: 34, x: 84, y: 312, scaleX: 0.8, scaleY: 0.8 }),
  closeHint(),
]);

export const sample: Sample = { lbl_name: '赤羽剑士', lbl_hp: '生命  128000' };
