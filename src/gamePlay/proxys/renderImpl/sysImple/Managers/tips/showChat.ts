import type { Sprite } from '#engine';
import { SysRef } from '../../SysRef';

/** The main screen's chat button, which would lie on tips. */
interface Chat {
  readonly funEntranceManager?: { readonly uiLoader: { readonly view: { readonly btnChat?: Sprite } | null } | null };
}

export function showChat(visible: boolean): void {
  const button = (SysRef as Chat).funEntranceManager?.uiLoader?.view?.btnChat;
  if (button) button.visible = visible;
}
