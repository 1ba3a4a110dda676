import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';

/** The one answer to what leads to a feature that isn't there yet. */
export const tellClosed = (): void => SendMsgTools.messageLocalText(Texts.COMING_SOON);

/** A feature that may be missing: then players hear that it is closed. */
export function reach<T>(feature: T | undefined): T | null {
  if (!feature) tellClosed();
  return feature ?? null;
}
