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
  private readonly _texts = Array.from({ length: SHOWN }, () =>
    create(RichText, { height: HEIGHT, valign: 'middle', fontSize: 20, color: TEXT }),
  );
  /** Where each of those lines is written. */
  private _written = new Map<ChatLine, RichText>();

  /** `_words` stand there as long as nobody has said anything. */
  constructor(private readonly _words: Label) {
    super();
    const { height, width, x, y } = _words;
    Object.assign(this, { x, y, width, height, scroll: 'vertical' });
    for (const text of this._texts) {
      text.on('link', this, ChatItem.linkClick);
      this.addChild(text);
    }
    _words.parent?.addChild(this);
  }

  checkShowBrief(...lines: readonly ChatLine[]): void {
    let shown = this._saved;
    for (const line of lines) if (this._isWanted(line, shown)) shown = [...shown, line].slice(-SHOWN);
    if (shown !== this._saved) this._show(shown);
  }

  private _isWanted({ btChatType, dwSrcOnlyId, szChatMsg }: ChatLine, shown: readonly ChatLine[]): boolean {
    if (btChatType === ChatType.SHOW_ALL || BARRAGES.includes(btChatType)) return false;
    if (SysRef.chatManager.isBlocked(dwSrcOnlyId)) return false;
    // One request for help of each player is enough.
    return !!szChatMsg || !shown.some((each) => `${each.dwSrcOnlyId}` === `${dwSrcOnlyId}`);
  }

  updateBlocked(): void {
    this._show(this._saved.filter(({ dwSrcOnlyId }) => !SysRef.chatManager.isBlocked(dwSrcOnlyId)));
  }

  /** Nobody asks for help any more. */
  clearRequests(): void {
    this._show(this._saved.filter(({ assistInfo }) => !assistInfo));
  }

  private _show(lines: readonly ChatLine[]): void {
    this._saved = lines;
    this._words.visible = !lines.length;
    const stays = new Set(this._saved.map((line) => this._written.get(line)));
    const free = this._texts.filter((text) => !stays.has(text));
    this._written = new Map(
      this._saved.map((line) => [line, this._written.get(line) ?? this._write(free.pop()!, line)]),
    );
    for (const text of free) text.innerHTML = '';
    for (const text of this._texts) text.visible = !free.includes(text);
    for (const [i, text] of [...this._written.values()].entries()) text.y = i * HEIGHT;
    this.refresh();
    this.vScrollBar.value = this.vScrollBar.max;
  }

  /** No letter is cut in two: what is too long ends in time, without its links and colours. */
  private _write(text: RichText, line: ChatLine): RichText {
    const words = line.szChatMsg || StrTools.getLocalText(ASKS);
    const write = (szChatMsg: string): void => {
      text.innerHTML = ChatItem.getFmtedMsg({ ...line, szChatMsg }, TEXT, NAME);
    };
    write(words);
    if (text.textWidth <= this.width) return text;
    text.innerHTML = words;
    const letters = [...text.plainText].slice(0, MOST);
    const cut = (length: number): void => write(StrTools.foreignText(`${letters.slice(0, length).join('')}…`));
    let fits = 1;
    for (let tooMany = letters.length; tooMany - fits > 1; ) {
      const length = Math.floor((fits + tooMany) / 2);
      cut(length);
      if (text.textWidth > this.width) tooMany = length;
      else fits = length;
    }
    cut(fits);
    return text;
  }
}
