import type { AttrEntry, AttrPair, Card, ItemRecord, SkillEntry } from '#game';
import { AttrType, MyLogicData, SkillTpl } from '#game';
import { SZIntenAttrBaseTpl } from './SZIntenAttrBaseTpl';
import { SZIntenTpl } from './SZIntenTpl';
import { SZMasterTpl } from './SZMasterTpl';

/** The first of the four places for divine gear. */
export const FIRST = 6;
export const PLACES = [0, 1, 2, 3] as const;
const SKILL_PARTS = 100;
/** Each unit is a point of combat power. */
const POWER = 999;

/** The skill that a number of the server stands for. */
const skillIn = (info = 0): SkillEntry | null =>
  info ? { dwBaseId: Math.floor(info / SKILL_PARTS), dwLevel: info % SKILL_PARTS } : null;

export const skillRow = (info = 0): SkillTpl | null => {
  const skill = skillIn(info);
  return skill && SkillTpl.queryByIDNLevel(skill.dwBaseId, skill.dwLevel);
};

/** What a piece gives by itself. */
export function attrsOf(piece: ItemRecord): AttrPair[] {
  const row = SZIntenTpl.of(piece.dwBaseId, piece.swhislev ?? 0);
  const bonus = skillRow(piece.swskillinfo)?.bonusCP ?? 0;
  return [
    ...(row?.attr ?? []),
    ...(row?.advanceAttr ?? []),
    ...SZIntenAttrBaseTpl.getAttrArrByInfo(piece),
    ...(bonus ? [{ type: POWER, value: bonus }] : []),
  ];
}

/** What pieces give a hero of a camp; four of them count as a master's. */
export function attrsTogether(pieces: readonly ItemRecord[], camp: number): AttrEntry[] {
  const own = AttrType.filterAttr(AttrType.combineAttrs([], pieces.flatMap(attrsOf)), { Camp: camp });
  if (pieces.length < PLACES.length) return [...own].map(({ type, value }) => ({ type, value }));
  const lowest = Math.min(...pieces.map(({ swhislev = 0 }) => swhislev));
  return AttrType.combineAttrs(own, SZMasterTpl.reachedBy(lowest).now?.attr ?? []);
}

export const powerOf = (piece: ItemRecord, { Camp }: Pick<Card, 'Camp'>): number =>
  AttrType.getCPByAttrs(AttrType.filterAttr(AttrType.combineAttrs([], attrsOf(piece)), { Camp }));

/** Those in the bag for a place. */
export const inBag = (place: number): ItemRecord[] => [...MyLogicData.data.bag.getEquipsByPos(FIRST + place)];

/** What a breakthrough of a piece can use up. */
export const alike = (piece: ItemRecord): ItemRecord[] =>
  inBag((piece.equipInfo?.index ?? FIRST) - FIRST).filter(
    ({ baseInfo, equipInfo, i64Id }) =>
      `${i64Id}` !== `${piece.i64Id}` &&
      equipInfo?.star === piece.equipInfo?.star &&
      baseInfo.quality === piece.baseInfo.quality,
  );

/** What pieces give back when they are taken apart; `invested` leaves out what they are worth without their levels. */
export function meltOf(pieces: readonly ItemRecord[], invested = false): { dwBaseId: number; dwCount: number }[] {
  const counts = new Map<number, number>();
  const add = (row: SZIntenTpl | null, times: number): void => {
    for (const text of [row?.meltItem, row?.meltCoin])
      for (const entry of (text ?? '').split('|').filter(Boolean)) {
        const [id, count] = entry.split('_').map(Number);
        counts.set(id, (counts.get(id) ?? 0) + count * times);
      }
  };
  for (const { dwBaseId, swhislev = 0 } of pieces) {
    add(SZIntenTpl.of(dwBaseId, swhislev), 1);
    if (invested) add(SZIntenTpl.of(dwBaseId, 0), -1);
  }
  return Array.from(counts, ([dwBaseId, dwCount]) => ({ dwBaseId, dwCount })).filter(({ dwCount }) => dwCount > 0);
}
