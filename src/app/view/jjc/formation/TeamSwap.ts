import { PathMgr } from '#core/utils/PathMgr';
import type { Image, Node } from '#engine';

const LOOKS = { source: 1, normal: 2, target: 3 };

/** Team buttons: the first tap chooses a team, the second the team with which it changes places. */
export class TeamSwap {
  /** The index of the chosen team. */
  private source: number | null = null;

  /** `masks` darken the teams that can be the target. `swap` gets two different indexes. */
  constructor(
    private readonly buttons: readonly Image[],
    private readonly masks: readonly Node[],
    private readonly swap: (a: number, b: number) => void,
  ) {
    for (const [team, button] of buttons.entries()) button.on('click', this, this.onTap, [team]);
  }

  private onTap(team: number): void {
    const { source } = this;
    this.source = source === null ? team : null;
    if (source !== null && source !== team) this.swap(source, team);
    for (const [i, button] of this.buttons.entries()) {
      const look = this.lookOf(i);
      button.src = PathMgr.getRes(`jjc/jjc_btn_${look}.png`);
      this.masks[i].visible = look === LOOKS.target;
    }
  }

  private lookOf(team: number): number {
    if (this.source === null) return LOOKS.normal;
    return team === this.source ? LOOKS.source : LOOKS.target;
  }
}
