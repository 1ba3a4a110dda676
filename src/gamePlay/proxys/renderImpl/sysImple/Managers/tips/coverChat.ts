import type { Sprite } from '#engine';
import { single } from '#src/kelto/framework/single';
import type { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';

/** The main screen's chat button, which would lie on tips. */
interface Chat {
  readonly funEntranceManager?: { readonly uiLoader: { readonly view: { readonly btnChat?: Sprite } | null } | null };
}

/** The panels that it makes room for. */
class Covers extends Set<ManagerBase> {}

/** It comes back when the last panel that covers it has closed. */
export function coverChat(panel: ManagerBase, on: boolean): void {
  const covers = single(Covers);
  if (on) covers.add(panel);
  else covers.delete(panel);
  const button = neighboursOf<Chat>().funEntranceManager?.uiLoader?.view?.btnChat;
  if (button) button.visible = covers.size === 0;
}
