/*
 * Lists ways to level up faster than by hunting, the quick hunt first and then the functions
 * marked for it, and leads the player to the one that is tapped. Each opening builds the ways anew
 * from the player's level and the function table, so a way that opens while the panel is up shows
 * at the next opening. Rows and ways share their index, by which rendering and tapping find the
 * way behind a row.
 */
import { FuncOpenTpl, GameAction, ManagerBase, MyLogicData, StrTools, SysRef, Texts, UIStage } from '#game';
import { shengjigonglueUI } from '#views';

const QUICK_HUNT = 62826001; // 疾巡
const ABOUT_IT = 62826002; // 一个时辰的修为，即刻到手

interface Way {
  readonly name: string;
  readonly about: string;
  readonly icon: string;
  /** What opens it; '' when it is open. */
  readonly closed: string;
  go(): void;
}

/** What brings levels faster than the hunt alone. */
export class UpgradeStrategyPanel extends ManagerBase<shengjigonglueUI> {
  private _ways: readonly Way[] = [];

  constructor() {
    super(shengjigonglueUI);
  }

  protected override initPanel(): void {
    const { listWay } = this._ui;
    UIStage.getMe().setFree(this);
    listWay.onRender(this, ({ nodes }, i) => {
      const { closed, icon } = this._ways[i];
      nodes.icon.resID = `${icon}.png`;
      nodes.btnGo.visible = !closed;
    });
    listWay.on('select', this, (index: number) => {
      // Taking the selection back lets the same row be tapped again; index -1 finds no way below
      // and does nothing.
      listWay.selectedIndex = -1;
      const way = this._ways[index];
      if (way && !way.closed) way.go();
    });
  }

  protected override afterOpen(): void {
    // The ways must be in place before the list gets its array, since rendering reads them by
    // index.
    this._ways = [quickHunt(), ...functions()];
    this._ui.listWay.array = this._ways.map(({ about, closed, name }) => ({
      labName: name,
      labAbout: about,
      labClosed: closed,
    }));
  }
}

function quickHunt(): Way {
  const { OPEN_LEV } = SysRef.quickHuntManager;
  const isOpen = MyLogicData.getLevel() >= OPEN_LEV;
  return {
    name: StrTools.getLocalText(QUICK_HUNT),
    about: StrTools.getLocalText(ABOUT_IT),
    icon: 'hourglass_btnLimit',
    closed: isOpen ? '' : StrTools.getLocalText(Texts.OPENS_AT_LEVEL, [OPEN_LEV]),
    go: () => SysRef.quickHuntManager.openMe(),
  };
}

/** Those that open first come first. */
const functions = (): Way[] =>
  FuncOpenTpl.getAll()
    .filter(({ upgradeStrategy }) => upgradeStrategy > 0)
    .toSorted((a, b) => a.dwOpenLevel - b.dwOpenLevel)
    .map(({ funcID, funcName, gainDesc, icon }) => ({
      name: funcName,
      about: gainDesc,
      icon,
      closed: SysRef.funcopenManager.panelOpenDesc(funcID),
      go: () => GameAction.open(funcID),
    }));
