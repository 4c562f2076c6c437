import { sayError } from '#core/common/log';
import { PathMgr } from '#core/utils/PathMgr';
import { Node, PictureCanvas, pictures } from '#engine';

const MISSING_LETTER_WIDTH = 30;

const TIES = { left: 'left', center: 'centerX', right: 'right' } as const;

/**
 * A bitmap-font text, for levels, ranks and power. Without a set width it is as wide as its letters. Event: `resize`
 * when the letters are loaded.
 */
export class ABMFont extends Node {
  /** Between two letters; below 0 they overlap. */
  rowSpace = 0;
  private readonly line = this.addChild(new PictureCanvas());
  private _skinType = 'vip';
  private _text = '';

  get text(): string {
    return this._text;
  }
  set text(text: string | number) {
    this._text = String(text ?? '');
    this.write();
  }

  /** The font: the name of its atlas. */
  get skinType(): string {
    return this._skinType;
  }
  set skinType(font: string) {
    this._skinType = font;
    this.write();
  }

  /** Where the letters stand in a set width. */
  set align(side: keyof typeof TIES) {
    for (const tie of Object.values(TIES)) this.line[tie] = null;
    this.line[TIES[side]] = 0;
  }

  /** Where the letters of a font lie. */
  protected atlasOf(font: string): string {
    return PathMgr.getAtlas(`font/${font}`);
  }
  protected letterOf(letter: string, font: string): string {
    return PathMgr.getFont(letter, font);
  }

  private write(): void {
    pictures.withdraw(this);
    this.line.clear();
    const atlas = this.atlasOf(this._skinType);
    if (this._text && !pictures.getAtlas(atlas)) pictures.loadAtlas(atlas, this, this.draw);
    else this.draw();
  }

  private draw(): void {
    let x = 0;
    for (const letter of this._text) {
      const picture = pictures.get(this.letterOf(letter, this._skinType));
      if (picture) this.line.draw(picture, x);
      else sayError(`缺失${this._skinType}类型图片  "${letter}"`);
      x += (picture?.width ?? MISSING_LETTER_WIDTH) + this.rowSpace;
    }
    this.resized();
  }

  protected override onDestroy(): void {
    pictures.withdraw(this);
  }
}
