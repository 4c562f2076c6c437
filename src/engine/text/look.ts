/** How letters look. Sizes are units of the stage. */
export interface TextLook {
  fontSize: number;
  bold: boolean;
  /** "#rrggbb" */
  color: string;
  /** The line around the letters, its width on each side. It lies under the fill. */
  stroke: number;
  strokeColor: string;
}

const FAMILY = '"Noto Sans CJK SC", "PingFang SC", "Microsoft YaHei", sans-serif';

/** The one font of all live text, as the page's style rules write it. */
export const fontOf = (size: number, bold: boolean): string => `${bold ? 'bold' : 'normal'} ${size}px ${FAMILY}`;
