import { group, item, redPoint, tab } from '../../kit';

export default item('app/view/totem/TotemTabItem', { width: 170, height: 71 }, [
  group('box', { width: 170, height: 71 }, [
    ...tab('nav', { on: 'img_sel', text: 'lbl_text' }),
    redPoint('img_red', { right: 0, top: 0 }),
  ]),
]);
