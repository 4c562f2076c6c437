import { EVideo } from '#enums/replays';
import type { Openings } from '.';

export default {
  VideoStudioMyVideoView: () => ({ type: EVideo.Collection }),
  VideoStudioShareView: () => ({ id: 1, type: EVideo.JJCArena, attName: '月下长歌', defName: '一剑霜寒' }),
} satisfies Openings;
