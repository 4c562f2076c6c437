import { comButton, image, label, part, popup, row } from '../../kit';
import { countChooser } from '../../kit/gear';

export default popup('app/view/ming/MingResolve', { title: '提示', width: 560, height: 520 }, [
  part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 72 }),
  label('lbl_question', { centerX: 0, y: 212 }),
  row({ gap: 6, centerX: 0, y: 258 }, [
    label({ text: '分解获得', color: 'note' }),
    image('img_gain', { width: 42, height: 42 }),
    label('lbl_gain'),
  ]),
  row({ gap: 40, centerX: 0, bottom: 46 }, [
    comButton('btn_cancel', { text: '取消', state: 'red_small', width: 190 }),
    comButton('btn_resolve', { text: '分解', state: 'yellow_small', width: 190 }),
  ]),
  countChooser({ centerX: 0, y: 330 }),
]);
