import { group, list, panel, row } from './boxes';
import { FILL, type Part, type Place } from './node';
import { frame, image } from './pictures';
import { label } from './texts';
import { item } from './windows';

const TAB_WIDTH = 138;

/** Height of the podium above a ranking, and of the gap below it. */
export const PODIUM = 178;
export const podium = (y: number): Part =>
  image({ src: 'res/assets/aimages/rank/podium.png', width: 630, height: 170, centerX: 0, y });

/** A strip of `ListFuncTabItem` cells. */
export const funcTabs = (y: number, count: number): Part =>
  list('list_tab', {
    cell: 'app/components/extend/ListFuncTabItem',
    direction: 'horizontal',
    rows: 1,
    selectEnable: true,
    width: TAB_WIDTH * count,
    height: 74,
    centerX: 0,
    y,
  });

/** A page of the rankings window: the strip of functions, the podium, and room for a list. */
export const rankPage = (type: string): Part =>
  item(type, { width: 690, height: 1000, ground: 'paper' }, [
    panel('paper', { ...FILL, mouseEnabled: true }),
    funcTabs(22, 4),
    group('box_ranks', { width: 630, centerX: 0, top: 104, bottom: 24 }, [
      podium(0),
      group('box_list', { left: 0, right: 0, top: PODIUM, bottom: 0 }),
    ]),
  ]);

const ARROWS = ['first', 'back', 'on', 'last'];

/** Turns the pages of a long list. It names its four arrows from left to right, and shows the page in `lbl_page`. */
export function pageTurner(names: [string, string, string, string], place: Place): Part {
  const [first, back, on, last] = names.map((name, i) =>
    image(name, { src: `pack/guild/page_${ARROWS[i]}.png`, width: 64, height: 64, pressed: true }),
  );
  const page = frame('insetPaper', { width: 170, height: 50 }, [label('lbl_page', { centerX: 0, centerY: 0 })]);
  return row({ gap: 14, ...place }, [first!, back!, page, on!, last!]);
}
