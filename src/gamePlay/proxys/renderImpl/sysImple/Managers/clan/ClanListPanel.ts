import { timer } from '#engine';
import { ManagerBase, SendMsgTools, SysRef, UIStage } from '#game';
import type { stClanSynopsisForApply } from '#netData';
import { guildUI } from '#views';
import { ClanCreatePanel } from './ClanCreatePanel';

const NO_WORDS = 1549; // 请输入宗门名称

/** The guilds that one may join. */
export class ClanListPanel extends ManagerBase<guildUI> {
  private _guilds: readonly stClanSynopsisForApply[] = [];
  /** What the player looks for; '' shows all. */
  private _words = '';

  constructor() {
    super(guildUI);
  }

  protected override initManager(): void {
    this.follow({
      '6.5': ({ ClanMsg }) => this._show(ClanMsg, false),
      '6.22': ({ infos }) => this._show(infos, true),
      '6.35': ({ ClanId }) => this._turnApplication(`${ClanId}`),
    });
    this.followOpen({
      clanupdated: this._joined,
      // The market hears of it first.
      '6.142': () => timer.callLater(this, this._showAuction),
    });
  }

  get view(): guildUI {
    return this._ui;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.cNotFullMem.on('change', this, this._ask);
    _ui.btnReturn.on('click', this, () => this._search(''));
    _ui.btnCreate.on('click', this, () => ClanCreatePanel.getMe().openMe());
    _ui.btnAuction.on('click', this, () => SysRef.markCrossManager.openMe());
    _ui.btnSearch.on('click', this, () => {
      const words = _ui.iSearch.text.trim();
      if (words) this._search(words);
      else SendMsgTools.messageLocalText(NO_WORDS);
    });
    _ui.on('undisplay', this, () => {
      _ui.cNotFullMem.selected = false;
      _ui.iSearch.text = '';
    });
    _ui.listGuild.array = this._guilds;
    // It would say that there are none.
    _ui.listGuild.visible = this._guilds.length > 0;
  }

  protected override afterOpen(): void {
    this._showAuction();
    this._words = '';
    // Others found guilds, and fill them.
    this.keepAsking(this._ask);
  }

  /** What guilds have left is also for who has none. */
  private _showAuction(): void {
    this._ui.btnAuction.visible = SysRef.markCrossManager.isHeld;
  }

  private _search(words: string): void {
    this._words = words;
    this._ask();
  }

  private _ask(): void {
    if (this._words) this.sendRpcNotice('6.14', { keystring: this._words });
    else this.sendRpcNotice('6.3', { notFull: this._ui.cNotFullMem.selected });
  }

  private _show(guilds: readonly stClanSynopsisForApply[], isSearch: boolean): void {
    this._guilds = guilds;
    if (!this.uiLoader?.view) return;
    const { _ui } = this;
    _ui.listGuild.array = guilds;
    _ui.listGuild.visible = true;
    _ui.boxFull.visible = !isSearch;
    _ui.btnReturn.visible = isSearch;
  }

  /** An application was made, withdrawn or refused. */
  private _turnApplication(id: string): void {
    const at = this._guilds.findIndex(({ ClanInfo }) => `${ClanInfo?.clanID}` === id);
    if (at < 0) return;
    this._guilds = this._guilds.map((guild, i) => (i === at ? { ...guild, apply: !guild.apply } : guild));
    if (this.uiLoader?.view) this._ui.listGuild.array = this._guilds;
  }

  /** A guild has let the player in. */
  private _joined(): void {
    if (!SysRef.myClanData.ClanId) return;
    this.closeMe();
    SysRef.clanManager.openMe();
  }
}
