import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import { framePicture } from '../icon/heads';

export interface AHeadFrame extends Nodes<'components/HeadFrame'> {}

/** The frame around a player's head. */
export class AHeadFrame extends AComponent {
  setFrameId(id: number): void {
    this.m_imgFrame.src = framePicture(id);
  }
}

export { AHeadFrame as HeadFrame };
