import { hostPage } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { single } from '#src/kelto/framework/single';

const COPIED = 2295; // 复制成功
const REFUSED = 2296; // 复制失败，请手动输入

/** Copies texts for the player, by a button of the page that nobody sees: browsers copy only for a click. */
export class ClipBoard {
  private _text = '';
  private readonly _button = makeButton(() => void this._copy());

  static getMe(): ClipBoard {
    return single(ClipBoard);
  }

  get Text(): string {
    return this._text;
  }

  copy(text: string): void {
    this._text = text;
    if (this._button) this._button.click();
    else SendMsgTools.messageLocalText(REFUSED);
  }

  private async _copy(): Promise<void> {
    const isCopied = await navigator.clipboard?.writeText(this.Text).then(
      () => true,
      () => false,
    );
    SendMsgTools.messageLocalText(isCopied || copySelected(this.Text) ? COPIED : REFUSED);
  }
}

/** Null where there is no page. */
function makeButton(clicked: () => void): HTMLElement | null {
  if (!globalThis.document) return null;
  const button = document.createElement('button');
  button.id = button.className = 'btnCopy';
  Object.assign(button.style, { position: 'absolute', top: '-100px', opacity: '0', fontSize: '28px', color: '#fff' });
  button.addEventListener('click', clicked);
  hostPage.addElement(button);
  return button;
}

/** The way of pages without a secure connection. */
function copySelected(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  Object.assign(field.style, { position: 'absolute', top: '-100px' });
  hostPage.addElement(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}
