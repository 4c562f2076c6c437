import { group, type ListOptions, list } from './boxes';
import { FILL, type Part, type Place } from './node';
import { frame, sprite } from './pictures';
import { CLOSE_HINT, caption } from './texts';

/** What every tabbed window has: room for its page, and beneath it what closes the window. */
export const pages = (box: Place = { width: 10, height: 10 }): Part[] => [
  group('touchBox', { ...FILL, mouseEnabled: true, visible: false }),
  group('viewBox', box),
];

/** The line below a page. */
export const hint = (): Part => caption('m_lblTouchTips', { ...CLOSE_HINT, visible: false });

/** The footer bar of a window, with the back button at its right. */
export const foot = (children: Part[] = []): Part[] => [
  group('tabBox', { left: 0, right: 0, bottom: 0, height: 112 }, [frame('foot', { top: -14 }), ...children]),
  sprite('back', 'img_close', { right: 18, bottom: 14, pressed: true }),
];

/** The tabs of a window. Code gives them their cells. */
export const tabList = (place: ListOptions): Part => list('list_tab', { direction: 'horizontal', rows: 1, ...place });

/** Two small tabs along the top of a pop-up, or more with another width. */
export const popupTabs = (place: Place = {}): Part =>
  tabList({
    cell: 'app/components/extend/TabItem2',
    selectEnable: true,
    gapX: 6,
    x: 36,
    y: 48,
    width: 280,
    height: 74,
    ...place,
  });
