/** Where the tips of a crystal were opened. */
export enum CClkSource {
  Common = 0,
  Hero = 1,
}
