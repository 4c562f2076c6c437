/** A number before a measure word, as people say it: "两小时". Above ten it is written in digits. */
export const inWords = (count: number): string => ['零', ...'一两三四五六七八九十'][count] ?? String(count);

/** "二星", "十三星". */
export const starText = (star: number): string =>
  `${star > 10 ? '十' : ''}${'零一二三四五六七八九十'[star > 10 ? star - 10 : star]}星`;

/** A text of several lines. */
export const lines = (...parts: readonly string[]): string => parts.join('<br>');

/** The numbered rules of a help page. */
export const numbered = (...parts: readonly string[]): string => lines(...parts.map((part, i) => `${i + 1}. ${part}`));
