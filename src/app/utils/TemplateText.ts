const PLACEHOLDER = /%[sd]/;
/** Stands for a hero's quality colour: "<color=Z>%s</color>". */
const COLOUR_MARK = /Z/;

/** A text whose placeholders are filled one by one. What was filled in is never searched again. */
export class TemplateText {
  /** The template's own text at the even indexes, the values between them. */
  private pieces: string[];

  constructor(template: string) {
    this.pieces = [template];
  }

  fill(value: string): void {
    this.pieces = this.pieces.map((piece, i) => (i % 2 ? piece : piece.replaceAll('%%', '%')));
    this.replaceFirst(PLACEHOLDER, value);
  }

  fillColour(colour: string): void {
    this.replaceFirst(COLOUR_MARK, colour);
  }

  toString(): string {
    return this.pieces.join('');
  }

  private replaceFirst(mark: RegExp, value: string): void {
    const index = this.pieces.findIndex((piece, i) => i % 2 === 0 && mark.test(piece));
    if (index < 0) return;
    const piece = this.pieces[index];
    const found = mark.exec(piece)!;
    this.pieces.splice(index, 1, piece.slice(0, found.index), value, piece.slice(found.index + found[0].length));
  }
}
