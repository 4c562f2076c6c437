import { ports } from '#core/ports';
import { ChatScript } from './ChatScript';
import type { TeamIcon } from './TeamIcon';

/** Makes the team icon draggable; a tap opens the team. */
export class TeamIconScript extends ChatScript {
  /** The chat button still makes room for windows. */
  protected override onDragged(): void {}

  protected override open(): void {
    const { opened, _funcType } = this.owner as TeamIcon;
    if (!ports.guide.isForceGuide) opened(_funcType);
  }
}
