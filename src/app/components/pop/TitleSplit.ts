import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { SplitType } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';

export interface TitleSplit extends Nodes<'components/TitleSplit'> {}

const LINES = { [SplitType.Yellow]: 'com_line16', [SplitType.Gray]: 'com_line15' };
/** From the title's edge to the middle of a line. */
const LINE_DISTANCE = 100;

/** The title of a section between two lines. */
export class TitleSplit extends AComponent {
  setText(text: string): void {
    const { lbl_title } = this;
    lbl_title.text = text;
    lbl_title.visible = Boolean(text);
    this.part();
  }

  setTextCon(text: string, size = 32, colour = '#533926', lines = SplitType.Yellow): void {
    const { lbl_title } = this;
    lbl_title.fontSize = size;
    lbl_title.color = colour;
    this.setLines(lines);
    this.setText(text);
  }

  protected override onCreate(): void {
    this.part();
  }

  private setLines(kind: SplitType): void {
    this.img_lineL.src = this.img_lineR.src = PathMgr.getComMainPath(LINES[kind]);
  }

  /** Makes room for the title. */
  private part(): void {
    const { lbl_title, img_lineL, img_lineR } = this;
    const width = lbl_title.visible ? lbl_title.width : 0;
    img_lineR.centerX = LINE_DISTANCE + width / 2;
    img_lineL.centerX = -img_lineR.centerX;
  }
}
