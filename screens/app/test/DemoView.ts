import { button, group, page } from '../../kit';

export default page('app/view/test/DemoView', [
  group('box_scene', { left: 0, right: 0, top: 0, bottom: 0 }),
  ...[1, 2, 3].map(n => button(`btn_${n}`, { text: `按钮${n}`, x: 60 + (n - 1) * 220, bottom: 160 })),
]);
