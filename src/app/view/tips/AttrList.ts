import { getAttrStr } from '#app/data/hero/strength';
import { attrName } from '#app/utils/attrText';
import { Column, Label } from '#engine';
import type { Gain } from '#formats/records';

export interface AttrBlock {
  title?: string;
  attrs: readonly (Gain | undefined)[];
  /** The number of active lines, from the first. */
  activeNum: number;
  /** The colour of active lines. */
  lit?: string;
  /** Decimals of shares. */
  fixed?: number;
}

const LIT = '#5fc03e';
const GREY = '#8e8e8e';
const TITLE = '#fff299';

/** A list of attribute lines, with the active ones highlighted. */
export class AttrList extends Column {
  constructor({ title, attrs, activeNum, lit = LIT, fixed = 1 }: AttrBlock) {
    super();
    this.gap = 7;
    if (title) this.write(title, TITLE);
    if (!attrs.length) this.write('空', GREY);
    for (const [i, gain] of attrs.entries()) {
      const text = gain ? `${attrName(gain)}  ${amountOf(gain, fixed)}` : '???';
      this.write(text, gain && i < activeNum ? lit : GREY);
    }
  }

  private write(text: string, colour: string): void {
    const line = this.addChild(new Label());
    line.fontSize = 24;
    line.color = colour;
    line.text = text;
  }
}

const amountOf = ({ type, attr, num }: Gain, fixed: number): string => getAttrStr(type, attr, num, true, fixed);
