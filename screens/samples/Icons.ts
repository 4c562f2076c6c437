import { column, frame, label, part, row, type Sample, view } from '../kit';

// Everything that can be owned or won: npm run gallery -- Icons

const ICON = 'app/components/extend/ItemIcon';

const ROWS: Record<string, Record<string, Sample[string]>> = {
  道具: {
    plain: { setItemJSON: { attr: 2, id: 11007, num: 123456 } },
    gold: { setItemJSON: { attr: 6, id: 0, num: 800 } },
    gem: { setItemJSON: { attr: 7, id: 0, num: 50 } },
    pieces: { setItemJSON: { attr: 2, id: 1160105, num: 30 } },
    empty: {},
  },
  英雄: {
    hero: { setItemJSON: { attr: 1, id: 1160105, num: 1 } },
    hero7: { setItemJSON: { attr: 1, id: 1160113, num: 0 } },
    glowing: { setItemJSON: { attr: 1, id: 3360107, num: 0 }, showAsk: true },
    grey: { setItemJSON: { attr: 1, id: 2460105, num: 0 }, setGray: true },
    done: { setItemJSON: { attr: 1, id: 2460105, num: 0 }, showFlog: true },
  },
  装备: {
    sword: { setItemJSON: { attr: 3, id: 1050, num: 2 } },
    boots: { setItemJSON: { attr: 3, id: 3070, num: 1 } },
    relic: { setItemJSON: { attr: 4, id: 2, num: 1 } },
    crystal: { setItemJSON: { attr: 5, id: 4, num: 1 } },
    bare: { setItemJSON: { attr: 3, id: 2030, num: 2 }, iconStateOnly: true },
  },
  铭文: {
    sign: { setItemJSON: { attr: 17, id: 303, num: 4 } },
    sign5: { setItemJSON: { attr: 17, id: 505, num: 4 } },
    spirit: { setItemJSON: { attr: 19, id: 105, num: 1 } },
    spirit2: { setItemJSON: { attr: 19, id: 402, num: 1 } },
    lost: { setItemJSON: { attr: 2, id: 99, num: 1 } },
  },
};

export default view('View', [
  frame('night'),
  column(
    { centerX: 0, top: 30, gap: 16, align: 'center' },
    Object.entries(ROWS).flatMap(([text, icons]) => [
      label({ text }),
      row(
        { gap: 20 },
        Object.keys(icons).map(name => part(ICON, name)),
      ),
    ]),
  ),
]);

export const sample: Sample = Object.assign({}, ...Object.values(ROWS));
