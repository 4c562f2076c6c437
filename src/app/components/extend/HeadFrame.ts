import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import { framePicture } from '../icon/heads';

export interface HeadFrame extends Nodes<'components/HeadFrame'> {}

/** The frame around a player's head. */
export class HeadFrame extends AComponent {
  setFrameId(id: number): void {
    this.m_imgFrame.src = framePicture(id);
  }
}
