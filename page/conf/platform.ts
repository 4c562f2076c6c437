/**
 * The services that the page has besides the game: payment, sharing, advertisements. `docs/publishing.md` shows how to
 * add them. Whatever is missing here, the page does without.
 */
export const platform = {};
