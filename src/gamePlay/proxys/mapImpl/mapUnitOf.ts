import type { Cret } from '../logicImpl/materias/Cret';

/** What the row of a creature that lives on the map may tell beside its fights. */
interface MapUnit {
  /** 4 to 6 are pets, 8 an NPC, 9 something to gather. */
  readonly type?: number;
  readonly specialType?: number;
  readonly modelId?: number | string;
  readonly title?: string;
  /** Where it looks; the second name is that of monsters. */
  readonly dir?: number | string;
  readonly direction?: number;
}

/** The row of a creature, as the map reads it. */
export function mapUnitOf(cret: Cret): MapUnit | null {
  return cret.getTplInfo() as MapUnit | null;
}

mapUnitOf.STUFF = 9;
mapUnitOf.ASIDE = 21;
