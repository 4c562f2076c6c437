import { PathMgr } from '#core/utils/PathMgr';
import { Image, Label, Node, tweens } from '#engine';
import { anchorOnScreen } from './anchorOnScreen';

interface Look {
  picture: string;
  /** The borders of the picture, and the room beside the text. */
  slice: string;
  room: number;
  fontSize: number;
  colour: string;
  line: string;
  /** From the top of the bar. */
  y: number;
  /** Milliseconds for which it stays. */
  hold: number;
}

const SMALL: Look = {
  picture: 'battle_bg9',
  slice: '0,24,0,24',
  room: 22,
  fontSize: 20,
  colour: '#fff3cf',
  line: '#10162e',
  y: 120,
  hold: 400,
};
const GREAT: Look = {
  picture: 'battle_bg10',
  slice: '0,110,0,110',
  room: 56,
  fontSize: 32,
  colour: '#ffdc7a',
  line: '#4a0c14',
  y: -15,
  hold: 550,
};
const GROW_MS = 75;
const FADE_MS = 250;

class Name extends Node {
  private readonly ground = this.addChild(new Image());
  private readonly label = this.addChild(new Label());

  constructor({ picture, slice, fontSize, colour, line }: Look) {
    super();
    Object.assign(this.ground, { src: PathMgr.getBattleRes(picture), slice });
    Object.assign(this.label, { fontSize, color: colour, stroke: fontSize / 9, strokeColor: line });
  }

  write(text: string, room: number): void {
    const { ground, label } = this;
    label.text = text;
    ground.width = label.textWidth + 2 * room;
    label.moveTo(room, (ground.height - label.textHeight) / 2);
    this.resize(ground.width, ground.height);
  }
}

/** Shows a fighter's skill names one at a time. Of the waiting names the newest comes next. */
class SkillNames extends Node {
  /** Pooled names. */
  private readonly m_pList: Name[] = [];
  private m_pIsCanNext = true;
  private readonly m_pNextList: string[] = [];

  constructor(private readonly look: Look) {
    super();
    this.resize(0, 0);
  }

  show(text: string): void {
    if (!this.m_pIsCanNext) {
      this.m_pNextList.push(text);
      return;
    }
    this.m_pIsCanNext = false;
    const { room, y, hold } = this.look;
    const name = this.m_pList.pop() ?? new Name(this.look);
    name.write(text, room);
    name.anchor(anchorOnScreen(this, name.width), 0.5);
    this.addChild(Object.assign(name, { x: 0, y, alpha: 1, zoom: 0.1 }));
    tweens.to(name, { zoom: 1 }, GROW_MS);
    tweens.to(name, {}, 0, { delay: GROW_MS + hold, done: () => this.showNext() });
    tweens.to(name, { alpha: 0 }, FADE_MS, { delay: GROW_MS + hold, done: () => this.rest(name) });
  }

  private showNext(): void {
    this.m_pIsCanNext = true;
    const next = this.m_pNextList.pop();
    if (next) this.show(next);
  }

  private rest(name: Name): void {
    this.removeChild(name);
    this.m_pList.push(name);
  }

  protected override onDestroy(): void {
    for (const name of this.m_pList) name.destroy();
  }
}

/** Names of passive skills, below the bar. */
export class BattleTwText extends SkillNames {
  constructor() {
    super(SMALL);
  }
}

/** Names of ultimate skills, above it. */
export class BattleTwSkillText extends SkillNames {
  constructor() {
    super(GREAT);
  }
}
