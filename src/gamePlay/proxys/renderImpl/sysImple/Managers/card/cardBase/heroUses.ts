/**
 * What a hero can be doing, by the codes of `Card.disOper`. Players hear of the first that is in the way. A new one
 * forbids whatever is `usual`; `heroDuties.ts` and the server's `duties.ts` say when it holds.
 */
export const Duty = {
  IN_TEAM: 1,
  LOCKED: 2,
  EXCHANGED: -4,
  DEPUTY: 6,
  HAS_DEPUTIES: 8,
  IN_ALTAR: 9,
  HAS_PET: 10,
  BROKEN_THROUGH: 11,
  IN_CRYSTAL: 12,
  LINKED: 14,
  /** Its star or its level is that of another hero or of the crystal. */
  LENT: 17,
  AT_HOME: 15,
  ON_LAND: 16,
  HAS_TASKS: 7,
} as const;
export type DutyCode = (typeof Duty)[keyof typeof Duty];

/** These count only for a use that names them. */
const named: readonly DutyCode[] = [Duty.BROKEN_THROUGH, Duty.LENT, Duty.HAS_TASKS];
const usual = Object.values(Duty).filter((duty) => !named.includes(duty));
const allBut = (...allowed: readonly DutyCode[]) => usual.filter((duty) => !allowed.includes(duty));

/** What can be done with a hero, and the duties that forbid it: client and server both go by this. */
export const heroUses = {
  /** It is paid, given up, taken apart or taken back to its first form, or backs another hero. */
  spend: usual,
  /** Another hero comes in its place. */
  exchange: [...usual, Duty.LENT],
  /** It begins anew at level 1. */
  rebirth: [...usual, Duty.BROKEN_THROUGH, Duty.LENT],
  /** It becomes another hero, and keeps what it has. */
  transfer: allBut(Duty.HAS_DEPUTIES, Duty.HAS_PET),
  lendStar: allBut(Duty.HAS_DEPUTIES, Duty.HAS_PET),
  /** It lends its level in the crystal, or gets another one there. */
  resonate: [...allBut(Duty.IN_TEAM, Duty.ON_LAND), Duty.LENT],
  havePet: [Duty.EXCHANGED, Duty.DEPUTY, Duty.IN_ALTAR, Duty.HAS_PET],
  standInAltar: [Duty.EXCHANGED, Duty.IN_ALTAR, Duty.HAS_PET, Duty.AT_HOME, Duty.ON_LAND],
  workAtHome: [Duty.EXCHANGED, Duty.IN_ALTAR, Duty.ON_LAND],
  /** In any line-up. */
  fight: [Duty.DEPUTY],
  /** In the line-up of a run, which lasts from battle to battle. */
  march: [Duty.DEPUTY, Duty.ON_LAND],
} as const satisfies Readonly<Record<string, readonly DutyCode[]>>;
export type HeroUse = keyof typeof heroUses;
