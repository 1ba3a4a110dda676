import type { Door, ItemEntry, LeftToday, ManagerBase as Manager } from '#game';
import { ManagerBase, RDBinder, RDType, SysRef, UIStage } from '#game';
import { xiaoxitaiUI } from '#views';

/** A small game and the door that leads to it. */
export interface SmallGame extends Pick<Door, 'name' | 'words' | 'picture' | 'today'> {
  /** What the next victory brings. */
  readonly gifts: readonly ItemEntry[];
  /** What the door opens. */
  readonly panel: Manager;
  readonly dot?: number;
}

/** A stage with a door to each small game. */
export class MGCenterView extends ManagerBase<xiaoxitaiUI> {
  static override readonly FUN_ID = 68802000;
  private readonly _games = new Map<Manager, () => SmallGame>();

  constructor() {
    super(xiaoxitaiUI);
  }

  protected override initManager(): void {
    SysRef.trainingManager.registerSysMan(MGCenterView.FUN_ID, this, RDType.SMALL_GAMES);
  }

  /** They can be played as often as one likes. */
  get leftToday(): LeftToday | null {
    return null;
  }

  /** Each game says what its door shows, anew each time it is seen. */
  register(panel: Manager, game: () => Omit<SmallGame, 'dot' | 'panel'>, dot = 0): void {
    this._games.set(panel, () => ({ ...game(), panel, dot }));
    if (dot) RDBinder.leadTo(dot, RDType.SMALL_GAMES);
  }

  protected override initPanel(): void {
    const { listGames } = this._ui;
    // Who leaves a game stands before its door again.
    for (const game of this._games.keys()) UIStage.getMe().setFriend(this, game);
    listGames.on('select', this, (index) => {
      const game = listGames.array[index];
      listGames.selectedIndex = -1;
      game?.panel.openMe();
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  /** Whoever comes back from a game may have won there. */
  override beTop(): void {
    if (this.isOpen) this._render();
  }

  private _render(): void {
    this._ui.listGames.array = [...this._games.values()].map((game) => game());
  }
}
