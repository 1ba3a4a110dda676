import { SendMsgTools } from '#game';
import { StoredLineUps } from './StoredLineUps';

const CLOSED = 2059;

/** Line-ups and their editor. */
export class CardFormatManager extends StoredLineUps {
  openID(_type = -1, _callback: (() => void) | null = null, _data: object | null = null, _isChlg = false): void {
    SendMsgTools.messageLocalText(CLOSED);
  }
}
