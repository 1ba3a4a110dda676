import type { ItemRecord } from '#game';
import { CardTool, ItemTpl, NetUtils, OpenGridTpl, QueryTools, StrTools, TplTable } from '#game';
import type { pbAmuletInfo } from '#netData';
import { MingwenTpl } from './MingwenTpl';
import { neighbours } from './neighbours';
import type { ViewedBadge } from './PartnerbadgeBox';
import type { ViewedHero } from './ViewedHero';

/** A slot of the viewer: a thing, or its place. */
export type Slot = ItemRecord | { readonly isNull: true; readonly index: number };

const TREASURE = 4;
const ARTIFACT = 5;
const GEAR = [0, 1, 2, 3];
const RUNES = [66, 67];
const DIVINE = [6, 7, 8, 9];
const FATES = 4;
const GOOD = 4;
const BADGES = 4;

/** Things of other players have no item ids that tips could act on. */
const read = (dwBaseId: number, more: object = {}): ItemRecord =>
  QueryTools.readItemTemplate({ ...more, i64Id: 0, i64ItemID: 0, dwBaseId, dwCount: 1 });

const placed = (slots: readonly number[], things: ReadonlyMap<number, ItemRecord>): Slot[] =>
  slots.map((index) => things.get(index) ?? { isNull: true, index });

/** What it wears, by slot: the first one counts where two claim a place. */
function wornBy({ display, tpl }: ViewedHero): ReadonlyMap<number, ItemRecord> {
  const worn = new Map<number, ItemRecord>();
  const equips = display?.equips ?? StrTools.splitAsInts(tpl.equip ?? '').map(([dwBaseId]) => ({ dwBaseId }));
  for (const each of equips) {
    const id = 'dwBaseID' in each ? Number(each.dwBaseID) : Number((each as { dwBaseId?: number }).dwBaseId);
    // The server has levels and grades of treasures and artifacts where gear has its gem.
    const grown = 'nGrade' in each ? { param1: each.gemstoneID, param2: each.nGrade } : {};
    const item = id ? read(id, { ...each, ...grown, i64ItemID2: (each as { i64ItemID?: unknown }).i64ItemID }) : null;
    const slot = item?.equipInfo?.index ?? -1;
    if (item && slot >= 0 && !worn.has(slot)) worn.set(slot, item);
  }
  return worn;
}

export const gearOf = (hero: ViewedHero): Slot[] => placed(GEAR, wornBy(hero));
export const divineOf = (hero: ViewedHero): Slot[] => placed(DIVINE, wornBy(hero));

export function runesOf({ display, tpl }: ViewedHero): Slot[] {
  const runes = new Map<number, ItemRecord>();
  const presets = StrTools.splitAsInts(tpl.rune ?? '');
  const amulets: readonly pbAmuletInfo[] =
    display?.amulets ?? presets.map(([baseid, pos]) => ({ baseid, pos, onlyid: 0, exp: 0, lev: 0, dattrs: [] }));
  for (const rune of amulets) {
    const index = rune.pos + RUNES[0];
    // Nobody's number: its tip offers nothing to do.
    const item = !runes.has(index) && neighbours.runeManager?.read({ ...rune, onlyid: 0 });
    if (item) runes.set(index, item);
  }
  return placed(RUNES, runes);
}

/** The treasure, and with `both` the artifact that a later function adds. */
export function treasuresOf(hero: ViewedHero, both: boolean): Slot[] {
  const { display, tpl } = hero;
  const things = new Map<number, ItemRecord>();
  const worn = wornBy(hero).get(TREASURE);
  if (worn) things.set(TREASURE, Object.assign(worn, { jewIntens: worn.param1 }));
  if (display && tpl.equipJewelId && !display.hasNoTreasure) {
    const { yibaolv: param1 = 0, yibaorank: param2 = 0 } = display;
    things.set(TREASURE, Object.assign(read(tpl.equipJewelId, { param1, param2 }), { jewIntens: param1 }));
  }
  const artifact = wornBy(hero).get(ARTIFACT);
  if (artifact) things.set(ARTIFACT, artifact);
  return placed(both ? [TREASURE, ARTIFACT] : [TREASURE], things);
}

/** Charms before empty cells: a real hero's in the order in which its cells open. */
export function fatesOf({ display, tpl }: ViewedHero): Slot[] {
  const order = new Map(OpenGridTpl.queryAllGrid(OpenGridTpl.TYPE.fate).map(({ gid, id }) => [gid, id]));
  const charms = display
    ? (display.fates ?? []).map(({ baseId, cellIndex, level }) => [baseId, level, cellIndex])
    : StrTools.splitAsInts(tpl.fate ?? '');
  const place = (cell: number): number => (display ? (order.get(cell) ?? cell) : cell);
  const worn = charms
    .filter(([id]) => id)
    .sort((a, b) => place(a[2]) - place(b[2]))
    .map(([id, lev]) => read(id, { fateLev: lev }));
  const free = Array.from({ length: Math.max(0, FATES - worn.length) }, (_, i) => ({
    isNull: true as const,
    index: worn.length + i,
  }));
  return [...worn, ...free];
}

/** Antiques of a high quality, by their numbers; all of them count for suits. */
export function chipsOf({ display }: ViewedHero): ItemRecord[] {
  const extra = display?.collections ?? [];
  return extra
    .map(({ baseid, level }) => read(baseid, { chipInfo: { level }, extra }))
    .filter(({ baseInfo }) => (baseInfo?.quality ?? 0) >= GOOD)
    .sort((a, b) => a.dwBaseId - b.dwBaseId);
}

export function badgesOf({ display }: ViewedHero): ViewedBadge[] {
  const badges = (display?.badges ?? []).map((record) => neighbours.badgeManager?.readBadge(record) ?? null);
  const worn = badges.filter((badge) => badge !== null);
  return Array.from({ length: Math.max(BADGES, badges.length) }, (_, i) => ({ badge: badges[i] ?? null, worn }));
}

/** Inscriptions that bring a skill. */
const SKILLED = 4;

export function inscriptionsOf({ display }: ViewedHero): ItemRecord[] {
  const ids = (display?.mingwen ?? (display?.mingwenpage && CardTool.wornPage(display.mingwenpage)))?.baseid ?? [];
  return ids.filter(Boolean).flatMap((gid, i) => {
    const row = TplTable.getTbl(MingwenTpl).getFirstTplInfo({ gid });
    if (!row) NetUtils.submitErrorInfo(`No inscription ${gid} at ${i}`);
    const item = row?.type === SKILLED && TplTable.getTbl(ItemTpl).getFirstTplInfo({ graphID: row.id });
    return item ? [read(item.id)] : [];
  });
}
