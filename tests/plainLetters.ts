/**
 * Makes a page write blocks in the place of letters. Its pictures are then the same wherever they are taken,
 * whatever fonts are installed there. Runs in the page.
 */
export function plainLetters(): void {
  const SIZE = 100;
  const widthOf = (letter: string): number => (letter > '\u2e7f' ? SIZE : SIZE * 0.56);
  const ASCENT = 78;

  const measured = (text: string) => {
    const width = [...text].reduce((sum, letter) => sum + widthOf(letter), 0);
    return {
      width,
      actualBoundingBoxLeft: 0,
      actualBoundingBoxRight: width,
      actualBoundingBoxAscent: ASCENT,
      actualBoundingBoxDescent: 10,
      fontBoundingBoxAscent: 116,
      fontBoundingBoxDescent: 29,
    };
  };

  /** Thinner or broader by its code, so that another letter is another picture. */
  const write = (pen: CanvasRenderingContext2D, text: string, paint: 'fillRect' | 'strokeRect') => {
    let x = 0;
    for (const letter of text) {
      const width = widthOf(letter);
      const share = 0.35 + (letter.charCodeAt(0) % 7) * 0.07;
      if (letter.trim()) pen[paint](x + width * 0.1, -ASCENT, width * share, ASCENT);
      x += width;
    }
  };

  for (const { prototype } of [CanvasRenderingContext2D, OffscreenCanvasRenderingContext2D]) {
    Object.assign(prototype, {
      measureText: measured,
      fillText(this: CanvasRenderingContext2D, text: string) {
        write(this, text, 'fillRect');
      },
      strokeText(this: CanvasRenderingContext2D, text: string) {
        write(this, text, 'strokeRect');
      },
    });
  }
}
