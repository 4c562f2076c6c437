import type { Colour } from './colour';
import { filter } from './svg';

/** Filter that embosses a shape, lit from the top left like everything in the game. */
export const emboss = (depth = 4, softness = 2.4, shine = 0.7): string =>
  filter(
    'x="-5%" y="-5%" width="110%" height="110%"',
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${softness}" result="height"/>` +
      `<feDiffuseLighting in="height" surfaceScale="${depth}" diffuseConstant="1.15" lighting-color="#fff" ` +
      `result="light"><feDistantLight azimuth="235" elevation="58"/></feDiffuseLighting>` +
      `<feComposite in="SourceGraphic" in2="light" operator="arithmetic" k1="1" k2="0" k3="0" k4="0" result="lit"/>` +
      `<feSpecularLighting in="height" surfaceScale="${depth}" specularConstant="${shine}" specularExponent="22" ` +
      `lighting-color="#fffbe6" result="gloss"><feDistantLight azimuth="235" elevation="48"/></feSpecularLighting>` +
      `<feComposite in="gloss" in2="SourceAlpha" operator="in" result="glossInside"/>` +
      `<feComposite in="lit" in2="SourceAlpha" operator="in" result="litInside"/>` +
      `<feMerge><feMergeNode in="litInside"/><feMergeNode in="glossInside"/></feMerge>`,
  );

/** Filter that adds an outline around a whole figure and a coloured rim light along its right edge. */
export const rimLight = (rim: Colour, ink: Colour = '#1b1233', width = 1.8): string =>
  filter(
    'x="-8%" y="-8%" width="116%" height="116%" color-interpolation-filters="sRGB"',
    `<feMorphology in="SourceAlpha" operator="dilate" radius="${width}" result="fat"/>` +
      `<feFlood flood-color="${ink}"/><feComposite in2="fat" operator="in" result="line"/>` +
      `<feOffset in="SourceAlpha" dx="-${width * 2}" dy="${width}" result="moved"/>` +
      `<feComposite in="SourceAlpha" in2="moved" operator="out" result="edge"/>` +
      `<feGaussianBlur in="edge" stdDeviation="${width * 0.35}" result="softEdge"/>` +
      `<feFlood flood-color="${rim}" flood-opacity=".85"/><feComposite in2="softEdge" operator="in" result="glow"/>` +
      `<feComposite in="glow" in2="SourceAlpha" operator="in" result="glowInside"/>` +
      `<feMerge><feMergeNode in="line"/><feMergeNode in="SourceGraphic"/><feMergeNode in="glowInside"/></feMerge>`,
  );
