/** A text of several lines. */
export const lines = (...parts: readonly string[]): string => parts.join('<br>');

/** The numbered rules of a help page. */
export const numbered = (...parts: readonly string[]): string => lines(...parts.map((part, i) => `${i + 1}. ${part}`));
