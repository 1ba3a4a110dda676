import { checkWords, ManagerBase, oneOf, SendMsgTools, UIStage } from '#game';
import { guild0UI } from '#views';
import { ClanTpl } from './ClanTpl';
import { joinChoices } from './choices';

const FOUNDED = 18;
const CONTENT = 3;
const BAD_NAME = 1533; // 名称中含有不合适的字词，请换一个
const BAD_NOTICE = 1534; // 宣言中含有不合适的字词，请修改

/** Founds a guild. */
export class ClanCreatePanel extends ManagerBase<guild0UI> {
  private _levels: readonly number[] = [];
  private _powers: readonly number[] = [];

  constructor() {
    super(guild0UI);
  }

  protected override initManager(): void {
    SendMsgTools.addOperMsgHandler('6.1', (_, code) => {
      if (code !== FOUNDED) return;
      this.sendRpcNotice('6.28');
      this.closeMe();
    });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    const { levelNames, levels, powerNames, powers, verify } = joinChoices();
    this._levels = levels;
    this._powers = powers;
    _ui.boxVerify.setSelections(verify);
    _ui.boxLevel.setSelections(levelNames);
    _ui.boxCP.setSelections(powerNames);
    _ui.labCost.text = `${ClanTpl.queryByID(1)?.reqYB ?? 0}`;
    _ui.btnCreate.on('click', this, this._create);
    _ui.on('undisplay', this, this._clear);
    this._clear();
  }

  protected override afterOpen(): void {
    const { iNotice } = this._ui;
    const notices = ClanTpl.queryByID(1)?.notice.split('|') ?? [];
    iNotice.text ||= oneOf(notices) ?? '';
  }

  private _clear(): void {
    const { boxCP, boxLevel, boxVerify, iName, iNotice } = this._ui;
    iName.text = iNotice.text = '';
    for (const choice of [boxVerify, boxLevel, boxCP]) choice.selectedIndex = 0;
  }

  private _create(): void {
    const { boxCP, boxLevel, boxVerify, iName, iNotice } = this._ui;
    const found = {
      szClanName: iName.text,
      clanLev: 1,
      szNotice: iNotice.text,
      bAuto: boxVerify.selectedIndex,
      levLimit: this._levels[boxLevel.selectedIndex],
      scoreValLimit: this._powers[boxCP.selectedIndex],
    };
    const create = (): void => this.sendRpcNotice('6.2', found);
    const checkNotice = (): void => checkWords(this, found.szNotice, BAD_NOTICE, create, { type: CONTENT });
    checkWords(this, found.szClanName, BAD_NAME, checkNotice, { type: CONTENT });
  }
}
