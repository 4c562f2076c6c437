import { button, group, page } from '../../kit';

const KEYS = { addModel: '添加模型', removeModel: '移除模型', addEffect: '添加特效', removeEffect: '移除特效' };

export default page('app/view/test/TestView', [
  group('box_scene', { left: 0, right: 0, top: 0, bottom: 0 }),
  ...Object.entries(KEYS).map(([name, text], i) => button(`btn_${name}`, { text, x: 24 + i * 178, bottom: 240 })),
  button('btn_resetModel', { text: '重置模型', x: 24, bottom: 160 }),
  button('btn_resetEffect', { text: '重置特效', x: 380, bottom: 160 }),
]);
