import { at, type Svg } from '../draw/svg';

/** Factors of the breadth of the body, of the whole figure's size, and of the head's size within it. */
interface Proportions {
  breadth: number;
  size: number;
  head: number;
}

/** Body shapes of heroes, for cards and 3D models. */
export const BUILDS = {
  small: { breadth: 0.96, size: 0.84, head: 1.04 },
  slim: { breadth: 0.96, size: 1.06, head: 0.92 },
  even: { breadth: 1, size: 1, head: 1 },
  stout: { breadth: 1.16, size: 0.94, head: 0.98 },
  giant: { breadth: 1.14, size: 1.16, head: 0.84 },
} satisfies Record<string, Proportions>;
export type Build = keyof typeof BUILDS;

/** Scales a drawn head from the neck. */
export const drawHead = (build: Build, art: Svg): Svg => {
  const { head } = BUILDS[build];
  return art && at(100 - 100 * head, 146 - 146 * head, art, head);
};
/** Scales a drawn body in breadth. */
export const broaden = (factor: number, art: readonly Svg[]): Svg => at(100 - 100 * factor, 0, art, [factor, 1]);
