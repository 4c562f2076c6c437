import { PathMgr } from '#core/utils/PathMgr';
import { Image, Node } from '#engine';
import { BattleHurtType } from '#enums/battle';
import { anchorOnScreen } from './anchorOnScreen';
import { BattleBMFont } from './BattleBMFont';

const { CommonBlock, PerfectBlock } = BattleHurtType;
const WORDS: Partial<Record<number, string>> = { [CommonBlock]: 'battle_miss', [PerfectBlock]: 'battle_miss2' };
const GAP = 5;

/** One number that flies up, perhaps below the word that it was blocked. It stands on its lower edge. */
export class PrefixNumber extends Node {
  private readonly m_pPrefixImg = this.addChild(new Image());
  private readonly m_pFloatNumber = this.addChild(new BattleBMFont());
  /** How much wider than the number its movement reaches. */
  reach = 1;
  /** Game time in milliseconds. */
  shownAt = 0;

  constructor() {
    super();
    for (const part of [this.m_pPrefixImg, this.m_pFloatNumber]) part.on('resize', this, this.layOut);
  }

  /** Shows a change of health. A block is one of the first two flags. */
  show(font: string, flags: readonly number[], value: number): void {
    const [first, second = first] = flags;
    const kind = first === CommonBlock ? first : second;
    const word = WORDS[kind];
    const isMissed = kind === PerfectBlock && value === 0;
    this.m_pPrefixImg.src = word ? PathMgr.getBattleNumRes(`${word}.png`) : '';
    this.m_pFloatNumber.skinType = font;
    this.m_pFloatNumber.text = isMissed ? '' : value > 0 ? `+${value}` : value;
    this.layOut();
  }

  private layOut(): void {
    const { m_pPrefixImg: word, m_pFloatNumber: number } = this;
    const width = Math.max(word.width, number.width);
    const top = word.height ? word.height + GAP : 0;
    word.x = (width - word.width) / 2;
    number.moveTo((width - number.width) / 2, top);
    this.resize(width, top + number.height);
    this.anchor(this.parent ? anchorOnScreen(this.parent, width * this.reach) : 0.5, 1);
  }
}
