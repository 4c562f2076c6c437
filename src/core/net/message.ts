/** A message on its way to the server: its id, and its fields by their names. */
export interface Message {
  protocol?: number;
  [field: string]: unknown;
}

/** A decoded frame from the server. */
export interface PackData {
  protocol: number;
  data: unknown;
}
