import { comButton, image, label, paperFilter, part, popup, row } from '../../kit';
import { gearGrid } from '../../kit/gear';

export default popup('app/view/ming/MingBatchResolve', { title: 2024017, height: 920 }, [
  paperFilter('TypeSelectList2', 'sortType', { centerX: 0, y: 54 }),
  ...gearGrid('app/view/ming/MingRosolveItem', 140, 510, { emptyText: '没有这一类的闲置铭文' }),
  row({ gap: 28, centerX: 0, y: 668 }, [
    label({ text: 2024018 }),
    part('app/components/base/ACheckBox', 'check_blue'),
    part('app/components/base/ACheckBox', 'check_purple'),
  ]),
  row({ gap: 6, centerX: 0, y: 730 }, [
    label({ text: 2024019 }),
    image('img_gain', { width: 42, height: 42 }),
    label('lbl_gain'),
  ]),
  comButton('btn_resolve', { text: '分解', kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 40 }),
]);
