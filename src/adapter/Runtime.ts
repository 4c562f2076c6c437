/** What runs the program where no page does. */
export interface Runtime {
  /** "sensor_portrait": upright, whichever way up the device is held. */
  orientation: string;
  /** Runs a file of the program, to its end. */
  load(file: string): void;
}
