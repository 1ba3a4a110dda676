import type { Int64 } from '#netData';
import type { Container } from './materias/Container';
import type { Behave } from './types/BehaveType';

/** What others see of the player. */
export interface RoleFeature {
  readonly btVipLev: number;
  readonly dwGuildId: number;
  readonly szGuildName: string;
  readonly wPKValue: number;
  readonly Feature?: { readonly sex: number };
}

/** Steers a role on the map. */
export interface RoleControl {
  readonly autoHunting: boolean;
  /** Without one it stops. */
  changeBehave(behave: Behave | null): void;
}

/** All that the server has told about the player, read only. */
export interface PlayerData {
  readonly mainRole: { readonly feature?: RoleFeature; readonly ai?: RoleControl };
  /** The one on the map that the player steers. */
  readonly operRole?: { readonly tmpID: number; readonly ai: RoleControl } | null;
  readonly wealth: { readonly gold: number; readonly yb: number; readonly level: number };
  readonly map: { readonly dwBaseId: number } | null;
  readonly bag: Container;
  readonly vault: Container;
  readonly PlatForm: { readonly platform: number; readonly zoneid: number };
  readonly OnlyId: Int64;
  /** The server's clock. */
  readonly srvSysSec: number;
  readonly openSrvDay: number;
  readonly worldLev: number;
}
