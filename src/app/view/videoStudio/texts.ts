import { VideoStudioData } from '#app/data/VideoStudioData';
import { L } from '#core/config/L';
import { EVideo } from '#enums/replays';

const TEXT_LIKES_LEFT = 1400021;

const KIND_NAMES: Partial<Record<number, number>> = {
  [EVideo.WeekTop]: 1400001,
  [EVideo.JJCArena]: 1400002,
  [EVideo.Friend]: 1400003,
  [EVideo.JJCCross]: 1400004,
  [EVideo.Sociaty]: 1400005,
  [EVideo.Owner]: 1400006,
  [EVideo.Collection]: 1400007,
};

export function kindName(kind: EVideo): string {
  const id = KIND_NAMES[kind];
  return id ? L.getLan(id) : '';
}

export const likesLeftText = (): string =>
  L.getLanFM(TEXT_LIKES_LEFT, VideoStudioData.likesLeft, VideoStudioData.MaxLike);
