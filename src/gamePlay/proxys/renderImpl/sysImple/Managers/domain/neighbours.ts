/*
 * Describes the other managers that the territory may reach, some by just a few methods; each is
 * optional, so callers must allow for one that is absent.
 */
import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** Features that the territory leads to or stands beside. */
export const neighbours = neighboursOf<{
  readonly csManager?: ManagerBase;
  readonly trainingManager?: ManagerBase;
  readonly limitedShop?: {
    showPanel(funId: number): void;
    isOffered(funId: number): boolean;
    getRed(funId: number): boolean;
  };
  readonly shopManager?: { openByType(type: number, shelf: number): unknown };
  readonly guideManager?: { readonly guideId: number; pushGuide(guideId: number): void };
}>();
