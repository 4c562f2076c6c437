/** Of a page of the activity window. */
export const PAGE_WIDTH = 750;

/**
 * On a low stage a page is scaled down, and the window shows this much more at each side of it. So its pictures are
 * wider than the page. Their words and figures stand within it.
 */
export const PAGE_SIDE = 115;
export const PAGE_PICTURE_WIDTH = PAGE_WIDTH + 2 * PAGE_SIDE;
