import { Box, Ease, List, Tween } from '#engine';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { GameAction } from '../../GameAction';
import { showReach } from './showReach';

const LIFT = 60;
/** Ms. */
const LIFTS = 250;

export interface PerkLook {
  /** What is to be done. */
  readonly text: string;
  /** How far the player is. */
  readonly progress?: readonly [count: number, need: number];
  /** What is counted, where the text doesn't say it behind the number. */
  readonly unit?: string;
  readonly items: string | readonly ItemEntry[];
  readonly state: 'open' | 'ready' | 'got';
  /** There is no way to where it is reached. */
  readonly hasNoWay?: boolean;
  /** Where it is reached, as `GameAction` numbers it. */
  readonly action?: number;
  /** It belongs to something that the player hasn't bought. */
  readonly isUnpaid?: boolean;
}

/** Something to reach, with its reward: it fills a `<GoalRow>`. */
export abstract class PerkRow<T = object> extends Box<T> {
  private _look: PerkLook | null = null;
  /** Takes it to its place in the list. */
  way: Tween | null = null;

  /** What it shows now. */
  get look(): PerkLook | null {
    return this._look;
  }

  protected override onAwake(): void {
    super.onAwake();
    UITools.getFirstChildByName(this, 'get')!.on('click', this, () => {
      this._lift();
      this.claim(this.dataSource);
    });
    UITools.getFirstChildByName(this, 'go')!.on('click', this, () => this.go(this.dataSource));
  }

  override set dataSource(entry: T) {
    super.dataSource = entry;
    if (!entry) return;
    this._look = this.lookOf(entry);
    this.way?.clear();
    showReach(this, this._look, this._isNext(entry));
    GameAction.showWay(UITools.getFirstChildByName(this, 'go')!, this._look.action ?? 0);
  }

  /** What it would show of another entry. */
  lookAt(entry: T): PerkLook {
    return this.lookOf(entry);
  }

  protected abstract lookOf(entry: T): PerkLook;
  protected claim(_entry: T): void {}
  protected go(_entry: T): void {}

  /** Its gifts fly up; they are back if the claim is refused. */
  private _lift(): void {
    const gifts = UITools.getFirstChildByName(this, 'listItem', List)!;
    const { alpha, y } = gifts;
    if (alpha < 1) return;
    const complete = (): void => void Object.assign(gifts, { alpha, y });
    Tween.to(gifts, { alpha: 0, y: y - LIFT }, LIFTS, { ease: Ease.quadOut, complete });
  }

  /** Of all open ones in its list, most of it is done. */
  private _isNext(entry: T): boolean {
    const list = this.parent;
    if (!(list instanceof List)) return false;
    const shares = list.array.map((other) => shareOf(this.lookOf(other as T)));
    const most = Math.max(...shares);
    return most >= 0 && list.array[shares.indexOf(most)] === entry;
  }
}

const shareOf = ({ progress: [count, need] = [0, 0], state }: PerkLook): number =>
  state === 'open' && need > 0 ? count / need : -1;
