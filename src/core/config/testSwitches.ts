/** Switches that testers set in the console. */
export const testSwitches = {
  /** The album of heroes shows each one's small head. */
  albumHeads: false,
};
