import { host } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { single } from '#src/kelto/framework/single';

const COPIED = 2295; // 复制成功
const REFUSED = 2296; // 复制失败，请手动输入

/** Copies texts for the player. */
export class ClipBoard {
  private _text = '';

  static getMe(): ClipBoard {
    return single(ClipBoard);
  }

  get Text(): string {
    return this._text;
  }

  copy(text: string): void {
    this._text = text;
    host.copy(text).then((isCopied) => SendMsgTools.messageLocalText(isCopied ? COPIED : REFUSED));
  }
}
