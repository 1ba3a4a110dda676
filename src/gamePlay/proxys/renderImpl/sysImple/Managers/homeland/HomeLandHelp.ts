/*
 * Lists the calls for help from the player's guild and answers them all with one button. The
 * server's list is kept even while the panel is closed, so that the red dot is right and the panel
 * can draw at once when opened. What the help brought comes back as a separate answer and is told
 * in messages.
 */
import type { OperResult } from '#game';
import {
  GamePlayTpl,
  ItemTpl,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  UIStage,
} from '#game';
import type { stJiaYuanApply } from '#netData';
import { jiayuan1UI } from '#views';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandCmd } from './HomeLandCmd';
import { HomeLandTools } from './HomeLandTools';
import { Operate } from './homeRules';

const MOST_GAIN = 1354; // 推荐付费道具的最高英雄等级；也是家园互助每日得情谊的上限
const NO_GUILD = 2308; // 加入宗门后可以请求帮助

/** Members of the guild who build, and wait for a hand. */
export class HomeLandHelp extends ManagerBase<jiayuan1UI> {
  private _calls: readonly stJiaYuanApply[] = [];

  constructor() {
    super(jiayuan1UI);
  }

  protected override initManager(): void {
    this.follow({ '6.154': this._sync, '2.6': this._answered });
    // The friendship gained today is read from `backInfo`, which HomeLandManager replaces on this
    // same command.
    this.followOpen({ '2.207': this._render });
  }

  override beforeOpen(): boolean {
    if (!MyLogicData.guildID) SendMsgTools.messageLocalText(NO_GUILD);
    return !!MyLogicData.guildID;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.bth.on('click', this, () => this.sendRpcNotice('2.206', { operate: Operate.HELP_GUILD }));
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _sync({ data }: { readonly data: readonly stJiaYuanApply[] }): void {
    this._calls = data;
    RDBinder.sendTip(this, RDType.HOMELAND_FRIENDTIP, data.length > 0);
    if (this.isOpen) this._render();
  }

  private _answered({ dwRet, items, nParam1, szCmdID }: OperResult): void {
    // The other building operations share this command, so `nParam1` has to tell them apart; a
    // `dwRet` other than 0 is ignored too.
    if (szCmdID !== HomeLandCmd.UPGRADE_BUILD || dwRet || nParam1 !== Operate.HELP_GUILD) return;
    for (const { itemcount, itemid } of items)
      SendMsgTools.message(`${ItemTpl.queryByID(itemid)?.name ?? ''} +${itemcount}`);
  }

  private _render(): void {
    const { _calls, _ui } = this;
    // A call carries the present level and the text names the next one: level 4 reads 升到5级. The 3
    // matches `MOST_HELPERS` in HelpCalls.
    _ui.playList.array = _calls.map(({ buildid, helpcount, level, name }) => ({
      name: StrTools.asWritten(name),
      what: `${HomeLandBuildTpl.lastOf(buildid)?.name ?? ''}升到${level + 1}级`,
      count: `${helpcount}/3人`,
    }));
    _ui.empty.visible = !_calls.length;
    _ui.bth.disabled = !_calls.length;
    _ui.labAwdNum.text = `${HomeLandTools.backInfo?.helpgain ?? 0}`;
    _ui.labAwdTotal.text = `/${GamePlayTpl.queryValueByID(MOST_GAIN)}`;
  }
}
