import { clamp } from '#engine';

export const isRealNum = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);

/** The whole part. */
export const number2int = (value: number): number => Math.trunc(value);

const UNITS = [
  [1e8, '亿'],
  [1e4, '万'],
] as const;
/** Smaller amounts are written in full. */
const LEAST = 1e5;

const DIGITS = '零一二三四五六七八九';

/**
 * An amount as short as a label needs it: 123456 is "12.34万". What does not fit is cut off, so nobody reads
 * more than they own.
 *
 * `decimals` asks for that many; unless `trim` is off, four digits in all are the most, and zeros at the end stay.
 */
export function numberFormat(value: number, decimals?: number, trim = true): string {
  const amount = Math.abs(value);
  const [divisor, unit] = (amount >= LEAST && UNITS.find(([least]) => amount >= least)) || [1, ''];
  const wanted = decimals ?? (unit ? 2 : 0);
  const whole = String(Math.floor(amount / divisor)).length;
  const places = wanted && trim ? clamp(0, 2, 4 - whole) : wanted;
  // Rounded first against floating-point error: 1.15 * 100 is less than 115.
  const steps = Math.floor(Number(((amount * 10 ** places) / divisor).toPrecision(15)));
  const short = steps / 10 ** places;
  return (value < 0 ? '-' : '') + (decimals !== undefined && trim ? short.toFixed(places) : short) + unit;
}

/** A whole number in Chinese numerals; from a hundred on, digit by digit. */
export function getCapInt(value: number): string {
  if (value < 0 || !Number.isInteger(value)) return '';
  if (value >= 100) return [...String(value)].map(digit => DIGITS[Number(digit)]).join('');
  const tens = Math.floor(value / 10);
  const ones = value % 10;
  if (!tens) return DIGITS[ones];
  return [tens > 1 && DIGITS[tens], '十', ones && DIGITS[ones]].filter(Boolean).join('');
}
