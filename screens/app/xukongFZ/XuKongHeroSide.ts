import { caption, frame, group, image, item, part, row, sprite } from '../../kit';

export default item('app/view/xukongFZ/XuKongHeroSide', { width: 300, height: 500 }, [
  image({ src: 'pack/xukong/pedestal.png', width: 290, height: 126, centerX: 0, y: 392 }),
  image('img_empty', { src: 'pack/xukong/unknown.png', width: 200, height: 280, centerX: 0, y: 140 }),
  group('point_feet', { x: 150, y: 434 }),
  group('box_info', { width: 300, height: 96, y: 80, visible: false }, [
    frame('namePlate', { width: 230, height: 42, centerX: 0, y: 6 }, [
      row({ centerX: 0, centerY: 0 }, [
        image('img_team', { width: 34, height: 34 }),
        caption('lbl_name', { fontSize: 26 }),
      ]),
    ]),
    part('app/components/extend/HeroStarComp', 'com_star', { centerX: 0, y: 56 }),
    sprite('help', 'btn_view', { right: -4, y: 2, pressed: true }),
  ]),
]);
