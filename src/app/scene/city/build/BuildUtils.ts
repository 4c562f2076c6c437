import { Label } from '#engine';

/** The colour of a countdown. */
export enum ClockColour {
  /** The function is open. */
  Open = 0,
  /** It is closed, and will open. */
  Closed = 1,
}

const COLOURS = {
  [ClockColour.Open]: { color: '#7dff48', strokeColor: '#2a2a2a' },
  [ClockColour.Closed]: { color: '#ffaf02', strokeColor: '#4e0808' },
};

const WIDTH = 260;

export const BuildUtils = {
  /** A line of text over a building, centred on its place. */
  getTipsLabel(colour = ClockColour.Open): Label {
    const label = new Label();
    Object.assign(label, { fontSize: 22, stroke: 3, align: 'center', width: WIDTH });
    label.pivotX = WIDTH / 2;
    BuildUtils.setLabelColor(colour, label);
    return label;
  },

  setLabelColor(colour: ClockColour, label: Label): void {
    Object.assign(label, COLOURS[colour]);
  },
};
