import type { Int64, pbFightBriefing } from '#netData';

interface Fought {
  readonly fightId: readonly Int64[];
  readonly infos: readonly pbFightBriefing[];
}

/** The fights of a match that took place, each with the id by which it can be watched. */
export const fightsOf = ({ fightId, infos }: Fought): pbFightBriefing[] =>
  infos.slice(0, fightId.length).map((info, i) => ({ ...info, fightindex: fightId[i] }));
