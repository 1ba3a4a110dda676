import type { Asked } from '#game';
import type { Player } from '#sample';
import { areFree } from '#sample';
import type { Line } from './Team';

type Formation = Asked<'5.15'>['formations'][number];
const PLACES = 6;
/** The line-up of the first team. */
const FIRST = 100_001;
/** Places of dao arts. */
const ARTS = [-3, -2, -1] as const;

/** The teams that a player sends, as they will fight; null when one of them can't. */
export function linesOf(player: Player, formations: readonly Formation[], count: number): Line[] | null {
  const lines = formations.map((formation) => lineOf(player, formation));
  const heroes = lines.flatMap((line) => line?.fighters.map(({ cardonlyid }) => cardonlyid) ?? []);
  const isWhole = lines.length === count && lines.every((line) => line?.fighters.length);
  return isWhole && new Set(heroes).size === heroes.length ? (lines as Line[]) : null;
}

/** The next race begins with the teams of this one. */
export function keepLines(player: Player, lines: readonly Line[]): void {
  for (const [i, { own }] of lines.entries()) {
    if (!own) continue;
    const belongtype = FIRST + i;
    const infos = own.infos.map((unit) => ({ ...unit, belongtype, fromonlyid: 0 }));
    player.updateTeam(belongtype, { ...own, infos });
  }
}

function lineOf(player: Player, { beautyplanid, guardianspiritid, setinfos, zhenfatype }: Formation): Line | null {
  const places = setinfos.filter(({ cardpos }) => cardpos >= 0);
  const infos = places.map(({ cardonlyid, cardpos: postype }) => ({ cardonlyid, postype }));
  const isSound = infos.every(({ cardonlyid, postype }) => postype < PLACES && player.heroes.has(cardonlyid));
  const kinds = infos.map(({ cardonlyid }) => Math.floor((player.heroes.get(cardonlyid)?.cardid ?? 0) / 100));
  const isMixed =
    new Set(kinds).size === infos.length && new Set(infos.map(({ postype }) => postype)).size === infos.length;
  const ids = infos.map(({ cardonlyid }) => cardonlyid);
  if (!isSound || !isMixed || !areFree(player, ids)) return null;
  const [pos1, pos2, pos3] = ARTS.map((art) => setinfos.find(({ cardpos }) => cardpos === art)?.cardonlyid ?? 0);
  return {
    power: infos.reduce((sum, { cardonlyid }) => sum + player.powerOf(cardonlyid), 0),
    fighters: infos.map(({ cardonlyid, postype }) => {
      const { cardid, insqua, lev } = player.lifted(player.heroes.get(cardonlyid)!);
      return { cardid, cardonlyid, insqua, lev, postype };
    }),
    own: { infos, zhenfatype, guardianspiritid, beautyplan: beautyplanid, godweapons: { pos1, pos2, pos3 } },
  };
}
