import { caption, digits, group, image, item, type Part, row, type Sample, script } from '../../kit';

const arrow = (name: string, scaleX: number, place: object): Part =>
  group(name, { width: 60, height: 90, mouseEnabled: true, pressed: true, ...place }, [
    image({ src: 'pack/hero/hero_arrow.png', width: 44, height: 78, anchorX: 0.5, scaleX, x: 30, centerY: 0 }),
  ]);

export default item('app/view/hero/comp/HeroBaseView', { width: 750, height: 600 }, [
  group('box_model', { left: 0, right: 0, top: 0, bottom: 0 }),
  row({ gap: 8, centerX: 0, top: 0 }, [
    image('img_team', { width: 42, height: 42, scripts: [script('core/script/SHeroTeamClick')] }),
    caption('lbl_name', { fontSize: 30, color: 'gold' }),
  ]),
  row({ gap: 8, centerX: 0, bottom: 0 }, [
    image({ src: 'res/assets/icon/itemIcon/swords.png', width: 48, height: 48 }),
    digits('lbl_power', { font: 'power' }),
  ]),
  arrow('btn_left', -1, { left: 16, centerY: 0 }),
  arrow('btn_right', 1, { right: 16, centerY: 0 }),
]);

export const sample: Sample = {
  img_team: { src: 'pack/heroType/heroType_1.png' },
  lbl_name: '烬羽',
  lbl_power: '1286400',
};
