import { caption, comButton, image, item, list, type Part, type Sample } from '../../kit';
import { CARNIVAL_VIEWS, carnivalPicture } from '../../kit/carnival';

const strip = (name: string, x: number, width: number): Part =>
  list(name, {
    cell: `${CARNIVAL_VIEWS}CrazyRewardListItem`,
    direction: 'horizontal',
    rows: 1,
    gapX: 18,
    headroom: 8,
    x,
    y: 16,
    width,
    height: 97,
  });

const light = (name: string, x: number, width: number): Part =>
  image(name, { src: carnivalPicture('cm_light'), slice: '20,20,20,20', x, y: 3, width, height: 124, visible: false });

const claim = (name: string, x: number): Part =>
  comButton(name, { text: '领取', state: 'yellow_small', width: 100, x, centerY: 0 });

export default item(`${CARNIVAL_VIEWS}CrazyRewardItem`, { width: 720, height: 130, ground: 'paper' }, [
  image({ src: carnivalPicture('cm_row'), width: 720, height: 130 }),
  light('img_freeLight', 108, 238),
  light('img_advancedLight', 350, 367),
  image('img_medal', { src: carnivalPicture('cm_medal'), x: 14, centerY: 0, width: 84, height: 84 }),
  caption('lbl_level', { fontSize: 30, strokeColor: '#4a210c', centerX: -304, centerY: -1 }),
  strip('list_free', 124, 100),
  claim('btn_free', 232),
  strip('list_advanced', 370, 220),
  claim('btn_advanced', 600),
]);

export const sample: Sample = { lbl_level: '50' };
