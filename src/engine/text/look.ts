/** A text style. Sizes are in stage units. */
export interface TextLook {
  fontSize: number;
  bold: boolean;
  /** "#rrggbb" */
  color: string;
  /** Outline width on each side, drawn below the fill. */
  stroke: number;
  strokeColor: string;
}

const FAMILY = '"Noto Sans CJK SC", "PingFang SC", "Microsoft YaHei", sans-serif';

/** The CSS font of all live text. */
export const fontOf = (size: number, bold: boolean): string => `${bold ? 'bold' : 'normal'} ${size}px ${FAMILY}`;
