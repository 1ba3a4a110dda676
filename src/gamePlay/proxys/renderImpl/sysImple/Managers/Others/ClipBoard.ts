/*
 * Hands a text to the host and tells the player by a message whether it was copied.
 */
import { host } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { single } from '#src/kelto/framework/single';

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
    // Kept before the host answers, so `Text` gives the last text even if copying failed.
    this._text = text;
    host.copy(text).then((isCopied) => SendMsgTools.messageLocalText(isCopied ? Texts.COPIED : Texts.NOT_COPIED));
  }
}
