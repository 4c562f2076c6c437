/**
 * Formats a text. "%%" stands for "%"; then each value replaces the leftmost "%s" or "%d", even one that an earlier
 * value inserted. Placeholders without a value stay.
 */
export function stringFormat(text: string, ...values: readonly (string | number)[]): string {
  return values.reduce<string>(
    (filled, value) => filled.replace(/%[sd]/, () => `${value}`),
    text.replaceAll('%%', '%'),
  );
}
