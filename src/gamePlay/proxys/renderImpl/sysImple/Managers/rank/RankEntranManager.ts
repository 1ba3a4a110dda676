import type { PointerInput } from '#engine';
import { ManagerBase, RDBinder, SysRef, TplTable, UIStage } from '#game';
import { paihang1UI } from '#views';
import { CAMPS } from './RankManager';
import { RankTpl } from './RankTpl';

/** Red dots: rankings at all, those of players, those of camps. */
const Dot = { ANY: 330, OF_PLAYERS: 331, OF_CAMPS: 332 } as const;
const PLAYERS = [1, 6, 2, 4];

/** The way to all rankings. It knows which of them have a reward to claim. */
export class RankEntranManager extends ManagerBase<paihang1UI> {
  static override readonly FUN_ID = 2;
  private _marked: ReadonlySet<number> = new Set();
  private _hasAward = false;
  /** What the server has answered last. */
  private _types: readonly number[] | null = null;

  constructor() {
    super(paihang1UI);
  }

  protected override initManager(): void {
    this.follow({
      '28.8': ({ chartachtypes }) => this._recount(chartachtypes),
      DC_Login: () => {
        this._hasAward = false;
        this._recount();
      },
      vchantachawarddot: ({ finalValue }) => {
        this._hasAward = Number(finalValue) === 1;
        this._recount();
        // Whoever stands before the doors wants to know behind which it is.
        if (this.isOpen) this.sendRankRedHotMsg();
      },
    });
    SysRef.funcopenManager.registerFunOpenListener(this.FUN_ID, () => this._recount(this._types));
  }

  override beforeOpen(): boolean {
    this.sendRankRedHotMsg();
    return super.beforeOpen();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    RDBinder.bindRD(this._ui.imgTipProg, Dot.OF_PLAYERS);
    RDBinder.bindRD(this._ui.imgTipCult, Dot.OF_CAMPS);
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnRank1: () => SysRef.rankManager.openByMainType(1),
      btnRank2: () => SysRef.rankManager.openByMainType(2),
      btnRank3: () => SysRef.rankCrossServerManager.openWithIndex(0),
    });
  }

  /** Asks which rankings have something to claim. */
  sendRankRedHotMsg(): void {
    const rows = TplTable.getTbl(RankTpl).getFlattenList();
    const chartachtypes = rows.filter(({ index }) => index === 1 || index === 2).map(({ type }) => type);
    if (chartachtypes.length) this.sendRpcNotice('28.8', { chartachtypes });
  }

  getRankTypeArr(): ReadonlySet<number> {
    return this._marked;
  }

  /** Without an answer of the server only its counter says whether there is something. */
  private _recount(types: readonly number[] | null = null): void {
    this._types = types;
    this._marked = new Set(types ?? []);
    const isOpen = SysRef.funcopenManager.sysAvailable(this.FUN_ID);
    const has = (among: readonly number[]): boolean => among.some((type) => this._marked.has(type));
    RDBinder.sendTip(this, Dot.ANY, isOpen && (types ? types.length > 0 : this._hasAward));
    RDBinder.sendTip(this, Dot.OF_PLAYERS, has(PLAYERS));
    RDBinder.sendTip(this, Dot.OF_CAMPS, has(CAMPS));
    SysRef.rankManager.syncRankRedHotByType();
  }
}
