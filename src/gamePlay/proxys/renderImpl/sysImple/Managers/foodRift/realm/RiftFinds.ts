import type { Asked } from '#game';
import type { Player, Row } from '#sample';
import { asList, oneOf, Peddler, randomBelow, Sale } from '#sample';
import {
  EXPEL_POTION,
  FRiftEventType,
  FRiftTaskType,
  fingerResult,
  HEAL_POTION,
  HIGHEST,
  KEY,
  MERCHANT,
  PICKED_UP,
} from '../crawlRules';
import type { Find } from '../strewn';
import type { RiftPotions } from './RiftPotions';
import type { RiftRun } from './RiftRun';
import { Ret } from './RiftRun';

const OFFERED = 4;

/** What players come upon in the realm. */
export class RiftFinds {
  readonly peddler = new Peddler(this._player, MERCHANT, (items) => this._potions.give(items));

  constructor(
    private readonly _player: Player,
    private readonly _run: RiftRun,
    private readonly _potions: RiftPotions,
  ) {}

  /** What lies about where a foe has been. */
  look(asked: Asked<'9.31'>) {
    const run = this._run;
    const finds = run.round.foes.find(({ id }) => id === asked.monsterId)?.finds;
    const find = finds?.get(asked.nIndex);
    if (!finds || !find) return run.answer(Ret.NOTHING);
    const code = this._resolve(find, asked);
    if (code) return run.answer(code);
    finds.delete(asked.nIndex);
    run.tell();
  }

  callMerchant() {
    const run = this._run;
    if (!run.round.merchants || !run.round.foes.length) return run.answer(Ret.NOBODY);
    run.round.merchants--;
    this._meetMerchant(2);
    run.tell();
  }

  offer(nStype: number, last?: number): void {
    this._player.send('4.38', { nType: MERCHANT, nStype, goods: this.peddler.list(last) });
  }

  sell(id: number): void {
    const { code, items } = this.peddler.sell(id);
    this._player.result('4.39', code, { items: asList(items) });
    if (code !== Sale.DONE) return;
    this.offer(0);
    this._run.tell();
  }

  private _resolve(find: Find, asked: Asked<'9.31'>): number {
    const { BOX, EXPEL_POT, GAME, HEAL_POT, KEY: KEYS, MYTH_EVENT, PICK, QUESTION, SHOP } = FRiftEventType;
    const found = (item: number): number => {
      this._potions.give(`${item}_${find.count}`);
      const parm1 = item;
      const parm2 = asked.monsterId;
      const parm3 = asked.nIndex;
      this._player.result('9.35', PICKED_UP, { parm1, parm2, parm3 });
      return 0;
    };
    const { type } = find;
    if (type === PICK) return found(find.parm1);
    if (type === HEAL_POT) return found(HEAL_POTION);
    if (type === EXPEL_POT) return found(EXPEL_POTION);
    if (type === KEYS) return found(KEY);
    if (type === SHOP) {
      this._meetMerchant(3);
      return 0;
    }
    if (type === QUESTION || type === MYTH_EVENT) {
      const kind = type === QUESTION ? FRiftTaskType.QUESTION : FRiftTaskType.MYTH_EVENT;
      const option = this._run.optionsOf(kind, find.parm1).find((row) => row['选项|d'] === asked.parm1);
      return option ? this._take(option) : Ret.NOTHING;
    }
    if (type === BOX) {
      const contents = this._run.optionsOf(FRiftTaskType.BOX);
      return this._take(oneOf(contents)) && Ret.NO_KEY;
    }
    return type === GAME ? this._play(asked.parm1, asked.parm2) : Ret.NOTHING;
  }

  /** An option of a question or event: what it costs, gives and leaves on the team. */
  private _take(option: Row<'mydb_shenjiedati_tbl'>): number {
    if (!this._potions.pay(option['选项消耗|s'])) return Ret.TOO_DEAR;
    const items = option['奖励道具|s'];
    if (items) {
      this._potions.give(items);
      this._player.send('28.43', { infos: asList(items) });
    }
    const buff = option['奖励buff|d'];
    if (buff) this._run.round.buffs.set(buff, Math.min(HIGHEST, (this._run.round.buffs.get(buff) ?? 0) + 1));
    return 0;
  }

  private _play(stake: number, finger: number): number {
    const player = this._player;
    const bet = this._run.optionsOf(FRiftTaskType.GAME).find((row) => row['选项|d'] === stake);
    if (!bet || finger < 0 || finger > 2) return Ret.NOTHING;
    if (!player.pay(bet['选项消耗|s'])) return Ret.TOO_DEAR;
    const other = randomBelow(3);
    const result = fingerResult(finger, other);
    if (result === 0) player.gain(bet['选项消耗|s']);
    if (result === 1) player.gain(bet['奖励道具|s']);
    const code = [Ret.DRAW, Ret.WON, Ret.LOST][result];
    player.result('9.35', code, { parm1: other, parm2: stake });
    return 0;
  }

  private _meetMerchant(nStype: number): void {
    this.peddler.bring(OFFERED);
    this.offer(nStype, OFFERED);
  }
}
