import { neighboursOf } from '#game';

/** Managers that the settings show something of, as soon as there are such. */
interface Neighbours {
  readonly arenaManager?: { readonly arenaInfo?: { readonly rankindex: number } | null };
  readonly jueweiManager?: { getRes?(level: number, big: boolean, icon: boolean): string };
}

export const neighbours = neighboursOf<Neighbours>();
