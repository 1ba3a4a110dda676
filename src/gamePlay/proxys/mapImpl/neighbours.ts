import { neighboursOf } from '../renderImpl/sysImple/neighboursOf';

interface Neighbours {
  /** Plays scenes of the story on the map. */
  readonly plotManager?: { readonly plotMode: boolean };
}

export const neighbours = neighboursOf<Neighbours>();
