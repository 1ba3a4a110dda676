/** A stage as its row has it. */
interface TowerPlan {
  readonly fight: number;
  /** Each with its power: "1000003_8". */
  readonly monsters: readonly (readonly number[])[];
  readonly boss: readonly number[];
  readonly items: readonly (readonly number[])[];
  readonly times: readonly number[];
}

const POWER = 1;

/** One climb, as the server counts it: whoever is beaten leaves their power to the hero. */
export class TowerRun {
  power: number;
  readonly monsters: boolean[];
  readonly items: boolean[];

  constructor(readonly plan: TowerPlan) {
    this.power = plan.fight;
    this.monsters = plan.monsters.map(() => true);
    this.items = plan.items.map(() => true);
  }

  get kills(): number {
    return this.monsters.filter((lives) => !lives).length;
  }

  /** Null when nobody is there any more. */
  attack(index: number): boolean | null {
    if (!this.monsters[index]) return null;
    return this._beat(this.plan.monsters[index][POWER], () => {
      this.monsters[index] = false;
    });
  }

  attackBoss(): boolean {
    return this._beat(this.plan.boss[POWER], () => {});
  }

  /** False while it hasn't appeared, or is gone. */
  pick(index: number): boolean {
    if (!this.items[index] || this.kills < this.plan.times[index]) return false;
    this.items[index] = false;
    this.power += this.plan.items[index][POWER];
    return true;
  }

  private _beat(theirs: number, won: () => void): boolean {
    if (this.power <= theirs) return false;
    this.power += theirs;
    won();
    return true;
  }
}
