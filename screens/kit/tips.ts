import { column, group, row, spacer } from './boxes';
import { comButton } from './components';
import type { Part, Parts } from './node';
import { part } from './node';
import { frame, image } from './pictures';
import { caption } from './texts';
import { item } from './windows';

const WIDTH = 500;
const RIM = 30;
const INSIDE = WIDTH - 2 * RIM;

/** The button that opens a panel below the card. */
const fold = (name: string, src: string, y: number): Part =>
  image(name, { src, width: 50, height: 52, right: 0, y, pressed: true, visible: false });

const key = (name: string, state: 'blue_small' | 'yellow_small'): Part =>
  comButton(name, { state, width: 180, visible: false });

export interface TipsCardOptions {
  /** The description. */
  body: Parts;
  /** Lies over the text, placed from the corners of its box. */
  corner?: Parts;
  /** More panels that unfold, one at a time. */
  panels?: Parts;
  /** The name of a fourth button. */
  extraButton?: string;
}

/**
 * An item's tip card: icon, name and amount, description, buttons. Its height follows the text, and panels unfold below
 * it.
 */
export const tipsCard = (type: string, { body, corner = [], panels = [], extraButton }: TipsCardOptions): Part =>
  item(type, { width: WIDTH, ground: 'night' }, [
    column('box_all', { width: WIDTH, gap: -12 }, [
      group('m_pMainBox', { width: WIDTH }, [
        frame('night', { mouseEnabled: true }),
        column({ x: RIM, y: RIM, width: INSIDE, gap: 16 }, [
          group({ width: INSIDE, height: 122 }, [
            part('app/components/extend/ItemIcon', 'itemIcon'),
            caption('lbl_name', { fontSize: 28, x: 140, y: 16, maxWidth: 240 }),
            caption('lbl_num', { fontSize: 23, color: '#cbd5f2', x: 140, y: 66 }),
            fold('m_pPath', 'pack/a__com_ui/com_path.png', 0),
            fold('m_pGift', 'pack/a__com_ui/com_preview.png', 64),
          ]),
          group('box_info', { width: INSIDE }, [
            frame('inset', { alpha: 0.8 }),
            column('box_text', { x: 22, y: 16, width: INSIDE - 44, gap: 10 }, [...body, spacer(6)]),
            ...corner,
          ]),
          row('btn_box', { gap: 16, centerX: 0, height: 76 }, [
            key('btn_1', 'blue_small'),
            key('btn_2', 'yellow_small'),
            key('btn_3', 'yellow_small'),
            ...(extraButton ? [key(extraButton, 'yellow_small')] : []),
          ]),
          spacer(RIM - 16),
        ]),
      ]),
      part('app/view/tips/GetPathView', 'm_pPathComp', { visible: false }),
      ...panels,
      group('box_buy', { width: WIDTH, height: 104, visible: false }, [
        comButton('btn_buy', { kind: 'IconBigButton', text: 1140019, state: 'yellow', centerX: 0, bottom: 0 }),
      ]),
    ]),
  ]);

/** The ground of a panel that unfolds: a title between two lines. */
export const foldFrame = (title: { name?: string; text: string | number }): Part[] => [
  frame('night', { mouseEnabled: true }),
  ...[-1, 1].map(side =>
    image({ src: 'pack/a__com_main/com_line16.png', width: 124, height: 16, centerX: side * 130, y: 34 }),
  ),
  caption(title.name ?? '', { text: title.text, color: 'gold', centerX: 0, y: 26 }),
];
