import { caption, image, item, type Sample, sprite } from '../../kit';

export default item('app/components/extend/ATabItem', { width: 127, height: 108 }, [
  sprite('pictureTab'),
  image('img_icon', { width: 64, height: 64, centerX: 0, y: 10 }),
  sprite('pictureTabOn', 'img_sel', { visible: false }, [
    image('img_icon_sel', { width: 72, height: 72, centerX: 0, y: 4 }),
  ]),
  caption('nameLb', { fontSize: 22, centerX: 0, y: 74, maxWidth: 120 }),
  image('img_lock', { src: 'pack/a__com_ui/com_lock.png', width: 40, height: 40, right: 8, y: 8, visible: false }),
]);

export const sample: Sample = { nameLb: '设置' };
