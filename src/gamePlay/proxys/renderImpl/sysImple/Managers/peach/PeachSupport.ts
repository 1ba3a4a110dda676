import { SupportFuncType, SupportPanel } from '#game';

/** Heroes lent for the peach garden. */
export class PeachSupport extends SupportPanel {
  override get type(): number {
    return SupportFuncType.PEACH;
  }
}
