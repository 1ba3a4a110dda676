import type { Box, List } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { ActivityTab } from './ActivityEntries';

/** Place of a tab that shows what stands before it. */
const THIRD = 3;

export interface WantedTab {
  readonly type: number;
  readonly subType: number;
  readonly isNeedSubThree?: boolean;
}

/** The tabs of a window whose icon has no frame with tabs. */
export class OwnTabs {
  private _tabs: readonly ActivityTab[] = [];

  constructor(
    private readonly _list: List<Box<ActivityTab>>,
    private readonly _open: (tab: ActivityTab) => void,
  ) {
    _list.selectEnabled = true;
    _list.on('select', this, (index: number) => {
      if (this._tabs[index]) _open(this._tabs[index]);
    });
  }

  show(tabs: readonly ActivityTab[]): void {
    this._tabs = tabs;
    this._list.array = tabs;
  }

  /** Opens the tab that is asked for, else the one before, else the first. */
  choose(wanted: WantedTab | null): void {
    const { _list: list, _tabs: tabs } = this;
    const at = tabs.findIndex(({ tpl }) => tpl.type === wanted?.type && tpl.subType === wanted.subType);
    if (wanted && at < 0) SendMsgTools.messageLocalText(Texts.EVENT_CLOSED);
    if (at >= 0) list.scrollTo(wanted?.isNeedSubThree ? Math.max(0, at - THIRD) : at);
    const next = at >= 0 ? at : Math.max(0, list.selectedIndex);
    if (next !== list.selectedIndex) list.selectedIndex = next;
    else if (tabs[next]) this._open(tabs[next]);
  }
}
