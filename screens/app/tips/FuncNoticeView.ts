import { caption, closeHint, group, image, item, ribbonGround, type Sample } from '../../kit';

export default item('app/view/tips/FuncNoticeView', { width: 750, height: 600 }, [
  ribbonGround('function'),
  caption({ text: '新功能开启', fontSize: 36, color: 'gold', centerX: 0, y: 90 }),
  group({ left: 0, right: 0, y: 190, height: 290, mouseEnabled: false }, [
    image('funcImg', { width: 140, height: 140, centerX: 0 }),
    caption('funcName', { fontSize: 32, color: 'gold', centerX: 0, y: 156 }),
    caption('funcDes', { fontSize: 23, width: 560, wrap: true, align: 'center', centerX: 0, y: 212 }),
  ]),
  closeHint({ bottom: 56 }),
]);

export const sample: Sample = {
  funcImg: { src: 'res/assets/icon/bigFuncIcon/castle.png' },
  funcName: '无尽之塔',
  funcDes: '一层比一层更高，看看你的队伍能走到哪里',
};
