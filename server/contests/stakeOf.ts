/** Points that a fight moves: among equals, at least and at most. */
interface Stakes {
  readonly usual: number;
  readonly least: number;
  readonly most: number;
}

/** What a fight moves: more for a surprise, less for what was to be expected. `lead` is what the rival is ahead by. */
export const stakeOf = ({ least, most, usual }: Stakes, win: boolean, lead: number): number =>
  Math.round(Math.min(most, Math.max(least, usual + (win ? lead : -lead))));
