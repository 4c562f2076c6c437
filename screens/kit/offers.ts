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

/** For the group of a full price that no longer holds. */
export const crossedOut = (price: Part): Part[] => [
  price,
  image({ src: 'pack/a__com_main/com_del.png', left: 0, right: 0, height: 20, centerY: 0 }),
];
