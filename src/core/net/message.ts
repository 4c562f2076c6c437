/** A message on its way to the server: its id, and its fields by their names. */
export interface Message {
  protocol?: number;
  [field: string]: unknown;
}

/** A frame of the server, read. */
export interface PackData {
  protocol: number;
  data: unknown;
}
