import { View } from '#engine';
import type { Nodes } from '#generated/nodes';

// Type test, never run: a view has the nodes of its screen, and every marked line must fail to compile.

export interface Fitting extends Nodes<'a__client/TipsView'> {}
export class Fitting extends View {
  use(): void {
    this.lbl_tips.text = 'known';
    // @ts-expect-error a misspelt node
    this.lbl_tip.visible = false;
    // @ts-expect-error a picture has no text
    this.btn_sure.text = '';
  }
}

// @ts-expect-error a member of the class that bears the name of a node
export interface Clashing extends Nodes<'a__client/TipsView'> {}
export class Clashing extends View {
  lbl_tips = 0;
}

// @ts-expect-error a screen without a description
export type Unknown = Nodes<'a__client/TipView'>;
