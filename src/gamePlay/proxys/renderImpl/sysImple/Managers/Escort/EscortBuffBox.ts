import type { Picture } from '#engine';
import { Box, Tween } from '#engine';
import { MyLogicData, SysRef, TimerCountMode, TimerServer, YYTween } from '#game';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import type { TimedBuff } from './EscortBuffs';
import type { EscortBuffTpl } from './EscortBuffTpl';

export interface ShownBuff {
  readonly tpl: EscortBuffTpl;
  readonly data: TimedBuff;
  readonly index: number;
}

/** Ms before its end from which a buff blinks. */
const SOON = 60_000;
/** Ms in which it fades, and as many in which it comes back. */
const BLINK = 300;

/** Ms that a buff still lasts. */
export const lastsOf = ({ endtick }: TimedBuff): number => Math.max(0, 1000 * (endtick - MyLogicData.data.srvSysSec));

/** A buff on the convoy screen; a tap explains all of them. */
export class EscortBuffBox extends Box<ShownBuff> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '', this);
  private _blinks = false;

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => SysRef.escortBuff.open(null));
    this._timer.timerListener = (left) => this._tick(left);
  }

  override set dataSource(buff: ShownBuff) {
    super.dataSource = buff;
    this._timer.stopCount();
    this._rest();
    if (!buff) return;
    this._icon.skin = ResLoader.getFullResUrl('icon', `${buff.tpl.buffRes}.png`) ?? '';
    const left = lastsOf(buff.data);
    if (left > 0) this._timer.startCount(left);
  }

  private get _icon(): Picture {
    return this.nodes.imgBuff;
  }

  private _tick(left: number): void {
    if (left <= 0) this._rest();
    else if (left <= SOON && !this._blinks) {
      this._blinks = true;
      YYTween.to(this._icon, { alpha: 0 }, BLINK);
    }
  }

  private _rest(): void {
    this._blinks = false;
    Tween.clearAll(this._icon);
    this._icon.alpha = 1;
  }
}
