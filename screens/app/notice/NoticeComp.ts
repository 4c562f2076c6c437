import { frame, image, item, rich, type Sample, scroll } from '../../kit';

export default item('app/view/notice/NoticeComp', { width: 700, height: 48, mouseEnabled: false }, [
  frame('inset', 'bg', { alpha: 0.9 }),
  scroll('panelRect', { left: 58, right: 14, top: 0, bottom: 0 }, [
    rich('label', { fontSize: 23, color: '#fffdf5', wrap: false, y: 9 }),
  ]),
  image({ src: 'pack/chat/chat_horn.png', x: -4, y: -4, width: 56, height: 56 }),
]);

export const sample: Sample = { label: '服务器将于<color=#ffcf5a>今晚23:30</color>进行维护，请提前下线。' };
