/*
 * Fills a cell with one waiting event: its face, name, place, words and a countdown to its end.
 * The timer belongs to the cell and outlives the event shown, so each new dataSource stops it
 * before anything else.
 */
import type { Label } from '#engine';
import { Box, Picture } from '#engine';
import { foesOf, MyLogicData, StrTools, TimerCountMode, TimerServer, UITools } from '#game';
import { EVENT_TYPE, ShanHaiJingEventTpl } from './tpl/ShanHaiJingEventTpl';
import type { ShanHaiJingEventVO } from './vo/ShanHaiJingEventVO';

const BEAST = 1958; // 有异兽拦路，打败它才能继续前行。
const QUIZ = 1959; // 有位老者想考考你，答对有奖。

/** Somebody who waits for the player, and for how long. */
export class ShanHaiJingChapterEventCell extends Box<ShanHaiJingEventVO> {
  private readonly _leaves = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]', this);

  protected override onAwake(): void {
    super.onAwake();
    const label = this.nodes.labCountDown;
    this._leaves.timerListener = (_, text) => {
      label.text = text;
    };
  }

  override set dataSource(event: ShanHaiJingEventVO) {
    super.dataSource = event;
    // Comes before the check for null, or an emptied cell would go on counting for its former
    // event.
    this._leaves.stopCount();
    if (!event) return;
    const type = event.tpl?.eventType ?? 0;
    const write = (label: Label, text = ''): void => {
      label.text = text;
    };
    const face = UITools.showViewSwitcherByName(this.nodes.imgIcon, type);
    // Foes are looked up for a beast's attack only; other types keep the picture that the switcher
    // shows.
    const beast = type === EVENT_TYPE.BeastAttack ? foesOf(event.tpl?.eventTarget[0] ?? 0).first : null;
    if (beast && face instanceof Picture) face.skin = `icon/${beast.icon}.png`;
    this.nodes.labName.text = ShanHaiJingEventTpl.nameOf(type);
    write(this.nodes.labChapter, event.area?.tpl.chapterName);
    write(this.nodes.labArea, event.area?.name);
    this.nodes.labDesc.text = StrTools.toStr(type === EVENT_TYPE.BeastAttack ? BEAST : QUIZ);
    // Both times are in seconds and the timer takes milliseconds: 90 seconds left become 90000.
    // For an event already over no count is started.
    const left = event.expTS - MyLogicData.data.srvSysSec;
    if (left > 0) this._leaves.startCount(1000 * left);
  }
}
