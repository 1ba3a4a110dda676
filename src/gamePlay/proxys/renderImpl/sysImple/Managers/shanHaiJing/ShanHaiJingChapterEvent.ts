/*
 * Lists the special events of the current chapter as the second tab of ShanHaiJingChapterMain, and
 * passes a tapped one to meet.
 */
import { ManagerBase, TabNav } from '#game';
import { shanhaijing9UI } from '#views';
import { meet } from './arrive';
import { ShanHaiJingChapterMain } from './ShanHaiJingChapterMain';

/** Beasts and people who wait in a chapter. */
export class ShanHaiJingChapterEvent extends ManagerBase<shanhaijing9UI> {
  constructor() {
    super(shanhaijing9UI);
  }

  protected override initManager(): void {
    this.followOpen({ shanHaiChanged: this._render });
    TabNav.addCoInfo('tabShanHaiJingChapter', 1, this, 'boxContent', this.beforeOpen, ShanHaiJingChapterMain.getMe());
  }

  protected override initPanel(): void {
    const { listEvent } = this._ui;
    listEvent.on('select', this, (index: number) => {
      const event = listEvent.array[index];
      // The same one can be tapped again.
      listEvent.selectedIndex = -1;
      // The event was read before the selection was cleared. Should clearing call this again with
      // -1, nothing is found there and nobody is met.
      if (event) meet(event);
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  private _render(): void {
    // Without a current chapter the list is simply empty.
    const events = ShanHaiJingChapterMain.getMe().currentChapter?.currentSpecialEvents ?? [];
    this._ui.listEvent.array = [...events];
  }
}
