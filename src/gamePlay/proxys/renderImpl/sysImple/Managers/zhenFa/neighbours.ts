import { neighboursOf } from '#game';

/** Features that battle arrays speak to, as soon as there are such. */
interface Neighbours {
  readonly guideManager?: { readonly running: boolean; readonly guideId: number; pushGuide(guideId: number): void };
}

export const neighbours = neighboursOf<Neighbours>();
