/** What testers set in their console, and features look at. */
export const testSwitches = {
  /** The album of heroes shows each one's small head. */
  albumHeads: false,
};
