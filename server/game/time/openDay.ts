import type { Player } from '../Player';
import { daysBetween } from './calendar';

/** The sample player starts this many days in. */
const SAMPLE_DAYS = 30;

/** The server's open day, from 1. It counts from the role's first login. */
export const openDay = ({ record, game }: Player): number =>
  1 + daysBetween(record.created, game.now) + (game.state.isNew ? 0 : SAMPLE_DAYS);
