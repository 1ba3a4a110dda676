import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** The altar stands in the homeland, and heroes share a crystal. */
export const neighbours = neighboursOf<{
  readonly homelandUpgrade?: ManagerBase & {
    getBuildingInfoByType(type?: number): { readonly level: number } | null;
    showView(type: number): void;
  };
  readonly levelShareMaster?: { readonly crystalLev: number };
}>();
