import type { Bonus, Guest, Settled } from '#sample';
import { activeArraysOf, event, numbers, sample } from '#sample';

const WINDOW = 34;
const TAB = 1;
const Ret = {
  emHerobattleRet_EC_OPEN: 1,
  emHerobattleRet_EC_INDEX: 3,
  emHerobattleRet_FM_ZF: 4,
  emHerobattleRet_FM_POS: 5,
  emHerobattleRet_FM_REPEAT: 6,
  emHerobattleRet_FM_CARD: 9,
  emHerobattleRet_EC_FORMATION: 10,
  emHerobattleRet_EC_ENTER: 11,
} as const;
const FIGHTS = 64920000;
const PLACES = 6;
/** Where an art stands, from -3 on. */
const ARTS = [-3, -2, -1] as const;

interface Placed {
  readonly itemid: number;
  readonly itemcount: number;
}

/** Lends heroes for each stage, and keeps how far the player has come. */
export default sample((player) => {
  const stages = player.table('mydb_shilianfuben_tbl');
  const treasures = player.shared<Record<string, (cardid: number, level: number) => Bonus>>(
    'own treasures',
    () => ({}),
  );
  let reached = 0;
  /** Chapters that are cleared. */
  const chapters = (): number => (stages[reached]?.['章节|d'] ?? (stages.at(-1)?.['章节|d'] ?? 0) + 1) - 1;
  const run = event(player, WINDOW, TAB, {
    count: (item) => (chapters() >= item['子条目|d'] ? 1 : 0),
    need: () => 1,
    over: () => {
      reached = 0;
    },
  });
  const tell = (): void => {
    if (run.id) player.send('28.107', { nIndex: reached, nVer: run.id });
  };

  const refusalOf = (index: number, heroes: readonly Placed[]): number => {
    const stage = player.row('mydb_shilianfuben_tbl', index);
    if (!run.id) return Ret.emHerobattleRet_EC_OPEN;
    if (!stage || index > reached + 1) return Ret.emHerobattleRet_EC_INDEX;
    // The first day of an event is 1 here.
    if (run.day - 1 < stage['章节开启时间|d']) return Ret.emHerobattleRet_EC_ENTER;
    if (!heroes.length) return Ret.emHerobattleRet_EC_FORMATION;
    const [preset, pool] = [stage['预设上阵英雄|s'], stage['预设英雄池|s']].map(numbers);
    const lent = new Set([...preset, ...pool].map(([form]) => form));
    const forms = heroes.map(({ itemid }) => itemid);
    const places = heroes.map(({ itemcount }) => itemcount);
    if (!forms.every((form) => lent.has(form))) return Ret.emHerobattleRet_FM_CARD;
    if (new Set(forms).size < forms.length) return Ret.emHerobattleRet_FM_REPEAT;
    const stays = preset.filter(([form]) => forms.includes(form)).length;
    const isPlaced = places.every((place) => Number.isInteger(place) && place < PLACES);
    const bound = stage['预设上阵英雄人数|d'] || 1;
    return isPlaced && new Set(places).size === places.length && stays >= bound ? 0 : Ret.emHerobattleRet_FM_POS;
  };

  const settle = (index: number) => {
    const isNew = index > reached;
    const isCounted = run.watch();
    return (win: boolean): Settled => {
      // Asked for twice, it is won once.
      if (!win || !isNew || index <= reached) return {};
      if (isCounted()) reached = index;
      return { items: player.row('mydb_shilianfuben_tbl', index)?.['首通奖励|s'], tell };
    };
  };

  return {
    opensWith: run,
    login: tell,
    newDay: tell,
    '28.108': ({ nIndex, setinfos, zhenfatype: type }) => {
      const units = setinfos.map(({ itemcount, itemid }) => ({ itemid, itemcount: Number(itemcount) }));
      // The arts of the player's double stand below.
      const heroes = units.filter(({ itemcount }) => itemcount >= 0);
      const code = refusalOf(nIndex, heroes) || (activeArraysOf(player).has(type) ? 0 : Ret.emHerobattleRet_FM_ZF);
      if (code) {
        player.result('28.108', code);
        return;
      }
      const pool = numbers(player.row('mydb_shilianfuben_tbl', nIndex)!['预设英雄池|s']);
      const guests = heroes.map(({ itemid: cardid }, i): Guest => {
        const [, insqua = 0, lev = 1, , , treasure = 0] = pool.find(([form]) => form === cardid) ?? [];
        const bonus = treasure ? treasures.bonusOf?.(cardid, treasure) : undefined;
        return { cardid, cardonlyid: -1 - i, insqua, lev, bonus, owner: player.id };
      });
      const [pos1, pos2, pos3] = ARTS.map((place) => units.find(({ itemcount }) => itemcount === place)?.itemid ?? 0);
      const line = {
        infos: heroes.map(({ itemcount: postype }, i) => ({ cardonlyid: -1 - i, postype })),
        guests: new Map(guests.map((guest) => [guest.cardonlyid, guest])),
        zhenfatype: type,
        godweapons: { pos1, pos2, pos3 },
      };
      player.play(player.battle({ insid: FIGHTS + nIndex, line }).record, settle(nIndex));
    },
  };
});
