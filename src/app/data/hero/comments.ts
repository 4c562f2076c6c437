import { sayError } from '#core/common/log';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { DisscussionInfo, DisscussionListInfo } from '#formats/messages/album';
import { HeroData } from '../HeroData';

// What players say of heroes, and of totems, which have ids of their own.

/** A comment list, and the time of its arrival in seconds. */
export interface Discussion {
  lastTime: number;
  info: DisscussionListInfo;
}

/** A list that is older is requested again. */
const STALE_SECONDS = 7200;

export function saveDiscussData(info: DisscussionListInfo): void {
  HeroData.mapDiscussData[info.heroId] = { lastTime: TimeUtils.getServerTime(), info };
}

export const getDiscussData = (heroId: number): Discussion | undefined => HeroData.mapDiscussData[heroId];

/** Whether a list has to be requested. */
export function checkDiscussData(heroId: number): boolean {
  const known = getDiscussData(heroId);
  return !known || TimeUtils.getServerTime() - known.lastTime >= STALE_SECONDS;
}

function listOf(heroId: number): DisscussionListInfo | undefined {
  const info = getDiscussData(heroId)?.info;
  if (!info) sayError('IDiscuss == null', heroId);
  return info;
}

export const saveMyCommont = (heroId: number, comment: DisscussionInfo): void =>
  void listOf(heroId)?.topTimes.unshift(comment);

export function saveMyLikeHero(heroId: number, like: number): void {
  const info = listOf(heroId);
  if (info) Object.assign(info, { islike: true, like });
}

/** Changes a comment once: it may stand in both lists, and the most liked ones are looked through first. */
function change(heroId: number, values: Partial<DisscussionInfo>, fits: (comment: DisscussionInfo) => boolean): void {
  const info = listOf(heroId);
  const found = info && (info.topLikes.find(fits) ?? info.topTimes.find(fits));
  if (found) Object.assign(found, values);
}

export const saveMyLikeCommont = (heroId: number, id: number, like: number): void =>
  change(heroId, { islike: true, like }, comment => comment.id === id && !comment.islike);

export const saveMyAccusation = (id: number, heroId: number, accusation: boolean): void =>
  change(heroId, { accusation }, comment => comment.id === id);
