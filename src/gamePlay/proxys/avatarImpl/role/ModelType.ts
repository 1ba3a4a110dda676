import { SimAPI } from '#src/simAPI/SimAPI';
import type { Cret } from '../../logicImpl/materias/Cret';
import { RoleBase } from './RoleBase';

/** Figures of creatures. */
export class ModelType {
  /** As it stands on a scene; with `combat` it keeps the pace of the battle. */
  static getSceneModel(cret: Cret, combat = false): RoleBase {
    const role = new RoleBase(combat ? SimAPI.combatTimer : undefined);
    role.init({ arModels: cret.feature.Feature?.arModels });
    return role;
  }
}
