import type { pbCampSupremeChampionStatusSync, stCampSupremeStageInfo } from '#netData';

/** Messages of the camps' contest, and what its panels tell each other. */
export const CampSupremeCmd = {
  STATUS_SYNC: '32.22',
  CHAMPION_STATUS_SYNC: '32.23',
  OPERATE: '32.24',
  SEND_PRIZE: '32.25',
  SYNC_BATTLE: '32.26',
  SYNC_SUPREME: '32.27',
  SYNC_GUESS: '32.28',
  SYNC_RANK: '32.30',
  APPLICATION_STATUS_CHNAGE: 'campSuprem_applicationStatusChnage',
  CHNAGE_VIEW: 'campSuprem_changeView',
  CHANMPION_CHANGE: 'campSuprem_championChange',
  GUESS_CHANGE: 'campSuprem_guessChange',
} as const;

declare module '#game' {
  interface LocalNotices {
    /** The player has signed up, or belongs to another camp. */
    campSuprem_applicationStatusChnage: pbCampSupremeChampionStatusSync;
    campSuprem_changeView: pbCampSupremeChampionStatusSync;
    /** The pairing that all see is another one, or has fought. */
    campSuprem_championChange: readonly stCampSupremeStageInfo[];
    /** 0 is no guess, 1 left, 2 right. */
    campSuprem_guessChange: { readonly guessside: number };
  }
}
