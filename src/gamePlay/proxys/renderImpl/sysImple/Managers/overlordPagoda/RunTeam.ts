/*
 * Keeps what one player sends up the tower (heroes, array, relic, chosen skills and preset pages)
 * and turns it into battles. setTeam and setSkills fill the state that refusal checks, and
 * challenge asks refusal before it fights. Won floors go through the run's clear, which moves the
 * floor and pays points and coins, and only then is the client told. Purchases and sales pass
 * through trade, which takes changed heroes from the shop's bag back into the line-up.
 */
import type { Player } from '#sample';
import { activeArraysOf } from '#sample';
import { HERO_COIN, PagodaResult, ShopOper, ShopResult, SLOTS, TEAM } from './pagodaRules';
import type { BagChange } from './RunShop';
import type { RunHero } from './runFighters';
import { canChoose, fighterOf, formOf, skillsOf } from './runFighters';
import type { Floor, TowerRun } from './TowerRun';

/** Preset pages. */
const PAGES = 5;
/** Floors whose guards are so much weaker let the player pass. */
const OVERPOWER = 1.8;
/** Floors that are passed at a time. */
const AT_ONCE = 5;
const LONGEST_NAME = 5;

/** The heroes of the run that a player sends up the tower, and what they cast. */
export class RunTeam {
  private _heroes: RunHero[] = [];
  private _array = 0;
  /**
   * Zero stands for no relic and is turned into undefined before the battle asks for calls.
   */
  private _relic = 0;
  /**
   * Keyed by onlyid and not by place, so a hero who leaves the line-up and returns still has their
   * skills. Only disband empties it.
   */
  private readonly _skills = new Map<number, number[]>();
  private _plans: number[][] = [];
  private _titles: string[] = [];

  constructor(
    private readonly _player: Player,
    private readonly _run: TowerRun,
  ) {}

  get line() {
    return this._heroes.map(({ onlyid }) => ({ onlyid, skills: this._skills.get(onlyid) ?? [] }));
  }

  /** The next floor, and those behind it whose guards are no match. */
  challenge(): number {
    const player = this._player;
    const run = this._run;
    const next = run.floorAt(run.floor + 1);
    if (!next) return PagodaResult.TOP;
    if (run.plays <= 0) return PagodaResult.NO_TRIES;
    const refused = this.refusal;
    if (refused) return refused;
    // The battle comes before the look at weak floors because its record supplies the strength
    // they are measured by.
    const { record, win } = this.fight(next);
    const strength = Number(record.leftfightscore);
    // No more rows than there are plays, since each cleared floor spends one: with 3 plays left, 3
    // rows are looked at and not 5.
    const weak = run.floors.filter((row) => row['层数|d'] > run.floor).slice(0, Math.min(run.plays, AT_ONCE));
    // With a strength of 1000, a floor that recommends 500 is passed (900 is not above 1000) and
    // one that recommends 600 stops the climb (1080 is). If none stops it, the index is -1 and the
    // whole slice is passed.
    const strong = weak.findIndex((row) => row['推荐战力|d'] * OVERPOWER > strength);
    const passed = strong < 0 ? weak : weak.slice(0, strong);
    if (passed.length) {
      for (const row of passed) run.clear(row);
      player.send('31.205', { nNum: passed.length });
      const items = player.gain(passed.map((row) => row['通关奖励|s']).join('|'));
      // Coins of the run lie in no bag.
      const itemcount = passed.reduce((sum, row) => sum + row['通关英雄币|d'], 0);
      // clear has already added these coins to the shop; here they are only shown among the
      // rewards.
      player.send('28.43', { infos: [...items, { itemid: HERO_COIN, itemcount }] });
    } else {
      // A lost battle does not reach clear, so it costs no try and the floor stays. The total sent
      // below is read after clear and includes the points just won.
      if (win) run.clear(next);
      player.send('31.198', {
        result: record,
        items: win ? player.gain(next['通关奖励|s']) : [],
        ...(win && { resVal: next['通关英雄币|d'], playVal: next['排名积分|d'] }),
        totalPlayVal: run.points,
      });
    }
    run.tellInfo();
    run.tellShop();
    return 0;
  }

  /** Why nobody can fight now. */
  get refusal(): number {
    if (!this._run.now.isOpen) return PagodaResult.CLOSED;
    if (this._heroes.length < TEAM) return PagodaResult.NO_TEAM;
    // Asks whether an entry exists, not whether it holds a skill: a hero saved with an empty
    // choice is ready too.
    return this._heroes.every(({ onlyid }) => this._skills.has(onlyid)) ? 0 : PagodaResult.NO_SKILLS;
  }

  fight(row: Floor) {
    const player = this._player;
    const fighters = this._heroes.flatMap((hero, i) => fighterOf(player, hero, i, this._skills.get(hero.onlyid) ?? []));
    const by = {
      id: player.id,
      name: player.name,
      level: player.level,
      look: player.look,
      power: 0,
      fighters,
      array: { type: this._array, level: player.arrayLevel },
      calls: player.callsOf(this._relic || undefined),
    };
    return player.battle({ insid: row['副本编号|d'], by });
  }

  setTeam(ids: readonly number[], type: number, godweapon: number): number {
    // An id that the bag lacks drops out here, and the count below then refuses the team. An id
    // sent twice fails as well, because both copies share one sign.
    const heroes = ids.flatMap((id) => this._run.shop.bag.get(id) ?? []);
    const signs = new Set(heroes.map((hero) => formOf(this._player, hero)?.['英雄标识|d']));
    if (heroes.length !== TEAM || signs.size !== TEAM) return PagodaResult.BAD_TEAM;
    this._heroes = heroes;
    // An array that is not active for this player becomes 0 without refusing the team.
    this._array = activeArraysOf(this._player).has(type) ? type : 0;
    this._relic = godweapon;
    this.tellTeam();
    this.tellSkills();
    return PagodaResult.TEAM_SAVED;
  }

  /** What each hero of the team casts, in their order. */
  setSkills(chosen: readonly (readonly number[])[]): number {
    if (this._heroes.length < TEAM) return PagodaResult.NO_TEAM;
    // Choices belong to heroes by place in the line-up; a hero for whom no list came is handed an
    // empty one.
    for (const [i, hero] of this._heroes.entries())
      this._skills.set(hero.onlyid, skillsOf(this._player, hero, this.known(chosen[i] ?? [])));
    this.tellSkills();
    return PagodaResult.SKILLS_SAVED;
  }

  keepPlans(pages: readonly (readonly number[])[], names: readonly string[]): void {
    this._plans = pages.slice(0, PAGES).map((ids) => this.known(ids));
    this._titles = names.slice(0, PAGES).map((name) => name.slice(0, LONGEST_NAME));
    this.tellPlans();
  }

  trade(oper: number, parms: readonly number[]): number {
    const run = this._run;
    if (oper === ShopOper.SET_WISH) run.shop.wish(parms);
    else if (oper === ShopOper.SET_REFRESH) run.shop.draw(parms);
    else if (oper === ShopOper.REFRESH) {
      const code = run.shop.refresh();
      run.tellShop();
      return code;
    } else if (oper === ShopOper.BUY) {
      // A number is the reason for a refusal; otherwise the change says which heroes came and
      // went.
      const change = run.shop.buy(parms[0], parms[1], (onlyid) => this._stands(onlyid));
      if (typeof change === 'number') return change;
      this._changed(change);
    } else if (oper === ShopOper.SELL) {
      // One hero of the line-up among the ids stops the whole sale before anything is sold.
      if (parms.some((onlyid) => this._stands(onlyid))) return ShopResult.IN_TEAM;
      this._changed(run.shop.sell(parms));
    }
    return ShopResult.DONE;
  }

  disband(): void {
    // The preset pages are left alone, so they outlast the season.
    this._array = this._relic = 0;
    this._heroes = [];
    this._skills.clear();
  }

  tellTeam(): void {
    this._player.send('31.178', {
      infos: this._heroes.map((card) => ({ card: { ...card } })),
      zhenfatype: this._array,
      godweapon: this._relic,
    });
  }

  tellSkills(): void {
    this._player.send('31.182', {
      skills: this._heroes.map(({ onlyid }) => ({ skillid: this._skills.get(onlyid) ?? [] })),
    });
  }

  tellPlans(): void {
    this._player.send('31.179', { skills: this._plans.map((skillid) => ({ skillid })), names: this._titles });
  }

  known(ids: readonly number[]): number[] {
    // A skill that may not be chosen turns into 0 instead of dropping out, so the others keep
    // their slots: of three ids with the second barred, the result is first, 0, third.
    return ids.slice(0, SLOTS).map((id) => (canChoose(this._player, id) ? id : 0));
  }

  private _changed(change: BagChange): void {
    this._player.send('31.183', { heros: [...change.heros], del: [...change.del] });
    // Looks each hero up again by onlyid, so that a changed entry of the bag also reaches the
    // line-up.
    this._heroes = this._heroes.map((hero) => this._run.shop.bag.get(hero.onlyid) ?? hero);
    this._run.tellShop();
  }

  private _stands(onlyid: number): boolean {
    return this._heroes.some((hero) => hero.onlyid === onlyid);
  }
}
