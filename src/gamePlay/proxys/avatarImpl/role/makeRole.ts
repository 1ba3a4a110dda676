import { CretType } from '../../logicImpl/types/CretType';
import type { ActorBase, RoleData } from './ActorBase';
import { MonsterRole } from './MonsterRole';
import { PlayerRole } from './PlayerRole';
import { RoleType } from './RoleType';

/** What rows of monsters and pets call special kinds; all others are monsters. */
const kinds: Readonly<Record<number, RoleType>> = {
  4: RoleType.PET,
  5: RoleType.PET,
  6: RoleType.PET,
  8: RoleType.NPC,
  9: RoleType.STUFF,
};

/** The right kind of role for a creature. Null for what is none. */
export function makeRole({ cret, templateInfo }: RoleData): ActorBase | null {
  switch (cret?.feature.btCretType) {
    case CretType.PLAYER:
      return new PlayerRole();
    case CretType.NPC:
      return new MonsterRole(RoleType.NPC);
    case CretType.MONSTER:
    case CretType.PET:
      return new MonsterRole(kinds[templateInfo?.type ?? 0]);
    default:
      return null;
  }
}
