import { bar, caption, comButton, countdown, image, item, part, rewardRow, type Sample } from '../../kit';

export default item('app/view/worldBoss/WorldBossMainListItemView', { width: 710, height: 228, ground: 'night' }, [
  image('img_ground', { src: 'res/assets/worldBoss/card_easy.png', width: 710, height: 228 }),
  part('app/components/extend/HeroIcon', 'icon', { x: 30, y: 26, scaleX: 1.25, scaleY: 1.25, mouseEnabled: false }),
  image('img_difficulty', { src: 'pack/worldBoss/wb_easy.png', width: 150, height: 46, x: 31, y: 170 }),
  caption('lbl_power', { color: '#ffe08a', x: 204, y: 28 }),
  bar('bar_blood', { fill: 'img_blood', color: 'red', width: 280, x: 202, y: 74, visible: false }),
  rewardRow('rewards', { x: 200, y: 118, width: 320, height: 74 }),
  countdown('lbl_time', { fontSize: 20, stroke: 3, strokeColor: '#0b0d20', right: 24, y: 32, visible: false }),
  comButton('btn_enter', { text: 1190015, state: 'yellow_small', width: 144, right: 40, y: 126 }),
]);

export const sample: Sample = {
  icon: { setHeroCardId: 1160105 },
  lbl_power: '推荐战力：300000',
  bar_blood: { visible: true },
  lbl_time: '距结束：01:59:59',
};
