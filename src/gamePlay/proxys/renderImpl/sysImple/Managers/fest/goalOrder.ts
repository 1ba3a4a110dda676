import { claimPlace } from '#game';

interface Placed {
  readonly subID: number;
  readonly isClaimed: boolean;
  readonly isReached: boolean;
}

/** What can be claimed comes first, then what is still to be reached, then what was claimed. */
export const goalOrder = (a: Placed, b: Placed): number => placeOf(a) - placeOf(b) || a.subID - b.subID;

const placeOf = ({ isClaimed, isReached }: Placed): number => claimPlace({ canGet: isReached, hasGet: isClaimed });
