import type { pbjingjie_camp, pbjingjie_old } from '#netData';
import { JADE, sample } from '#sample';
import { RealmAsk } from './RealmAsk';

const LOWEST_STAR = 901; // 共鸣水晶供奉英雄的最低星级
const COOLING = 902; // 共鸣水晶取下英雄后，格子冷却的秒数
const PRICE = 904; // 共鸣水晶立即结束冷却的鸣玉
const PLACES = 857; // 共鸣水晶每个阵营的格数
const CAMPS = [0, 1, 2, 3, 4, 5, 6];
const Refusal = { CLOSED: 1, NO_HERO: 2, TOO_FEW: 3, HIGHEST: 4, NOT_CONSECRATED: 5, TAKEN: 6 } as const;

/** The realm resonance: each camp's consecrated hero lends its level and its star to others. */
export default sample((player) => {
  const camps: pbjingjie_camp[] = CAMPS.map((camp) => ({
    camp,
    used_card_id: 0,
    shared_cards_site: 1,
    shared_cards_onlyid: Array.from({ length: player.setting(PLACES) }, () => 0),
    shared_cd: Array.from({ length: player.setting(PLACES) }, () => 0),
  }));
  let old: pbjingjie_old[] = [];

  const formOf = (id: number) => player.row('mydb_cardobj_tbl', player.heroes.get(id)?.cardid ?? 0);
  const tell = (): void => player.send('28.186', { info: camps, old });
  const refresh = (id: number): void => {
    if (!player.heroes.has(id)) return;
    player.updateHero({ cardonlyid: id });
    player.strengthChanged(id);
  };
  const refreshCamp = ({ shared_cards_onlyid }: pbjingjie_camp): void =>
    shared_cards_onlyid.filter(Boolean).forEach(refresh);
  const placeOf = (id: number): readonly [pbjingjie_camp, number] | undefined => {
    const camp = camps.find(({ shared_cards_onlyid }) => id && shared_cards_onlyid.includes(id));
    return camp && [camp, camp.shared_cards_onlyid.indexOf(id)];
  };

  const nextRowOf = ({ camp, shared_cards_site }: pbjingjie_camp) =>
    player.row('mydb_jingjiegongming_tbl', Number(`1${camp}${`${shared_cards_site + 1}`.padStart(2, '0')}`));

  const answers: Record<number, (first: number, second: number) => number> = {
    [RealmAsk.CONSECRATE]: (id) => {
      const form = formOf(id);
      if (!form || player.isLifted(id) || form['星级|d'] < player.setting(LOWEST_STAR)) return Refusal.NO_HERO;
      const camp = camps[form['阵营|d']];
      camp.used_card_id = id;
      refreshCamp(camp);
      return 0;
    },
    [RealmAsk.CLEAR]: (tab) => {
      const camp = camps[tab];
      if (!camp) return Refusal.CLOSED;
      // Those who stand by it go as well.
      for (const id of camp.shared_cards_onlyid.filter(Boolean)) answers[RealmAsk.TAKE](id, 0);
      camp.used_card_id = 0;
      return 0;
    },
    [RealmAsk.UNLOCK]: (tab) => {
      const camp = camps[tab];
      const row = camp && nextRowOf(camp);
      if (!camp || !row) return Refusal.HIGHEST;
      if (!player.pay(row['消耗|s'])) return Refusal.TOO_FEW;
      camp.shared_cards_site++;
      return 0;
    },
    [RealmAsk.PUT]: (id, place) => {
      const form = formOf(id);
      const camp = form && camps[form['阵营|d']];
      const hero = player.heroes.get(id);
      if (!hero || !camp) return Refusal.NO_HERO;
      if (form['星级|d'] < (nextRowOf(camp)?.['放入英最低星级|d'] ?? player.setting(LOWEST_STAR)))
        return Refusal.NO_HERO;
      if (!player.heroes.has(camp.used_card_id)) return Refusal.NOT_CONSECRATED;
      if (player.isLifted(id) || camp.used_card_id === id) return Refusal.TAKEN;
      const isFree = camp.shared_cards_onlyid[place] === 0 && camp.shared_cd[place] <= player.now;
      if (place >= camp.shared_cards_site || !isFree) return Refusal.CLOSED;
      old.push({ card_only_id: id, level: hero.lev, cardid: hero.cardid });
      camp.shared_cards_onlyid[place] = id;
      refresh(id);
      return 0;
    },
    [RealmAsk.TAKE]: (id) => {
      const [camp, place] = placeOf(id) ?? [];
      if (!camp || place === undefined) return Refusal.NO_HERO;
      camp.shared_cards_onlyid[place] = 0;
      camp.shared_cd[place] = player.now + player.setting(COOLING);
      old = old.filter(({ card_only_id }) => card_only_id !== id);
      refresh(id);
      return 0;
    },
    [RealmAsk.COOL]: (tab, place) => {
      const camp = camps[tab];
      if (!camp || (camp.shared_cd[place] ?? 0) <= player.now) return Refusal.CLOSED;
      if (!player.pay(`${JADE}_${player.setting(PRICE)}`)) return Refusal.TOO_FEW;
      camp.shared_cd[place] = 0;
      return 0;
    },
  };

  return {
    opensWith: 141, // 功法共鸣
    login: tell,
    heroChanged: ({ cardid, cardonlyid: id, lev: level }) => {
      const now = formOf(id)?.['阵营|d'];
      const model = camps.find(({ used_card_id }) => used_card_id === id);
      const [home] = placeOf(id) ?? [];
      const before = old.find(({ card_only_id }) => card_only_id === id);
      // Who has become a hero of another camp leaves its own.
      if (model && model.camp !== now) answers[RealmAsk.CLEAR](model.camp, 0);
      else if (home && home.camp !== now) answers[RealmAsk.TAKE](id, 0);
      else if (before && (before.cardid !== cardid || before.level !== level)) Object.assign(before, { cardid, level });
      else {
        if (model) refreshCamp(model);
        return;
      }
      tell();
    },
    heroGone: ({ cardonlyid: id }) => {
      const model = camps.find(({ used_card_id }) => used_card_id === id);
      const [camp, place] = placeOf(id) ?? [];
      if (model) answers[RealmAsk.CLEAR](model.camp, 0);
      if (camp && place !== undefined) {
        camp.shared_cards_onlyid[place] = 0;
        old = old.filter(({ card_only_id }) => card_only_id !== id);
      }
      if (model || camp) tell();
    },
    lifts: ({ cardid, cardonlyid, insqua, lev }) => {
      const [camp] = placeOf(cardonlyid) ?? [];
      const model = player.heroes.get(camp?.used_card_id ?? 0);
      const own = player.row('mydb_cardobj_tbl', cardid);
      if (!model || !own) return;
      const star = player.row('mydb_cardobj_tbl', model.cardid)?.['星级|d'] ?? 0;
      const forms = player.table('mydb_cardobj_tbl').filter((row) => row['英雄标识|d'] === own['英雄标识|d']);
      const best = forms.findLast((row) => row['星级|d'] <= star);
      return {
        // Its own star tasks aren't those of the lent star.
        ...(best && best['星级|d'] > own['星级|d'] && { cardid: best['英雄ID|d'], task: 0 }),
        lev: Math.max(lev, model.lev),
        insqua: Math.max(insqua, model.insqua),
      };
    },
    '28.185': ({ params, type }) => {
      const [first = -1, second = 0] = params;
      const result = answers[type]?.(first, second) ?? Refusal.CLOSED;
      tell();
      player.send('28.185', { type, params, result });
    },
  };
});
