/** For whoever has typed the command, who can mend it by what the message says: printed without a stack trace. */
export class UserError extends Error {
  override readonly name = 'UserError';
}
