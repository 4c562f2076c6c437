import { group, row } from './boxes';
import { comButton } from './components';
import { type Part, type Parts, part } from './node';
import { image } from './pictures';
import { caption } from './texts';
import { popup } from './windows';

/** A window that asks how many: of what, the number with its buttons, what that costs, and the button that does it. */
export const countDialog = (type: string, more: Parts = [], height = 480): Part =>
  popup(type, { width: 560, height }, [
    part('app/components/extend/ItemIcon', 'itemIcon', { centerX: 0, y: 84 }),
    ...more,
    ...controls(236),
  ]);

/** The same for what has no picture. */
export const countDialogWithoutIcon = (type: string): Part => popup(type, { width: 560, height: 340 }, controls(96));

const controls = (y: number): Part[] => [
  part('app/components/extend/Selector', 'com_selector', { centerX: 0, y }),
  group('box_cost', { centerX: 0, y: y + 64, height: 48, visible: false }, [
    row({ gap: 6, height: 48 }, [
      image('img_cost', { width: 42, height: 42 }),
      caption('lbl_cost', { fontSize: 25 }),
      caption('lbl_owned', { fontSize: 25 }),
    ]),
  ]),
  comButton('btn_sure', { kind: 'ComBigButton', state: 'yellow', centerX: 0, y: y + 128 }),
  part('app/components/extend/NumInput', 'com_numIn', { centerX: 0, y: y + 54, visible: false }),
];
