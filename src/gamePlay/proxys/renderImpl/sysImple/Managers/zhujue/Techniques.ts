import type { AttrEntry, ItemEntry, TierEntry } from '#game';
import { AttrType, MyLogicData, StrTools } from '#game';
import type { pbZhuJueGongFaSync } from '#netData';
import { GongFaTpl } from './GongFaTpl';

const OPENS = 2476; // 投入&0&点功法点后解锁
const NOBODY = '-1';
const JOBS = [0, 1, 2, 3];

/** A technique as the tree shows it. */
export interface GongFaEntry {
  readonly tpl: GongFaTpl;
  readonly maxLev: number;
  /** Its tier is. */
  readonly isOpen: boolean;
  /** Its next step can be taken now. */
  readonly red: boolean;
}

/** What techniques do outside battles. */
interface SpecialEffect {
  readonly type: number;
  readonly value: number;
  readonly name: string;
}

export interface TechniqueAttrs {
  /** By job. */
  readonly battle: readonly (readonly AttrEntry[])[];
  readonly spAttr: readonly SpecialEffect[];
}

/** The main character's techniques, as the server last told them. */
export class Techniques {
  private _data: pbZhuJueGongFaSync | null = null;

  update(data: pbZhuJueGongFaSync): void {
    this._data = data;
  }

  /** Points invested so far. */
  get Costpoint(): number {
    return this._data?.lvupcostpoint ?? 0;
  }
  /** The row of the level that the player has reached. */
  getGongFaTpl(id: number): GongFaTpl {
    const level = this._data?.gongfa.find(({ itemid }) => itemid === id)?.itemcount ?? 0;
    return GongFaTpl.queryByIDNLevel(id, Number(level)) ?? GongFaTpl.queryByIDNLevel(id, 0)!;
  }
  get current(): GongFaTpl[] {
    return this._data ? GongFaTpl.all().map(([{ id }]) => this.getGongFaTpl(id)) : [];
  }

  canRaise(tpl: GongFaTpl): boolean {
    return (
      !!this._data &&
      tpl.nextlv > 0 &&
      this.Costpoint >= tpl.condition &&
      !MyLogicData.isNotEnough([...tpl.cost, ...tpl.itemcost])
    );
  }
  get canRaiseAny(): boolean {
    return this.current.some((tpl) => this.canRaise(tpl));
  }

  get tiers(): TierEntry<GongFaEntry>[] {
    const tiers = new Map<number, GongFaTpl[][]>();
    for (const rows of GongFaTpl.all()) tiers.set(rows[0].type, [...(tiers.get(rows[0].type) ?? []), [...rows]]);
    const neededFor = (tier: number): number => tiers.get(tier)?.at(-1)?.[0].condition ?? -1;
    return [...tiers].map(([tier, all]) => {
      const needed = neededFor(tier);
      return {
        tier,
        needed,
        above: neededFor(tier - 1),
        below: neededFor(tier + 1),
        now: this.Costpoint,
        closed: StrTools.getLocalText(OPENS, [needed]),
        cells: all.map((rows) => {
          const tpl = this.getGongFaTpl(rows[0].id);
          return { tpl, maxLev: rows.at(-1)!.lev, isOpen: this.Costpoint >= needed, red: this.canRaise(tpl) };
        }),
      };
    });
  }

  /** What a hero of that job has of them. */
  getAttrsByJob(job: number): AttrEntry[] {
    const given = this.current.flatMap(({ attr, jobs }) => (jobs !== NOBODY && jobs.includes(`${job}`) ? attr : []));
    return AttrType.combineAttrs([], given);
  }

  getAttrsData(): TechniqueAttrs {
    const effects = new Map<number, SpecialEffect>();
    for (const { desc, sattr } of this.current) {
      const [first] = sattr;
      if (!first || !desc) continue;
      const { name = desc, value = 0 } = effects.get(first.type) ?? {};
      effects.set(first.type, { type: first.type, value: value + first.value, name });
    }
    return { battle: JOBS.map((job) => this.getAttrsByJob(job)), spAttr: [...effects.values()] };
  }

  /** The sum of an effect outside battles. */
  effectOf(kind: number): number {
    return this.getAttrsData().spAttr.find(({ type }) => type === kind)?.value ?? 0;
  }

  /** What comes back when all of them are forgotten. */
  getResetRwds(): ItemEntry[] {
    const items = new Map<number, number>();
    for (const { dwBaseId, dwCount } of this.current.flatMap(({ resetRwds }) => resetRwds))
      items.set(dwBaseId, (items.get(dwBaseId) ?? 0) + dwCount);
    return Array.from(items, ([dwBaseId, dwCount]) => ({ dwBaseId, dwCount }));
  }
}
