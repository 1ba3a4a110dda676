import { SupportFuncType, SupportPanel } from '#game';

/** Heroes lent for the endless trial. */
export class EndlessSupport extends SupportPanel {
  override get type(): number {
    return SupportFuncType.ENDLESS_PRACTICE;
  }
}
