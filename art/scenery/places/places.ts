import * as indoors from './indoors';
import * as outdoors from './outdoors';

/** The places behind the headers of activities and other pages. `frame.ts` says how a place is drawn. */
export const PLACES = { ...indoors, ...outdoors };
export type Place = keyof typeof PLACES;
