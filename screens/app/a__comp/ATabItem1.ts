import { caption, frame, item, redPoint } from '../../kit';

const middle = { centerX: 0, anchorX: 0.5 };

export default item('app/components/extend/ATabItem1', { width: 202, height: 74 }, [
  frame('stripTab', 'img_bg', { width: 202, ...middle }),
  caption('bgLb', { fontSize: 24, centerX: 0, centerY: -1, maxWidth: 172 }),
  frame('stripTabOn', 'img_sel', { width: 202, visible: false, ...middle }),
  caption('selLb', { fontSize: 24, strokeColor: '#5d3600', centerX: 0, centerY: -1, maxWidth: 172, visible: false }),
  redPoint('img_red', { right: 6, top: 2 }),
]);
