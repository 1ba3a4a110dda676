import type { Int64, pbCardObjOnMap } from '#netData';
import type { CretLocation } from '../cmd/CretLocationCus';
import type { Feature } from '../cmd/FeatureCus';
import type { SkillTpl } from '../types/tpl/SkillTpl';
import type { CretModel } from './CretModel';
import type { CretSkill } from './CretSkill';
import type { CretState } from './CretState';

/** Attribute values by type. */
type Ability = Readonly<Record<number, Int64>>;

/** What of a feature each creature has; players have all of it. */
export type CretFeature = Omit<Partial<Feature>, 'Feature'> & {
  /** Its row in the tables of heroes or monsters. */
  readonly dwCretTypeId?: number;
  readonly dwMoveSpeed?: number;
  readonly wPKValue?: number;
  readonly Feature?: { readonly sex?: number; readonly job?: number; readonly arModels: readonly (number | string)[] };
};

/** What is known of a creature, by the keys of `CretVK`. */
export interface CretValues {
  /** Tells it from all others on its map or in its battle. */
  tmpId: number;
  baseId: number;
  name: string;
  level: number;
  /** Its place in the line-up. */
  index: number;
  location: CretLocation;
  dir: number;
  /** 1 is dead. */
  lifeState: number;
  feature: CretFeature;
  maxHP: number;
  curHP: number;
  maxMP: number;
  curMP: number;
  curShield: number;
  maxShield: number;
  curEShield: number;
  /** Full at 10000. */
  curRage: number;
  maxRage: number;
  targetTmpId: number;
  ability: Ability;
  sysAttrRate: Ability;
  combatPower: number;
  /** By id. */
  skills: { [id: number]: CretSkill };
  huntSkill: SkillTpl;
  /** By id. */
  states: { [id: number]: CretState };
  skillSilent: boolean;
  paralysis: boolean;
  beatenDown: boolean;
  shackled: boolean;
  chantting: boolean;
  regHP: number;
  regMP: number;
  moveSpeed: number;
  setFightState: number;
  shouhoushenfuLev: number;
  rebirthGrade: number;
  model: CretModel | null;
  onCombat: boolean;
  /** The fighter as the server tells it. */
  insData: pbCardObjOnMap & { readonly fashion?: { readonly modelOff: string } | null };
  isPet: boolean;
  collectSheild: number;
}
