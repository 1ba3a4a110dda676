/** A reward, or what brings one. */
interface Claimable {
  /** What it asks for is done. */
  readonly canGet: boolean;
  /** It was claimed. */
  readonly hasGet: boolean;
}

export const canClaim = ({ canGet, hasGet }: Claimable): boolean => canGet && !hasGet;

/** Where it stands in a list: first what can be claimed, then what is still to be done, last what was claimed. */
export const claimPlace = ({ canGet, hasGet }: Claimable): number => (hasGet ? 2 : canGet ? 0 : 1);
