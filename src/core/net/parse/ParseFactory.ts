import { files } from '#engine';
import { sayError } from '../../common/log';
import { PathMgr } from '../../utils/PathMgr';
import { JsonParse } from './JsonParse';
import { ProtoParse } from './ProtoParse';
import { ParseEunm, type Reader } from './Reader';

/** Holds the one reader of message bodies that is in use. */
export class ParseFactory {
  static reader: Reader = new JsonParse();

  /** Makes the reader, and calls back when it can read: at once, or when its schema has come. */
  static createReader(kind: ParseEunm, context: object, done: () => void): void {
    if (kind !== ParseEunm.PARSE_PROTOBUF) {
      ParseFactory.reader = new JsonParse();
      done.call(context);
      return;
    }
    const reader = new ProtoParse();
    files.loadText(PathMgr.getUnRes('protobuf/game.proto'), ParseFactory, schema => {
      if (schema === null) {
        sayError('the message schema did not load');
        return;
      }
      reader.builder(schema);
      ParseFactory.reader = reader;
      done.call(context);
    });
  }
}
