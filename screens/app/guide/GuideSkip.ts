import { caption, image, item } from '../../kit';

/** Hangs at the right edge of the stage. */
export default item('app/view/guide/GuideSkip', { width: 175, height: 52, right: 0, pressed: true }, [
  image({ src: 'pack/guide/guide_8.png', slice: '0,2,0,41', width: 175, height: 52 }),
  caption('lab_skip', { text: 1220501, fontSize: 22, color: '#ededd9', strokeColor: '#2a2a2a', left: 30, centerY: 0 }),
  image({ src: 'pack/guide/guide_9.png', width: 28, height: 28, right: 8, centerY: 0 }),
]);
