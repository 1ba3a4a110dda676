import { ActorBase } from './ActorBase';
import { RoleType } from './RoleType';

/** Whoever is no player: monsters, pets, NPCs, and what can be gathered. */
export class MonsterRole extends ActorBase {
  constructor(override readonly roleType: RoleType = RoleType.MONSTER) {
    super();
  }
}
