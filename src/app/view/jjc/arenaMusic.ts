import { SoundUtils } from '#core/utils/SoundUtils';
import { SoundIds } from '#enums/sound';

/** Starts the arena's music unless it is playing. The returned function undoes what this call did. */
export function playArenaMusic(): () => void {
  if (SoundUtils.checkIsPlayBgId(SoundIds.Music_Arena)) return () => {};
  SoundUtils.play(SoundIds.Music_Arena);
  return () => SoundUtils.play(SoundIds.Music_Main);
}
