import { Script } from '#engine';

/** Lets a cloud cross the city, and come back at the other end. */
export class SCloudMoveLR extends Script {
  /** 1 is to the left, 2 to the right. */
  dir = 1;
  /** Milliseconds from end to end. */
  m_pMaxTime = 85_000;
  /** How wide the city is. */
  m_pMaxW = 2040;

  override onUpdate(ms: number): void {
    const { owner } = this;
    const left = -owner.width;
    const right = this.m_pMaxW + owner.width;
    const way = ((right - left) * ms) / this.m_pMaxTime;
    const x = owner.x + (this.dir === 1 ? -way : way);
    owner.x = x < left ? right : x > right ? left : x;
  }
}
