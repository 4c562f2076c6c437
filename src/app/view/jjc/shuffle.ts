/** Reorders the offered opponents in place: each changes places with any one of the list. */
export function shuffle(list: unknown[]): void {
  for (const i of list.keys()) {
    const other = Math.floor(Math.random() * list.length);
    [list[i], list[other]] = [list[other], list[i]];
  }
}
