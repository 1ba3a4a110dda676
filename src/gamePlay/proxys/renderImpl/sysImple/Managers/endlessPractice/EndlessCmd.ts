/** Commands of the endless trial. */
export const EndlessCmd = {
  MSG_FORMAT: '7.5',
  MSG_FIGHTTEAM: '13.4',
  RET_BUFF_LIST: '13.5',
  CHOOSE_BUFF: '13.6',
  RET_BUFF: '13.7',
  REQ_CHALLENGE: '13.8',
  REQ_FIRST_RWD: '13.9',
  REQ_ENTER: '13.10',
  MSG_FIGHT_CONTINUE: '13.49',
} as const;

/** Results of a wave beside 0, which ends the run. */
export const EC_SUCC_BUFF = 5;
export const EC_OTHERDAY = 6;

/** Tabs of the rewards. */
export const RankPanelType = { SUPER: 0, RANK: 1, DAILY: 2 } as const;

export const ENDLESS_FUNCTION = 34;
export const ENDLESS_RANKING = 65254000;
/** Waves with a first reward stand so far apart. */
const STEP = 5;
/** Of the best wave, what isn't fought again. */
const KNOWN = 0.7;

/** The wave after which a new run begins. */
export const knownWave = (best: number): number => Math.floor((best * KNOWN) / STEP) * STEP;
