import { ManagerBase, SysRef, TplTable } from '#game';
import { countingBonds } from './bondRules';
import { PetRelationTpl } from './PetRelationTpl';

/** Bonds among pets. */
export class PetRelationManager extends ManagerBase {
  private _active: ReadonlySet<number> = new Set();
  private _counting: readonly PetRelationTpl[] = [];

  protected override initManager(): void {
    this.follow({
      '13.74': ({ ids }) => {
        this._active = new Set(ids);
        this._counting = countingBonds(this._rows.filter(({ index }) => this._active.has(index)));
        SysRef.pet.strengthChanged();
      },
    });
  }

  /** The rows of a bond, by star. */
  getTpl(id: number): readonly PetRelationTpl[] {
    return this._rows.filter((row) => row.id === id);
  }
  isAct(index: number): boolean {
    return this._active.has(index);
  }

  // --- What bonds add to a pet, in ten-thousandths
  rateOf(type: number, sign: number): number {
    return this._of(sign)
      .flatMap(({ rwd }) => rwd)
      .reduce((sum, rate) => sum + (rate.type === type ? rate.value : 0), 0);
  }
  powerOf(sign: number): number {
    return this._of(sign).reduce((sum, { cp }) => sum + cp, 0);
  }

  private get _rows(): readonly PetRelationTpl[] {
    return TplTable.getTbl(PetRelationTpl).getAll();
  }

  private _of(sign: number): PetRelationTpl[] {
    return this._counting.filter((row) => row.sign.includes(sign));
  }
}
