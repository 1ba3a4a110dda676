import { Box } from '#engine';
import { MyLogicData } from '#game';
import { chatlUI, chatrUI } from '#views';
import { ChatItem } from './ChatItem';
import type { ChatLine } from './ChatLine';

export interface ShownLine {
  readonly line: ChatLine;
  /** Stands above it after a silence. */
  readonly time: string;
}

const TIME = 34;

/** A line in the chat: others speak from the left, the player from the right, and news stand between them. */
export class ChatMsgItem extends Box<ShownLine> {
  private _left: chatlUI | null = null;
  private _right: chatrUI | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.news.on('link', this, ChatItem.linkClick);
  }

  override set dataSource(shown: ShownLine) {
    super.dataSource = shown;
    const { line, time } = shown;
    const top = time ? TIME : 0;
    const timeLabel = this.nodes.labTime;
    timeLabel.visible = !!time;
    timeLabel.text = time;
    const isNews = !line.szName;
    const isOwn = `${line.dwSrcOnlyId}` === `${MyLogicData.roleOnlyId}`;
    const news = this.nodes.news;
    news.visible = isNews;
    if (this._left) this._left.visible = !isNews && !isOwn;
    if (this._right) this._right.visible = !isNews && isOwn;
    if (isNews) {
      news.y = top;
      news.innerHTML = line.szChatMsg;
      news.height = news.textHeight;
      this.height = top + news.height;
      return;
    }
    // Made when first needed: most cells show one of the two.
    if (isOwn) this._right ??= this.addChild(new chatrUI());
    else this._left ??= this.addChild(new chatlUI());
    const side = (isOwn ? this._right : this._left)!;
    const box = side.box;
    side.y = top;
    box.dataSource = line;
    this.height = top + box.height;
  }
}
