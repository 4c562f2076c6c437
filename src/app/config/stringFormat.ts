/**
 * Fills a text. "%%" stands for "%"; then each value takes the leftmost "%s" or "%d", also one that an earlier
 * value brought along. What lacks a value stays as it is.
 */
export function stringFormat(text: string, ...values: readonly (string | number)[]): string {
  return values.reduce<string>(
    (filled, value) => filled.replace(/%[sd]/, () => `${value}`),
    text.replaceAll('%%', '%'),
  );
}
