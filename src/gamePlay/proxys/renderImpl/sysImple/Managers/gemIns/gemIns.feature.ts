/*
 * Registers the managers of both dungeons and puts their two boards as tabs into the gemMain page.
 * The passage tab uses function 122 and dot 407, the same numbers as in SecretRoad, so they have
 * to change together.
 */
import type { PageHost } from '#game';
import { feature } from '#game';
import { GemInsField } from './GemInsField';
import { GemInsManager } from './GemInsManager';
import { GemMainPage } from './GemMainPage';
import { SecretField } from './SecretField';
import { SecretRoad } from './SecretRoad';

/**
 * Adds gemMain to the known page hosts by declaration merging.
 */
declare module '#game' {
  interface PageHosts {
    gemMain: PageHost;
  }
}

/** Battles: the gem bounty (堤城悬赏), chapters of stages on a board, and the secret passage (密道). */
export default feature({
  managers: {
    gemMain: GemMainPage,
    gemInsManager: GemInsManager,
    gemInsField: GemInsField,
    secretRoad: SecretRoad,
    secretField: SecretField,
  },
  pages: {
    gemMain: [
      { manager: GemInsManager, tab: 0, label: '悬赏' },
      { manager: SecretRoad, tab: 1, label: '密道', funId: 122, dot: 407 },
    ],
  },
  redDots: ['GEM_INS_DAILY', 'GEM_INS_TAB1', 'GEM_INS_TAB2'],
});
