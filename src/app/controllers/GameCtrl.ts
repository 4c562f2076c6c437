import { MsgTips } from '#app/components/pop/MsgTips';
import { Ctrl } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';

/** Takes away at logout what lies over all views. */
export class GameCtrl extends Ctrl {
  override registerListens(): readonly string[] {
    return [EEvent.Logout];
  }

  override execute(): void {
    MsgTips.clear();
  }
}
