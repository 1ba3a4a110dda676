import { PetTpl } from '../../renderImpl/sysImple/Managers/pet/PetTpl';
import type { Goal } from '../behave/castSkill';
import { castSkill, restOf } from '../behave/castSkill';
import { CretType } from '../types/CretType';
import type { CretSkill } from './CretSkill';
import { CretStates } from './CretStates';
import type { CretFeature, CretValues } from './CretValues';

/** A unit on a map or in a battle. */
export class Cret extends CretStates {
  /** Engine times at which it last asked for a skill and began its motion, and how long that lasts. */
  readonly motions = { requested: 0, began: Number.NEGATIVE_INFINITY, cycle: 0 };
  /** Whose skill has struck it last on the world map. */
  struckBy = -1;

  constructor(fellowID = 0, pet = false) {
    super({ states: {}, isPet: pet } as CretValues);
    if (!fellowID) return;
    const model = CretType.getTpl(fellowID)?.sceneModel ?? 0;
    this.sv('feature', { dwCretTypeId: fellowID, Feature: { arModels: [model] } });
  }

  /** Its row: a monster's, a hero's or a pet's. */
  getTplInfo(): ReturnType<typeof CretType.getTpl> | PetTpl {
    const id = this.feature.dwCretTypeId ?? 0;
    return this.isPet ? PetTpl.queryByID(id) : CretType.getTpl(id);
  }

  /** Casts it on the world map: gives a result of `Cast`. */
  useSkill(skill: CretSkill | null, goal: Goal): number {
    return castSkill(this, skill, goal);
  }

  /** The best hostile skill that it can cast now. */
  getSkill4Attack(): CretSkill | null {
    const ready = this.attackSkills.filter((skill) => restOf(skill) === 0);
    const prio = (skill: CretSkill): number => skill.templateInfo?.prio ?? 0;
    return ready.reduce<CretSkill | null>((best, skill) => (best && prio(best) >= prio(skill) ? best : skill), null);
  }

  get attackSkills(): CretSkill[] {
    return Object.values(this.skills).filter(({ templateInfo }) => templateInfo && !templateInfo.isPositive);
  }

  /** False when it has no one to turn to. */
  lockTarget(targetID: number): boolean {
    if (!targetID) return false;
    this.sv('targetTmpId', targetID);
    return true;
  }

  unLockTarget(): void {
    this.sv('targetTmpId', 0);
  }

  get tmpID(): number {
    return this.v('tmpId') ?? 0;
  }
  get feature(): CretFeature {
    return this.v('feature') ?? {};
  }
  get name(): string {
    return this.v('name') ?? '';
  }
  get level(): number {
    return this.v('level') ?? 0;
  }
  get index(): number {
    return this.v('index') ?? 0;
  }
  get location(): CretValues['location'] | undefined {
    return this.v('location');
  }
  get lifeState(): number {
    return this.v('lifeState') ?? 0;
  }
  get skills(): CretValues['skills'] {
    return this.v('skills') ?? {};
  }
  get isPet(): boolean {
    return !!this.v('isPet');
  }
  get insData(): CretValues['insData'] | undefined {
    return this.v('insData');
  }
  get targetID(): number {
    return this.v('targetTmpId') ?? 0;
  }

  get curHP(): number {
    return this.v('curHP') ?? 0;
  }
  get maxHP(): number {
    return this.v('maxHP') ?? 0;
  }
  get curMP(): number {
    return this.v('curMP') ?? 0;
  }
  get maxMP(): number {
    return this.v('maxMP') ?? 0;
  }
  get curShield(): number {
    return this.v('curShield') ?? 0;
  }
  get curEShield(): number {
    return this.v('curEShield') ?? 0;
  }
  get curFury(): number {
    return this.v('curRage') ?? 0;
  }

  /** It stands on a battle stage. */
  get onCombat(): boolean {
    return !!this.v('onCombat');
  }
  set onCombat(on: boolean) {
    this.sv('onCombat', on);
  }
}
