/*
 * Keeps, for one player, which hero leads each camp and which heroes stand in its places, and
 * works out what the latter borrow. Requests change the camp records and return 0 or a refusal
 * code, while the caller sends the state with tell; follow and release react to changed heroes and
 * call tell themselves. What is borrowed isn't stored: lift derives it from the places and the
 * leader's current values. That is why a place is changed first and the hero refreshed after it.
 */
import type { pbjingjie_camp, pbjingjie_old, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { busyCode, JADE } from '#sample';
import { RealmRefusal } from './RealmRefusal';

const LOWEST_STAR = 901; // 共鸣水晶供奉英雄的最低星级
const COOLING = 902; // 共鸣水晶取下英雄后，格子冷却的秒数
const PRICE = 904; // 共鸣水晶立即结束冷却的鸣玉
const PLACES = 857; // 共鸣水晶每个阵营的格数
/**
 * Each number is also its index in _camps, which is looked up by a hero's camp number, so the list
 * must stay gapless and start at 0.
 */
const CAMPS = [0, 1, 2, 3, 4, 5, 6];

/** Each camp's consecrated hero, and those who stand by it and have its level and star. */
export class RealmCamps {
  /**
   * In shared_cards_onlyid 0 means empty, and shared_cd holds the time from which a place can be
   * used again. shared_cards_site counts the open places, so at first only place 0 is open. The
   * initialiser reads _player, which must be set before it runs.
   */
  private readonly _camps: pbjingjie_camp[] = CAMPS.map((camp) => ({
    camp,
    used_card_id: 0,
    shared_cards_site: 1,
    shared_cards_onlyid: Array.from({ length: this._player.setting(PLACES) }, () => 0),
    shared_cd: Array.from({ length: this._player.setting(PLACES) }, () => 0),
  }));
  /** What those who stand by were before. */
  private _old: pbjingjie_old[] = [];

  constructor(private readonly _player: Player) {}

  tell(): void {
    this._player.send('28.186', { info: this._camps, old: this._old });
  }

  consecrate(id: number): number {
    const player = this._player;
    const form = this._formOf(id);
    if (!form || form['星级|d'] < player.setting(LOWEST_STAR)) return RealmRefusal.NO_HERO;
    const busy = busyCode(player, [id], 'resonate');
    if (busy) return busy;
    const camp = this._camps[form['阵营|d']];
    camp.used_card_id = id;
    // Those already in the camp's places stay there and now borrow from the new hero, so each
    // needs a refresh.
    this._refreshCamp(camp);
    return 0;
  }

  /** Those who stand by its hero go as well. */
  clear(index: number): number {
    const camp = this._camps[index];
    if (!camp) return RealmRefusal.CLOSED;
    // filter makes a copy, so take can zero the places while the loop runs. Each place emptied
    // this way starts to cool as well.
    for (const id of camp.shared_cards_onlyid.filter(Boolean)) this.take(id);
    camp.used_card_id = 0;
    return 0;
  }

  unlock(index: number): number {
    const camp = this._camps[index];
    // The row of the next place holds its price; no such row means that all places are open.
    const row = camp && this._rowOf(camp, 1);
    if (!camp || !row) return RealmRefusal.HIGHEST;
    if (!this._player.pay(row['消耗|s'])) return RealmRefusal.TOO_FEW;
    camp.shared_cards_site++;
    return 0;
  }

  put(id: number, place: number): number {
    const player = this._player;
    const form = this._formOf(id);
    const camp = form && this._camps[form['阵营|d']];
    const hero = player.heroes.get(id);
    if (!hero || !camp) return RealmRefusal.NO_HERO;
    // Once all places are open, the last one's row still says who may stand there.
    const limit = this._rowOf(camp, 1) ?? this._rowOf(camp, 0);
    if (form['星级|d'] < (limit?.['放入英最低星级|d'] ?? 0)) return RealmRefusal.NO_HERO;
    if (!player.heroes.has(camp.used_card_id)) return RealmRefusal.NOT_CONSECRATED;
    if (camp.used_card_id === id) return RealmRefusal.TAKEN;
    const busy = busyCode(player, [id], 'resonate');
    if (busy) return busy;
    // A place outside the array reads as undefined, not 0, and so counts as not free.
    const isFree = camp.shared_cards_onlyid[place] === 0 && camp.shared_cd[place] <= player.now;
    if (place >= camp.shared_cards_site || !isFree) return RealmRefusal.CLOSED;
    // Level and card are noted as the hero's own, for tell to send; _free drops the entry when the
    // hero leaves.
    this._old.push({ card_only_id: id, level: hero.lev, cardid: hero.cardid });
    camp.shared_cards_onlyid[place] = id;
    this._refresh(id);
    return 0;
  }

  take(id: number): number {
    const [camp, place] = this._placeOf(id) ?? [];
    if (!camp || place === undefined) return RealmRefusal.NO_HERO;
    // The place is emptied before the refresh below, because lift would otherwise still find the
    // hero in it.
    this._free(camp, place);
    camp.shared_cd[place] = this._player.now + this._player.setting(COOLING);
    this._refresh(id);
    return 0;
  }

  /** The place can be used at once. */
  cool(index: number, place: number): number {
    const camp = this._camps[index];
    if (!camp || (camp.shared_cd[place] ?? 0) <= this._player.now) return RealmRefusal.CLOSED;
    if (!this._player.pay(`${JADE}_${this._player.setting(PRICE)}`)) return RealmRefusal.TOO_FEW;
    camp.shared_cd[place] = 0;
    return 0;
  }

  /** A hero has grown, or has become another. */
  follow({ cardid, cardonlyid: id, lev: level }: stSingleCardInfo): void {
    // The camp is that of the hero's present card, which may differ from the one it had when it
    // was placed. A leader that changed camp clears the whole old camp; a hero in a place just
    // leaves it.
    const now = this._formOf(id)?.['阵营|d'];
    const led = this._ledBy(id);
    const [home] = this._placeOf(id) ?? [];
    const before = this._old.find(({ card_only_id }) => card_only_id === id);
    // Who has become a hero of another camp leaves its own.
    if (led && led.camp !== now) this.clear(led.camp);
    else if (home && home.camp !== now) this.take(id);
    else if (before && (before.cardid !== cardid || before.level !== level)) Object.assign(before, { cardid, level });
    else {
      // A leader that stayed in its camp may have grown, and those beside it borrow its values.
      // The camp records themselves are unchanged, so there is nothing to tell.
      if (led) this._refreshCamp(led);
      return;
    }
    this.tell();
  }

  /** A hero is gone. */
  release(id: number): void {
    const led = this._ledBy(id);
    const [camp, place] = this._placeOf(id) ?? [];
    if (led) this.clear(led.camp);
    // Unlike take, this sets no cooling time: the place of a hero that is gone can be used at
    // once.
    if (camp && place !== undefined) this._free(camp, place);
    if (led || camp) this.tell();
  }

  /** What a hero who stands by another has of it. */
  lift({ cardid, cardonlyid, insqua, lev }: stSingleCardInfo) {
    const player = this._player;
    const [camp] = this._placeOf(cardonlyid) ?? [];
    const model = player.heroes.get(camp?.used_card_id ?? 0);
    const own = player.row('mydb_cardobj_tbl', cardid);
    if (!model || !own) return undefined;
    const star = player.row('mydb_cardobj_tbl', model.cardid)?.['星级|d'] ?? 0;
    const forms = player.table('mydb_cardobj_tbl').filter((row) => row['英雄标识|d'] === own['英雄标识|d']);
    // findLast relies on the rows of one hero being ordered by rising star. With forms of 3, 5 and
    // 8 stars and a leader of 6, a hero of 3 stars gets the form of 5. A form no higher than its
    // own changes nothing, and level and rank are never lowered.
    const best = forms.findLast((row) => row['星级|d'] <= star);
    return {
      // Its own star tasks aren't those of the lent star.
      ...(best && best['星级|d'] > own['星级|d'] && { cardid: best['英雄ID|d'], task: 0 }),
      lev: Math.max(lev, model.lev),
      insqua: Math.max(insqua, model.insqua),
    };
  }

  private _formOf(id: number) {
    return this._player.row('mydb_cardobj_tbl', this._player.heroes.get(id)?.cardid ?? 0);
  }

  private _ledBy(id: number): pbjingjie_camp | undefined {
    return this._camps.find(({ used_card_id }) => used_card_id === id);
  }

  private _placeOf(id: number): readonly [pbjingjie_camp, number] | undefined {
    // The check on id keeps 0 from matching, since empty places hold 0 too.
    const camp = this._camps.find(({ shared_cards_onlyid }) => id && shared_cards_onlyid.includes(id));
    return camp && [camp, camp.shared_cards_onlyid.indexOf(id)];
  }

  /** Of a place so many after the last open one. */
  private _rowOf({ camp, shared_cards_site }: pbjingjie_camp, after: number) {
    // The key is 1, the camp and the place in two digits: camp 3 with one open place and after = 1
    // gives 1302.
    const place = `${shared_cards_site + after}`.padStart(2, '0');
    return this._player.row('mydb_jingjiegongming_tbl', Number(`1${camp}${place}`));
  }

  private _free(camp: pbjingjie_camp, place: number): void {
    // The id is read before the place is zeroed, as the filter below needs it.
    const id = camp.shared_cards_onlyid[place];
    camp.shared_cards_onlyid[place] = 0;
    this._old = this._old.filter(({ card_only_id }) => card_only_id !== id);
  }

  private _refreshCamp({ shared_cards_onlyid }: pbjingjie_camp): void {
    for (const id of shared_cards_onlyid) if (id) this._refresh(id);
  }

  private _refresh(id: number): void {
    // A hero may already be gone when its place is cleared, and then there is nothing to update.
    if (!this._player.heroes.has(id)) return;
    this._player.updateHero({ cardonlyid: id });
    this._player.strengthChanged(id);
  }
}
