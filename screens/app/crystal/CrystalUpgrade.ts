import { comButton, group, image, part, popup, type Sample } from '../../kit';
import { beforeAndAfter, costLines } from '../../kit/gear';

const BUTTON = { text: 2021004, state: 'yellow', centerX: 0, y: 130 } as const;

export default popup('app/view/crystal/CrystalUpgradeView', { title: 2021004, height: 660 }, [
  ...beforeAndAfter(56),
  group('box_controls', { left: 0, right: 0, y: 408, height: 220 }, [
    costLines({ y: 0 }),
    part('app/components/base/ACheckBox', 'check_lock', { centerX: 0, y: 70 }),
    comButton('btn_up', { ...BUTTON, kind: 'ComBigButton' }),
    comButton('btn_lockUp', { ...BUTTON, kind: 'IconBigButton' }),
  ]),
  image('img_maxLv', { src: 'pack/hero/hero_max_lv.png', centerX: 0, y: 470, visible: false }),
]);

export const sample: Sample = { btn_lockUp: { visible: false } };
