import { expect, test } from 'vitest';
import { AUtils } from './AUtils';

test.each<[number, string, decimals?: number, trim?: boolean]>([
  [99999, '99999'],
  [100000, '10万'],
  [102900, '10.29万'],
  [123456, '12.34万'],
  [1234567, '123.4万'],
  [12345678, '1234万'],
  [99999999, '9999万'],
  [100000000, '1亿'],
  [123456789, '1.23亿'],
  [5.678, '5'],
  [-123456, '-12.34万'],
  [100000, '10.00万', 2],
  [50, '50.00', 2],
  [123456, '12万', 0],
  [100000, '10万', 2, false],
  [1234.5, '1234.5', 2, false],
])('%d is shown as %s', (value, text, decimals, trim) => {
  expect(AUtils.numberFormat(value, decimals, trim)).toBe(text);
});
