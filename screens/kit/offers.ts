import { activityPage, PAGE_PICTURE } from './activity';
import { type Part, type Parts, type Place, part } from './node';
import { image } from './pictures';

/** A page of the activity window on the picture `aimages/<folder>/page.jpg`, which holds its header. */
export const offerPage = (type: string, folder: string, children: Parts): Part =>
  activityPage(type, [
    image({ src: `res/assets/aimages/${folder}/page.jpg`, ...PAGE_PICTURE, height: 1400 }),
    ...children,
  ]);

/** The price of an offer. A discount needs 64 pixels of room above it. */
export const offerButton = (name: string, options: Place & { fullPrefix?: string; couponPrefix?: string }): Part =>
  part('app/components/offers/OfferButton', name, options);

/** The line through a former price. As a child of the price's text, it is as long as that. */
export const strikeThrough = (): Part =>
  image({ src: 'pack/a__com_main/com_del.png', left: -6, right: -6, height: 20, centerY: 0 });
