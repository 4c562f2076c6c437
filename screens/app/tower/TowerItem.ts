import { group, image, part, type Sample, towerRow } from '../../kit';

export default towerRow('app/view/tower/TowerItem', 'floor1', [
  image('img_tips', { src: 'pack/tower/cleared.png', x: 524, y: 116, visible: false }),
  group('btn_reward', { x: 516, y: 126, width: 88, height: 88, mouseEnabled: true, visible: false }),
  group('box_friend', { x: 152, y: 122, width: 84, height: 88, mouseEnabled: true, visible: false }, [
    part('app/components/extend/HeadComp', 'com_head', { scaleX: 0.68, scaleY: 0.68 }),
    image('img_relation', { x: -6, y: 56 }),
  ]),
]);

export const sample: Sample = { lbl_level: '39', img_tips: { visible: true } };
