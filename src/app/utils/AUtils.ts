const UNITS = [
  { from: 100_000_000, per: 100_000_000, unit: '亿', decimals: 2 },
  { from: 100_000, per: 10_000, unit: '万', decimals: 2 },
  { from: 0, per: 1, unit: '', decimals: 0 },
];

/** What every layer of the game calls. */
export class AUtils {
  /**
   * A number in few letters: "12.34万". It is cut, never rounded. Trimming leaves four digits; given decimals
   * then all stay, else zeros at the end go.
   */
  static numberFormat(value: number, decimals?: number, trim = true): string {
    const size = Math.abs(value);
    const { per, unit, decimals: usual } = UNITS.find(({ from }) => size >= from)!;
    let places = decimals ?? usual;
    if (places && trim) places = Math.max(0, Math.min(4 - String(Math.floor(size / per)).length, 2));
    const text = (Math.floor((size * 10 ** places) / per) / 10 ** places).toFixed(places);
    const short = decimals !== undefined && trim ? text : String(Number(text));
    return `${value < 0 ? '-' : ''}${short}${unit}`;
  }
}
