import { Script } from '#engine';

/** Lets a cloud cross the city, and come back at the other end. */
export class SCloudMoveLR extends Script {
  /** 1 is to the left, 2 to the right. */
  dir = 1;
  /** Milliseconds from end to end. */
  m_pMaxTime = 85_000;
  /** How wide the city is. */
  m_pMaxW = 2040;
  /** Pixels in a millisecond. */
  private speed?: number;

  override onUpdate(ms: number): void {
    const { owner, dir, m_pMaxTime, m_pMaxW } = this;
    // The picture is still loading.
    if (!owner.width) return;
    const ends = [-owner.width, m_pMaxW + owner.width];
    const [end, start] = dir === 1 ? ends : ends.reverse();
    // The first time it begins inside the city, and takes the time for that part of the city's width.
    const ahead = dir === 1 ? owner.x : m_pMaxW - owner.x;
    this.speed ??= (end - owner.x) / ((ahead * m_pMaxTime) / m_pMaxW);
    owner.x += this.speed * ms;
    if (dir === 1 ? owner.x > end : owner.x < end) return;
    owner.x = start;
    this.speed = (end - start) / m_pMaxTime;
  }
}
