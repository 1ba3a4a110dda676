import type { AttrEntry, GridItem, ItemEntry } from '#game';
import { AttrType, FairyIntenTpl, MyLogicData, pileUp, SysRef } from '#game';
import { FairyTpl } from './FairyTpl';
import { FairyUpTpl } from './FairyUpTpl';

export const SLOT = 5;

/** A fairy artifact: in the bag, on a hero, or on somebody else's. */
export type Artifact = Pick<GridItem, 'dwBaseId' | 'param1' | 'param2' | 'gemstoneID' | 'i64Id' | 'i64ItemID'> & {
  readonly nGrade?: number;
};

export const levelOf = ({ gemstoneID, param1 }: Artifact): number => gemstoneID || param1 || 0;
export const gradeOf = ({ nGrade, param2 }: Artifact): number => nGrade || param2 || 0;
export const idOf = ({ i64Id, i64ItemID }: Artifact) => i64ItemID || i64Id || 0;

export const levelRow = (artifact: Artifact): FairyIntenTpl | null =>
  FairyIntenTpl.of(artifact.dwBaseId, levelOf(artifact));
const gradeRow = (artifact: Artifact): FairyUpTpl | null => FairyUpTpl.of(artifact.dwBaseId, gradeOf(artifact));

/** What it gives a hero with this art of its immortal self. */
export function attrsOf(artifact: Artifact, art = 0): AttrEntry[] {
  const row = levelRow(artifact);
  const effect = row && art === row.con ? row.intenResult : [];
  return AttrType.combineAttrs([], [...(row?.attr ?? []), ...(gradeRow(artifact)?.attr ?? []), ...effect]);
}
export const powerOf = (artifact: Artifact, art = 0): number => AttrType.getCPByAttrs(attrsOf(artifact, art));

export const worn = (onlyId: number) => SysRef.cardEquipManager.getEquip(onlyId, SLOT);
export const inBag = () => [...MyLogicData.data.bag.getEquipsByPos(SLOT)];

/** As it is now, wherever it is; null when it is gone. */
export const renewed = (artifact: Artifact) =>
  SysRef.cardEquipManager.getEquip2(idOf(artifact)) ??
  inBag().find((each) => `${idOf(each)}` === `${idOf(artifact)}`) ??
  null;

/** All that taking them apart brings. */
export const meltOf = (artifacts: readonly Artifact[]): readonly ItemEntry[] =>
  pileUp(
    artifacts.flatMap((artifact) => [
      ...(levelRow(artifact)?.recastItems ?? []),
      ...(FairyTpl.of(artifact.dwBaseId)?.meltItems ?? []),
      ...(gradeRow(artifact)?.recastItems ?? []),
    ]),
    ({ dwBaseId }) => `${dwBaseId}`,
  );
