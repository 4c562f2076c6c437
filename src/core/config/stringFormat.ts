type Value = string | number;

/** Fills a text as `stringFormatArr` does. "%%" stands for "%". */
export const stringFormat = (text: string, ...values: readonly Value[]): string =>
  stringFormatArr(text.replaceAll('%%', '%'), values);

/**
 * Each value replaces the leftmost "%s" or "%d", even one that an earlier value inserted. Placeholders without a value
 * stay.
 */
export const stringFormatArr = (text: string, values: readonly Value[]): string =>
  values.reduce<string>((filled, value) => filled.replace(/%[sd]/, () => `${value}`), text);
