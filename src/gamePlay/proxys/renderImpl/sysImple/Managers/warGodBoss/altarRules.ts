/** What "2.107" asks for. */
export const AltarAsk = { RECORDS: 0, PRACTICE: 1, CHALLENGE: 2, CHASE: 3 } as const;

/** How the altar stands: everybody practises, one may challenge, everybody chases, nobody fights. */
export const AltarState = { FREE: 0, CHA: 1, ALL: 2, NONE: 3 } as const;

/** Fights of a day, as global parameters. */
export const MOST = { challenge: 523, chase: 524, practice: 540 } as const;

/** Line-up of the tier ladder: it fights here, too. */
export const TEAM = 10;
/** How battle records number this boss. */
export const BOSS_FIGHT = 29;

/** What practice ends with. */
export const DRILL = '演练只为试招，没有战利品';
