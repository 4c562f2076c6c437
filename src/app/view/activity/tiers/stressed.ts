/** A number that stands out in a tier's description. */
export const stressed = (value: number, colour = '#d86601'): string => `<span color='${colour}'>${value}</span>`;
