import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { SplitType } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';

export interface TitleSplit extends Nodes<'components/TitleSplit'> {}

const LINES = { [SplitType.Yellow]: 'com_line16', [SplitType.Gray]: 'com_line15' };
/** From the title's edge to the middle of a line. */
const ASIDE = 100;

/** The title of a section between two lines: a text or a picture. */
export class TitleSplit extends AComponent {
  setText(text: string): void {
    const { lbl_title } = this.build();
    lbl_title.text = text;
    lbl_title.visible = Boolean(text);
    this.part();
  }

  setTextCon(text: string, size = 32, colour = '#533926', lines = SplitType.Yellow): void {
    const { lbl_title } = this.build();
    lbl_title.fontSize = size;
    lbl_title.color = colour;
    this.setLines(lines);
    this.setText(text);
  }

  setImgCon(picture: string, lines = SplitType.Yellow): void {
    const { img_title } = this.build();
    img_title.src = picture;
    img_title.visible = Boolean(picture);
    this.setLines(lines);
    this.part();
  }

  protected override onCreate(): void {
    this.img_title.on('resize', this, this.part);
    this.part();
  }

  private setLines(kind: SplitType): void {
    this.img_lineL.src = this.img_lineR.src = PathMgr.getComMainPath(LINES[kind]);
  }

  /** Makes room for the title; a picture goes before a text. */
  private part(): void {
    const { img_title, lbl_title, img_lineL, img_lineR } = this;
    const width = img_title.visible ? img_title.width : lbl_title.visible ? lbl_title.width : 0;
    img_lineR.centerX = ASIDE + width / 2;
    img_lineL.centerX = -img_lineR.centerX;
  }
}
