import { column, group, panel, row } from './boxes';
import { comButton } from './components';
import { type Part, part } from './node';
import { label, rich } from './texts';
import { item } from './windows';

const KIT = 'app/components/';
const text = { width: 520, align: 'center', fontSize: 26, leading: 8 } as const;

/** The common dialog: title, texts, extra content and two buttons. */
export const infoDialog = (name: string, more: Part[] = []): Part =>
  item(`${KIT}pop/${name}`, { width: 640, height: 360, ground: 'paper' }, [
    panel('paper', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }),
    part(`${KIT}pop/TitleSplit`, 'com_title', { centerX: 0, top: 32 }),
    group({ left: 0, right: 0, top: 88, bottom: 126 }, [
      column('box_body', { gap: 16, align: 'center', centerX: 0, centerY: 0 }, [
        rich('lblContent', text),
        rich('lblContent2', { ...text, fontSize: 22, color: 'note' }),
        ...more,
        row('box_cost', { gap: 12 }, [
          part(`${KIT}extend/ItemIcon`, 'item_cost', { scaleX: 0.5, scaleY: 0.5 }),
          label('item_costNum', { fontSize: 26 }),
        ]),
        part(`${KIT}base/ACheckBox`, 'checkBox'),
      ]),
    ]),
    comButton('btnCancel', { kind: 'IconButton', width: 210, height: 66, bottom: 42 }),
    comButton('btnConfirm', { kind: 'IconButton', width: 210, height: 66, bottom: 42 }),
  ]);
