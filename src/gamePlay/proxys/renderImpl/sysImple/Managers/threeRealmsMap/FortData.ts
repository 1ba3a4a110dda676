import type { ThreeRealmsFortTpl } from '#game';
import { QueueType } from '#game';
import type { Mark, Stronghold } from './messages';
import type { RoleData } from './RoleData';

export type Side = 'left' | 'right';

/** The map of each queue. */
const places = {
  [QueueType.QT_ATTACKER]: 'rolesRight',
  [QueueType.QT_DEFENDER]: 'rolesLeft',
  [QueueType.QT_DESTINATION]: 'rolesMoving',
} as const;

/** A fort and the teams at it, in the order in which they came. */
export class FortData {
  /** Empty until the server has told of it. */
  info: Partial<Stronghold> = {};
  mark: Mark | null = null;
  readonly rolesLeft = new Map<string, RoleData>();
  readonly rolesRight = new Map<string, RoleData>();
  /** Those who march here. */
  readonly rolesMoving = new Map<string, RoleData>();
  /** Teams that have a figure. */
  addRolesLeft: readonly string[] = [];
  addRolesRight: readonly string[] = [];
  currState = 0;

  constructor(readonly tpl: ThreeRealmsFortTpl) {}

  get fortId(): number {
    return this.tpl.fortId;
  }

  rolesOf(queue: number): Map<string, RoleData> | null {
    const name = places[queue as keyof typeof places];
    return name ? this[name] : null;
  }
  rolesAt(side: Side): Map<string, RoleData> {
    return side === 'left' ? this.rolesLeft : this.rolesRight;
  }
  shownAt(side: Side): readonly string[] {
    return side === 'left' ? this.addRolesLeft : this.addRolesRight;
  }
  show(side: Side, ids: readonly string[]): void {
    if (side === 'left') this.addRolesLeft = ids;
    else this.addRolesRight = ids;
  }

  clear(): void {
    for (const roles of [this.rolesLeft, this.rolesRight, this.rolesMoving]) roles.clear();
    this.addRolesLeft = this.addRolesRight = [];
  }
}
