/** The runtime of a native shell or mini-game host. */
export interface Runtime {
  /** "sensor_portrait": upright, whichever way up the device is held. */
  orientation: string;
  /** Runs a script file synchronously. */
  load(file: string): void;
}
