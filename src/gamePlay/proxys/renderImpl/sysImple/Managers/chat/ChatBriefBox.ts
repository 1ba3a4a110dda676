import type { Label } from '#engine';
import { create, Panel, RichText } from '#engine';
import { StrTools, SysRef } from '#game';
import { ChatItem } from './ChatItem';
import type { ChatLine } from './ChatLine';
import { ChatType } from './ChatType';

/** Lines that are shown. */
const SHOWN = 5;
/** Height of each. */
const HEIGHT = 60;
/** Letters for which a line has room at most. */
const MOST = 40;
const TEXT = '#EDEEF0';
const NAME = '#FFFFFF';
/** Localized: what a request for help says. */
const ASKS = 65806002; // 请同门帮个忙
/** Said to a battle, not to the city. */
const { BARRAGE, CHAPION_BULLET, CS_CHAPION_BULLET, NYBULLET, TRUGA_BULLET } = ChatType;
const BARRAGES: readonly number[] = [BARRAGE, CHAPION_BULLET, CS_CHAPION_BULLET, NYBULLET, TRUGA_BULLET];

/** The latest lines, on the strip that opens the chat: the last one in sight, the others a pull above it. */
export class ChatBriefBox extends Panel {
  private _saved: readonly ChatLine[] = [];
  private readonly _lines = Array.from({ length: SHOWN }, (_, i) =>
    create(RichText, { y: i * HEIGHT, height: HEIGHT, valign: 'middle', fontSize: 20, color: TEXT }),
  );

  /** `_words` stand there as long as nobody has said anything. */
  constructor(private readonly _words: Label) {
    super();
    const { height, width, x, y } = _words;
    Object.assign(this, { x, y, width, height, scroll: 'vertical' });
    for (const line of this._lines) {
      line.on('link', this, ChatItem.linkClick);
      this.addChild(line);
    }
    _words.parent?.addChild(this);
  }

  checkShowBrief(line: ChatLine): void {
    const { btChatType, dwSrcOnlyId, szChatMsg } = line;
    if (btChatType === ChatType.SHOW_ALL || BARRAGES.includes(btChatType)) return;
    if (SysRef.chatManager.isBlocked(dwSrcOnlyId)) return;
    // One request for help of each player is enough.
    if (!szChatMsg && this._saved.some((each) => `${each.dwSrcOnlyId}` === `${dwSrcOnlyId}`)) return;
    this._show([...this._saved, line]);
  }

  updateBlocked(): void {
    this._show(this._saved.filter(({ dwSrcOnlyId }) => !SysRef.chatManager.isBlocked(dwSrcOnlyId)));
  }

  /** Nobody asks for help any more. */
  clearRequests(): void {
    this._show(this._saved.filter(({ assistInfo }) => !assistInfo));
  }

  private _show(lines: readonly ChatLine[]): void {
    this._saved = lines.slice(-SHOWN);
    this._words.visible = !lines.length;
    this._lines.forEach((text, i) => {
      const line = this._saved[i];
      text.visible = !!line;
      text.innerHTML = '';
      if (line) this._write(text, line, line.szChatMsg || StrTools.getLocalText(ASKS));
    });
    this.refresh();
    this.vScrollBar.value = this.vScrollBar.max;
  }

  /** No letter is cut in two: what is too long ends in time, without its links and colours. */
  private _write(text: RichText, line: ChatLine, words: string): void {
    const write = (szChatMsg: string): void => {
      text.innerHTML = ChatItem.getFmtedMsg({ ...line, szChatMsg }, TEXT, NAME);
    };
    write(words);
    if (text.textWidth <= this.width) return;
    text.innerHTML = words;
    const letters = [...text.plainText].slice(0, MOST);
    do {
      letters.pop();
      write(StrTools.foreignText(`${letters.join('')}…`));
    } while (text.textWidth > this.width && letters.length > 1);
  }
}
