import type { stFashionItem } from '#netData';
import { oneOf } from '#src/game/orv/render/sysTools/utils/oneOf';
import type { Person, Player } from '../Player';
import type { Chance } from './draw';
import { draw } from './draw';

/** Wins that are remembered. */
const KEPT = 30;
/** Seconds until somebody else wins again. */
const PAUSE = 900;

/** Who won what in a lottery, the latest last. */
export class Winners {
  /** The player's own. */
  own: stFashionItem[] = [];
  private readonly _all: stFashionItem[];
  /** The player may have had another name then. */
  private readonly _ownEver = new WeakSet<stFashionItem>();

  constructor(
    private readonly _player: Player,
    lottery: string,
    private readonly _chances: () => readonly Chance[],
  ) {
    this._all = _player.shared(`winners of ${lottery}`, () => []);
  }

  add(prizes: readonly Chance[]): void {
    const player = this._player;
    const wins = prizes.map((prize) => winOf(player, player.now, prize));
    this.own = [...this.own, ...wins].slice(-KEPT);
    for (const win of wins) this._ownEver.add(win);
    const all = this.all;
    const rare = this._rare;
    all.push(...wins.filter((_, i) => rare.some(({ item }) => item === prizes[i].item)));
    all.splice(0, all.length - KEPT);
  }

  /** Everybody's, as far as others would like to hear of them. */
  get all(): stFashionItem[] {
    const { _all, _player: player } = this;
    const rare = this._rare;
    let time = Math.max(_all.at(-1)?.thetime ?? 0, player.now - KEPT * PAUSE);
    for (; time + PAUSE <= player.now && rare.length; time += PAUSE) {
      const robot = oneOf(player.robots);
      if (!robot) break;
      _all.push(winOf(robot, time + PAUSE, draw(rare, Math.random())));
    }
    _all.splice(0, _all.length - KEPT);
    return _all;
  }

  get others(): stFashionItem[] {
    return this.all.filter((win) => !this._ownEver.has(win));
  }

  over(): void {
    this.own = [];
  }

  private get _rare(): readonly Chance[] {
    const chances = this._chances();
    const mean = chances.reduce((sum, { weight }) => sum + weight, 0) / chances.length;
    return chances.filter(({ weight }) => weight < mean);
  }
}

/** Whoever won is named as they are now. */
const winOf = (who: Pick<Person, 'name'>, thetime: number, { count: num, item: itemid }: Chance): stFashionItem => ({
  get name() {
    return who.name;
  },
  thetime,
  itemid,
  num,
});
