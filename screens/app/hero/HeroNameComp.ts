import { goldCaption, image, item, type Sample, script } from '../../kit';

export default item('app/view/hero/comp/HeroNameComp', { width: 420, height: 60 }, [
  image('img_bg', { src: 'pack/hero/hero_name.png', slice: '0,40,0,40', width: 306, centerX: 0 }),
  image('img_team', { width: 42, height: 42, centerY: 0, scripts: [script('core/script/SHeroTeamClick')] }),
  goldCaption('lbl_name', { fontSize: 30, centerX: 0, centerY: -1 }),
]);

export const sample: Sample = {
  img_bg: { width: 240 },
  img_team: { src: 'pack/heroType/heroType_1.png', centerX: -51 },
  lbl_name: '烬羽',
};
