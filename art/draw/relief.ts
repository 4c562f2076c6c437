import { type Colour, channels } from './colour';
import { oneDecimal } from './random';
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
      `<feComposite in="gloss" in2="lit" operator="atop"/>`,
  );

/** Fills what `from` covers with a colour. */
const filled = (from: string, colour: Colour, opacity: number, result: string): string => {
  const rows = channels(colour).map(value => `0 0 0 0 ${oneDecimal((value * 1000) / 255) / 1000}`);
  return `<feColorMatrix in="${from}" values="${rows.join(' ')} 0 0 0 ${opacity} 0" result="${result}"/>`;
};

/**
 * Filter that adds an outline around a whole figure and a coloured rim light along its right edge. It has no blur: one
 * below two pixels takes the renderer several times as long as all the rest.
 */
export const rimLight = (rim: Colour, ink: Colour = '#1b1233', width = 1.8): string =>
  filter(
    'x="-8%" y="-8%" width="116%" height="116%" color-interpolation-filters="sRGB"',
    `<feMorphology in="SourceAlpha" operator="dilate" radius="${width}" result="fat"/>` +
      filled('fat', ink, 1, 'line') +
      `<feOffset in="SourceAlpha" dx="-${width * 2}" dy="${width}" result="moved"/>` +
      `<feComposite in="SourceAlpha" in2="moved" operator="out" result="edge"/>` +
      filled('edge', rim, 0.7, 'glow') +
      '<feMerge><feMergeNode in="line"/><feMergeNode in="SourceGraphic"/><feMergeNode in="glow"/></feMerge>',
  );
