import type { Feature } from '../feature';
import { album } from './album';
import { campaign } from './campaign';
import { chat } from './chat';
import { clocks } from './clocks';
import { fights } from './fight';
import { formation } from './formation';
import { frames } from './frames';
import { artifacts, equipment, inscriptions } from './gear';
import { giftCodes } from './giftCodes';
import { guide } from './guide';
import { heads } from './heads';
import { heroes } from './heroes';
import { heroGrowth } from './heroGrowth';
import { heroRoom } from './heroRoom';
import { naming } from './naming';
import { operator } from './operator';
import { profile } from './profile';
import { prompts } from './prompts';
import { props } from './props';
import { purse } from './purse';
import { quiet } from './quiet';
import { redPoints } from './redPoints';
import { sales } from './sales';
import { skins } from './skins';
import { totem } from './totem';
import { trade } from './trade';
import { warSpirits } from './warSpirits';

/**
 * Every feature of the game server: a new one is a file here and a name in this list. They greet players in this
 * order, and of two that answer the same request the later one does.
 */
export const FEATURES: readonly Feature[] = [
  quiet,
  purse,
  heroes,
  heroGrowth,
  heroRoom,
  album,
  props,
  trade,
  equipment,
  artifacts,
  inscriptions,
  warSpirits,
  skins,
  profile,
  naming,
  heads,
  frames,
  giftCodes,
  guide,
  prompts,
  sales,
  redPoints,
  chat,
  formation,
  totem,
  fights,
  campaign,
  clocks,
  operator,
];
