import { PAGE_WIDTH } from '#formats/activityPage';
import { group } from './boxes';
import type { Part, Parts } from './node';
import { item } from './windows';

/** The window's bar with the back button covers this much of a page's foot. */
const FOOT = 67;

/**
 * The picture of a page, or of its header. It reaches over both sides of the page. It has no set width, because an
 * operator's own picture may be as narrow as the page.
 */
export const PAGE_PICTURE = { centerX: 0 } as const;

/** A page of the activity window, on night blue. Its children have 750 by 970, and more height on a tall stage. */
export const activityPage = (type: string, children: Parts): Part =>
  item(type, { width: PAGE_WIDTH, height: 1037, ground: 'night' }, [
    group({ left: 0, right: 0, top: 0, bottom: FOOT }, children),
  ]);
