import { type Node, Script, timers } from '#engine';
import { TeamChat1 } from '../TeamChat1';

const GAP = 10;
const SHOWN_MS = 5000;

/** Shows a member's latest chat line in a bubble beside their name. */
export class TeamHeroSetChatScript extends Script {
  private readonly bubbles = new Map<Node, TeamChat1>();

  showChat(name: Node, text: string): void {
    const bubble = this.bubbles.get(name) ?? this.owner.addChild(new TeamChat1());
    this.bubbles.set(name, bubble);
    bubble.setInfo(text);
    const end = name.toStage(name.width + GAP, name.height);
    const { x, y } = this.owner.fromStage(end.x, end.y);
    bubble.moveTo(x, y - bubble.height).visible = true;
    timers.once(SHOWN_MS, bubble, bubble.hide);
  }
}
