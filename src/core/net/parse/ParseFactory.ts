import { files } from '#engine';
import { sayError } from '../../common/log';
import { PathMgr } from '../../utils/PathMgr';
import { JsonParse } from './JsonParse';
import { ProtoParse } from './ProtoParse';
import { ParseEunm, type Reader } from './Reader';

/** Holds the active codec for message bodies. */
export class ParseFactory {
  static reader: Reader = new JsonParse();

  /** Makes the reader, and calls back when it can read: at once, or when its schema has come. Without one it has failed. */
  static createReader(kind: ParseEunm, context: object, done: () => void, failed: () => void): void {
    if (kind !== ParseEunm.PARSE_PROTOBUF) {
      ParseFactory.reader = new JsonParse();
      done.call(context);
      return;
    }
    const reader = new ProtoParse();
    files.loadText(PathMgr.getUnRes('protobuf/game.proto'), ParseFactory, schema => {
      if (schema !== null) reader.builder(schema);
      // A server may answer for a missing file with a page of its own.
      if (reader.isEmpty) {
        sayError('the message schema did not load');
        failed.call(context);
        return;
      }
      ParseFactory.reader = reader;
      done.call(context);
    });
  }
}
