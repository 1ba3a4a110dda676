import { Box } from '#engine';
import { TimerCountMode, TimerServer } from '#game';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import type { ShownBuff } from './EscortBuffBox';
import { lastsOf } from './EscortBuffBox';

/** What a buff does on the road, and how long. */
export class EscortBuffCell extends Box<ShownBuff> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]', this);

  override set dataSource(buff: ShownBuff) {
    super.dataSource = buff;
    this._timer.stopCount();
    if (!buff) return;
    const { buffDesc, buffName, buffRes } = buff.tpl;
    this.nodes.imgIcon.skin = ResLoader.getFullResUrl('icon', `${buffRes}.png`) ?? '';
    this.nodes.labName.text = buffName;
    this.nodes.labDesc.text = buffDesc;
    const label = this.nodes.labtime;
    this._timer.timerListener = (_left, text) => {
      label.text = text;
    };
    label.text = '';
    const left = lastsOf(buff.data);
    if (left > 0) this._timer.startCount(left);
  }
}
