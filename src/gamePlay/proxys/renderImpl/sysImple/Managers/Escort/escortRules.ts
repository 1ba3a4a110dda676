/** What "31.119" asks for. */
export const EscortOpt = {
  EOT_REFRESH: 0,
  EOT_ESCORT: 1,
  EOT_ROB: 2,
  EOT_QUICKDONE: 3,
  EOT_DETAIL: 4,
  EOT_SIMPLEINFOS: 5,
  EOT_RECS: 6,
  EOT_GETPRIZE: 7,
} as const;

/** A result of "31.119": each robber has one try at a convoy, won or lost. */
export const TRIED = 22;

/** What a record tells: a convoy of the player that was robbed or held, or a robbery of theirs. */
export const RecType = { DEFENSEFAIL: 0, DEFENSESUCCESS: 1, LOOTFAIL: 2, LOOTSUCCESS: 3 } as const;

/** Global parameters. */
export const Setting = {
  /** Jade for a minute less on the road. */
  MINUTE: 613,
  /** Convoys and robberies a day, and how often one convoy can be robbed. */
  CONVOYS: 68502000,
  ROBBERIES: 68502001,
  ROBBED: 68502002,
  /** Jade for other goods, and for each grade on the way to the best ones. */
  REFRESH: 68502003,
  GRADE: 68502004,
} as const;

/** How likely the next goods are better ones, by the grade of those now. */
const BETTER = [0.6, 0.45, 0.35, 0.25];
/** What a buff in ten-thousandths adds to it, as its row names the effect. */
export const LUCK = 4;
/** The same for what a convoy brings that sets out while it lasts: 20000 is twice as much. */
export const REWARD = 1;
export const chanceOfBetter = (grade: number, luck: number): number => (BETTER[grade - 1] ?? 0) + luck / 10_000;

/** The status that a guild mate who comes along gives the defenders, and its level. */
export const HELPED = [1102, 1] as const;
export const FUNCTION = 101;
/** The open road: screens know this buff by name. */
export const SPECIAL = 1;
/** Wind from behind. */
export const SPEED = 2;

const MINUTE = 60_000;
export const WHOLE = 10_000;

/** Minutes that a quick finish pays for. */
export const minutesOf = (ms: number): number => Math.ceil(ms / MINUTE);

/** What robbers take of an item: `change` ten-thousandths more or less. */
export const lostOf = (count: number, change = 0): number => Math.floor((count * (WHOLE + change)) / WHOLE);

/** What arrives of each item: robbers take theirs from what the convoy brings. */
export const broughtOf = <T extends { readonly dwBaseId: number; readonly dwCount: number }>(
  goods: readonly T[],
  loot: readonly T[],
  multiple: number,
  robberies: number,
  change = 0,
): T[] =>
  goods.map((item) => {
    const loss = loot.find(({ dwBaseId }) => dwBaseId === item.dwBaseId)?.dwCount ?? 0;
    const lost = lostOf(loss * robberies, change);
    return { ...item, dwCount: Math.max(0, item.dwCount * (multiple || 1) - lost) };
  });
