import { SysRef } from '../renderImpl/sysImple/SysRef';

interface Neighbours {
  /** Plays scenes of the story on the map. */
  readonly plotManager?: { readonly plotMode: boolean };
}

export const neighbours = SysRef as Neighbours;
