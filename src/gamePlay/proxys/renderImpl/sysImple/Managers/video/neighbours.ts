import { neighboursOf } from '#game';

interface Panel {
  openMe(): boolean;
}

/** Features whose lists lead to stored battles, as soon as there are such. */
interface Neighbours {
  readonly chatManager?: Panel;
  readonly chlgBookManager?: Panel;
  readonly chlgBookRecsTip?: Panel;
  readonly csChapion?: Panel;
  readonly factionSuremeManager?: Panel;
  readonly krManager?: Panel;
  /** The player's guild; the name is empty without one. */
  readonly myClanData?: { readonly ClanName: string };
  readonly threeRealmsRecordField?: { closeField(): void };
  readonly trugaChapion?: Panel;
}

export const neighbours = neighboursOf<Neighbours>();
