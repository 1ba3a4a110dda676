/*
 * Compares a constellation's present star with the next one and asks the server to raise it. The
 * getter turns the two table rows into the data the raise panel works with, and petRefresh brings
 * a new drawing. The glow is started from outside, once the server has answered.
 */
import type { Raise } from '#game';
import { asThing, RaisePanel, SysRef } from '#game';
import { xingxiu3UI } from '#views';
import { MapOper } from './starMapRules';
import { PetConstellationTpl } from './tpl/PetConstellationTpl';

/** Raises a constellation by a star. */
export class PetConstellationUpStar extends RaisePanel<{ readonly signId: number }, xingxiu3UI> {
  constructor() {
    super(xingxiu3UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ petRefresh: this.refresh });
  }

  /** The server has raised it. */
  playUpStarEff(): void {
    this.shine();
  }

  /**
   * Null when the present level has no row. At the highest star there is no next row, so next,
   * nextLines and costs are left out and the note tells of the present skill.
   */
  protected override get raise(): Raise | null {
    const { signId } = this._info;
    const cons = SysRef.petConstellationManager;
    const row = PetConstellationTpl.getlistByLvSign(cons.getLvById(signId), signId);
    if (!row) return null;
    const next = PetConstellationTpl.getlistByLvSign(row.lv + 1, signId);
    return {
      thing: asThing(row.correlaProp, { name: row.name, icon: row.icon, quality: row.quality }),
      level: `${row.lv}星`,
      ...(next && { next: `${next.lv}星`, nextLines: linesOf(next), costs: next.uplvCost }),
      attrs: [],
      nextAttrs: next ? [] : undefined,
      lines: linesOf(row),
      note: cons.getSkillList((next ?? row).skill, 1).join('{br}'),
    };
  }

  protected override ask(): void {
    this.sendRpcNotice('13.71', { operate: MapOper.RAISE, talentid: this._info.signId });
  }
}

/**
 * Both the present and the next row go through here, so the same line has the same key on either
 * side. addCp counts in ten-thousandths: 250 becomes 2.5%.
 */
const linesOf = ({ addCp, wearMax }: PetConstellationTpl) => [
  { key: -1, name: '可戴的灵宠', value: wearMax, words: `${wearMax}只` },
  { key: -2, name: '战力加成', value: addCp, words: `${addCp / 100}%` },
];
