import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

interface Panel {
  openMe(): boolean;
}

/** Features whose lists lead to stored battles, as soon as there are such. */
interface Neighbours {
  readonly chatManager?: Panel;
  readonly chlgBookManager?: Panel;
  readonly chlgBookRecsTip?: Panel;
  readonly csChapion?: ManagerBase;
  readonly factionSuremeManager?: ManagerBase;
  readonly krManager?: ManagerBase;
  /** The player's guild; the name is empty without one. */
  readonly myClanData?: { readonly ClanName: string };
  readonly threeRealmsRecordField?: { closeField(): void };
  readonly trugaChapion?: ManagerBase;
}

export const neighbours = neighboursOf<Neighbours>();
