/*
 * Draws the two-level choice of floors in the assist hall with one class for both levels: a group
 * row, and the floor rows in the list that it opens. The shape of the entry decides which half
 * runs, and each half leaves early if its nodes are absent. The selection itself lives in
 * overlordAssist; clicks only hand it a new rate or floor, and drawing reads it back.
 */
import type { List } from '#engine';
import { Box } from '#engine';
import { SendMsgTools, StrTools, SysRef } from '#game';
import type { OverLordPagodaTpl } from './OverLordPagodaTpl';

interface Group {
  readonly rate: number;
  readonly tpls: readonly OverLordPagodaTpl[];
}
interface Floor {
  readonly floor: number;
  /** The list that holds it. */
  readonly list: List;
}

const FLOOR = 116; // 层
const LOCKED = 142; // 请先通关前面的楼层
const HEIGHT = 55;

/** A group of floors, which opens into a list, or a floor in that list. */
export class OverLordAssistCell extends Box<Group | Floor> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnMain?.on('click', this, () => this._openGroup(this.dataSource as Group));
    this.nodes.btnSub?.on('click', this, () => this._chooseFloor(this.dataSource as Floor));
  }

  /**
   * Only a Group has a rate, so that key tells the two kinds apart. Both must keep this
   * difference.
   */
  override set dataSource(entry: Group | Floor | null) {
    super.dataSource = entry;
    if (!entry) return;
    if ('rate' in entry) this._showGroup(entry);
    else this._showFloor(entry);
  }

  /**
   * A class that overrides only the setter would read undefined here, so the getter has to come
   * with it.
   */
  override get dataSource(): Group | Floor | null {
    return super.dataSource;
  }

  private _showGroup({ rate, tpls }: Group): void {
    const hall = SysRef.overlordAssist;
    const { btnMain: button, imgManLock: lock, listTab: list } = this.nodes;
    if (!button || !lock) return;
    // The group must not be empty, and its floors must ascend, for the label and the lock to be
    // right. A group of 11 to 20 is locked at floor 10 and open at 11.
    const first = tpls[0].floor;
    const last = tpls.at(-1)!.floor;
    const isOpen = hall.rate === rate;
    const isLocked = SysRef.overlordPagoda.floor < first;
    button.selected = isOpen;
    button.label = `${first}-${last}${StrTools.getLocalText(FLOOR)}`;
    button.gray = isLocked;
    lock.visible = isLocked;
    button.nodes.allRed.visible = hall.getAssistRedById(first, last);
    this.height = button.height;
    if (!list) return;
    // What is shut has one padlock: that of its group.
    const shown = isOpen ? tpls.filter(({ floor }) => floor <= SysRef.overlordPagoda.floor) : [];
    list.visible = shown.length > 0;
    // Gaps lie between rows only: 3 floors with a spaceY of 5 take 55 * 3 + 2 * 5 = 175. The max
    // keeps an empty list from getting a negative gap.
    list.height = HEIGHT * shown.length + Math.max(0, shown.length - 1) * list.spaceY;
    // Floors carry their list along so that a click on one can redraw its siblings too.
    list.array = shown.map(({ floor }) => ({ floor, list }));
    if (shown.length) this.height = list.y + list.height;
  }

  private _showFloor({ floor }: Floor): void {
    const hall = SysRef.overlordAssist;
    const { btnSub: button, imgSubLock: lock } = this.nodes;
    if (!button || !lock) return;
    button.selected = hall.floor === floor;
    button.label = `${floor}${StrTools.getLocalText(FLOOR)}`;
    button.nodes.red.visible = hall.getRedById(floor);
    lock.visible = SysRef.overlordPagoda.floor < floor;
  }

  private _openGroup({ rate, tpls }: Group): void {
    const hall = SysRef.overlordAssist;
    if (SysRef.overlordPagoda.floor < tpls[0].floor) SendMsgTools.messageLocalText(LOCKED);
    else hall.updataSelectIndex(hall.floor, rate);
  }

  private _chooseFloor({ floor, list }: Floor): void {
    if (SysRef.overlordPagoda.floor < floor) SendMsgTools.messageLocalText(LOCKED);
    else {
      SysRef.overlordAssist.updataSelectIndex(floor, -1, false);
      // The mark of the floor chosen before is on another cell, so the whole list is redrawn.
      list.refresh();
    }
  }
}
