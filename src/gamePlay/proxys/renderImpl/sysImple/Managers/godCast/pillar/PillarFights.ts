/*
 * Decides whether a player may fight, sweep, reset or choose a buff on the current floor, and
 * carries it out. PillarFloors holds what is won and used there; this class adds the line-up, the
 * challenges left and the running battle. A fight passes the checks of _fight, is played, and on a
 * win _won records everyone who took part before the floor goes on. Each tell sends the whole
 * state and notes the privileges, so that follow can see when they change.
 */
import type { Player } from '#sample';
import { FullLine, LoanMode, Loans, Tries } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { BuffSide, FREE_CHALLENGES, PillarCode, PillarOpt } from '../pillarRules';
import type { PillarFloors } from './PillarFloors';

/** How `FullLine` numbers the pillar. */
const LINE = 6;
const ATTACK_RATE = 4;
/**
 * "1103_1_0_20" gives "0", the own side. A buff without a third part gives an empty string and so
 * matches neither side.
 */
const sideOf = (buff: string): string => buff.split('_')[2] ?? '';

/**
 * "1103_1_0_20" becomes [1103, 1]: side and weight are dropped. A missing level counts as 1.
 */
const statusOf = (buff: string): readonly [number, number] => {
  const [id = 0, level = 1] = buff.split('_').map(Number);
  return [id, level];
};

/** Battles on the floors, with heroes who are there once each. */
export class PillarFights {
  private readonly _loans = Loans.of(this._player, LoanMode.PILLAR);
  private readonly _line = new FullLine(this._player, LINE, { guests: () => this._loans.guests });
  private readonly _tries = new Tries(this._player, { free: FREE_CHALLENGES }, () => ({
    free: this._player.privilege(eTeQuanType.XIANTU_FIGHTNUM),
  }));
  /**
   * True from the start of a battle until its callback. It bars a second fight, and a reset that
   * would replace the state under the running one.
   */
  private _isFighting = false;
  private _told = '';

  constructor(
    private readonly _player: Player,
    private readonly _floors: PillarFloors,
  ) {}

  tell(): void {
    const floors = this._floors;
    this._told = this._privileges();
    this._player.send('30.16', {
      floor: floors.floor,
      ins: [...floors.state.cleared],
      challenge: this._tries.left,
      swept: floors.sweepsLeft(),
      cards: [...floors.state.heroes],
      godweapon: [...floors.state.arts],
      guardianIds: [...floors.state.guardians],
      buff: floors.state.offered,
      buffed: floors.state.chosen,
      hired: floors.state.guests,
    });
  }

  /**
   * A result of 0 or undefined means that there is no code to send at once; an unknown opt gives
   * undefined.
   */
  ask(opt: number, insid: number, buffindex: number): number | undefined {
    if (opt === PillarOpt.FIGHT) return this._fight(insid);
    if (opt === PillarOpt.SWEEP) return this._floors.sweep(insid);
    if (opt === PillarOpt.RESET) return this._reset();
    return opt === PillarOpt.BUFF ? this._floors.choose(buffindex) : undefined;
  }

  enter(): void {
    // Draws only when nothing is offered or chosen, so that entering again can't be used to get
    // other buffs.
    if (!this._floors.state.offered.length && !this._floors.state.chosen.length) this._floors.offer();
    this._line.tell();
  }

  /** Privileges come and go. */
  follow(): void {
    if (this._told !== this._privileges()) this.tell();
  }

  private _privileges(): string {
    // The space keeps the pairs apart: 1 and 12 would otherwise look like 11 and 2.
    return `${this._player.privilege(eTeQuanType.XIANTU_SWEPT)} ${this._player.privilege(eTeQuanType.XIANTU_FIGHTNUM)}`;
  }

  /** Whom and what a line-up brings along. */
  private _broughtBy() {
    const { godweapons, guardianspiritid = 0 } = this._line.terms.line!;
    // Missing places count as 0 and are filtered out, so places 7, 0 and 3 give the arts [7, 3].
    const { pos1 = 0, pos2 = 0, pos3 = 0 } = godweapons ?? {};
    return { arts: [pos1, pos2, pos3].filter((art) => art > 0), guardian: guardianspiritid };
  }

  /**
   * Returns the first fault found, or 0: an incomplete line-up, then used heroes, arts and
   * guardian. A line-up without a guardian passes, because _won doesn't record 0.
   */
  private _faultOfLine(): number {
    const floors = this._floors;
    const { arts, guardian } = this._broughtBy();
    if (!this._line.canFight || !this._line.isWhole) return PillarCode.EC_FORMATION;
    // Own heroes and guests are remembered in separate places, so an id is looked up among the
    // used guests only if it is a guest in this line-up.
    const isUsed = (id: number): boolean =>
      floors.state.heroes.has(id) ||
      (this._line.guests.has(id) && floors.state.guests.some(({ cardonlyid }) => cardonlyid === id));
    if (this._line.heroes.some(isUsed)) return PillarCode.EC_USED;
    if (arts.some((art) => floors.state.arts.has(art))) return PillarCode.EC_USED_GODWEAPON;
    return floors.state.guardians.has(guardian) ? PillarCode.EC_USED_GUARDIANSPIRIT : 0;
  }

  private _won(insid: number): string {
    const floors = this._floors;
    // Read while the line-up still stands, before it is cleared below.
    const { arts, guardian } = this._broughtBy();
    floors.state.cleared.add(insid);
    for (const id of this._line.heroes) {
      const guest = this._line.guests.get(id);
      if (guest) floors.state.guests.push({ playerid: `${guest.owner}`, cardonlyid: id });
      else floors.state.heroes.add(id);
    }
    for (const art of arts) floors.state.arts.add(art);
    // 0 stands for no guardian. Recording it would bar each later line-up that brings none.
    if (guardian > 0) floors.state.guardians.add(guardian);
    this._line.clear();
    this._line.tell();
    // While battles remain, new buffs are offered and there is no reward. The last win returns the
    // reward of the floor from climb, which may already have replaced the state.
    if (!floors.isAllCleared()) {
      floors.offer();
      return '';
    }
    return floors.climb();
  }

  /**
   * Returns 0 once the battle is under way; its outcome comes later, through the callback of play.
   * Until then the checks change nothing, so a refused fight costs neither a challenge nor a hero.
   */
  private _fight(insid: number): number {
    const player = this._player;
    const floors = this._floors;
    const row = floors.floorRows().find((each) => each['副本id|d'] === insid);
    if (!row) return PillarCode.EC_NO_INS;
    if (this._isFighting) return PillarCode.EC_FIGHTING;
    if (floors.state.cleared.has(insid)) return PillarCode.EC_PASS;
    if (!this._tries.left) return PillarCode.EC_COUNT;
    // Buffs still on offer mean that none has been chosen for this battle yet.
    if (floors.state.offered.length) return PillarCode.EC_BUFF_NULL;
    const fault = this._faultOfLine();
    if (fault) return fault;
    const chosen = (side: string) => floors.state.chosen.filter((buff) => sideOf(buff) === side).map(statusOf);
    // An empty column gives no statuses, because the empty piece that split leaves is filtered
    // out.
    const ofFloor = (buffs: string) => buffs.split('|').filter(Boolean).map(statusOf);
    const { record } = player.battle({
      insid,
      line: this._line.terms.line,
      bonus: { attrs: `${ATTACK_RATE}_${player.privilege(eTeQuanType.XIANTU_BUFF)}` },
      statuses: [...ofFloor(row['我方buff|s']), ...chosen(BuffSide.OWN)],
      foeStatuses: [...ofFloor(row['敌方buff|s']), ...chosen(BuffSide.FOE)],
    });
    // Set before play, so that a callback that runs at once can still clear it.
    this._isFighting = true;
    player.play(record, (win) => {
      this._isFighting = false;
      // Only a win costs a challenge: with 3 left, a defeat leaves 3.
      if (win) this._tries.take();
      const items = win ? this._won(insid) : '';
      const code = win ? PillarCode.EC_SUCC : PillarCode.EC_FAIL;
      // The floor comes from the row found at the start, since _won may have moved the player on:
      // a win that clears floor 1 is still reported for floor 1.
      const told = { opt: PillarOpt.FIGHT, floor: row['层数|d'], insid, code };
      return {
        items,
        // The new state goes out before the result, so whoever handles the result already has the
        // floor, challenges and used heroes up to date.
        tell: () => {
          this.tell();
          player.send('30.17', told);
        },
      };
    });
    return 0;
  }

  private _reset(): number {
    const floors = this._floors;
    if (this._isFighting) return PillarCode.EC_FIGHTING;
    // True only on the last floor, since climb swaps in a new state wherever a next one exists.
    if (floors.isAllCleared()) return PillarCode.EC_ALLPASS;
    // With no battle won there is nothing to undo, and the one reset isn't spent.
    if (!floors.state.cleared.size) return PillarCode.EC_RESET_UNSUCC;
    if (floors.isReset) return PillarCode.EC_RESET_ED;
    floors.beginAnew();
    return PillarCode.EC_RESET_SUCC;
  }
}
