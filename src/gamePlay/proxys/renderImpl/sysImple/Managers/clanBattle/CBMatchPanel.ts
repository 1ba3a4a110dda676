/*
 * Shows a match of two guilds: names, stars, the buff and the members of the side whose tab is
 * selected. ClanBattleManager hands over each new state through showMatchInfo, and everything is
 * drawn from the match kept here. A click on a member arrives in memSelected, which asks the
 * manager to scout; the answer '31.49' opens CBTargetPanel, where the fight is chosen.
 */
import { GamePlayTpl, ManagerBase, neighboursOf, SendMsgTools, StatusTpl, StrTools, SysRef, UIStage } from '#game';
import type { stReturnQueryEnterBattle } from '#netData';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { guildwar6UI } from '#views';
import { REFUSALS } from './battleRules';
import { CBChlgRcdPanel } from './CBChlgRcdPanel';
import { CBTargetPanel } from './CBTargetPanel';
import type { BattleMember } from './matchOf';
import { membersOf, pagesOf } from './matchOf';

const BUFF = 65; // 宗门战的增益（状态）
const OWN_MEMBER = 1576; // 这是自己的同门，无需侦查
const LIGHT = '#FFF5E4';
/** Of a guild's name: of the one whose members show, and the other. */
const SHOWN = '#FFD16D';
const MINE = 0;
const THEIRS = 1;

const guild = neighboursOf<{ readonly myClanData: { readonly ClanName: string } }>();

/** Who stands where in both guilds. */
export class CBMatchPanel extends ManagerBase<guildwar6UI> {
  private _match: stReturnQueryEnterBattle | null = null;
  private _buffId = 0;

  constructor() {
    super(guildwar6UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '31.49': (target) => CBTargetPanel.getMe().showTarget(target),
      // Somebody of the guild has fought.
      '31.47': () => SysRef.clanBattleManager.lookAgain(),
      '6.1': this.closeMe,
    });
  }

  showMatchInfo(match: stReturnQueryEnterBattle): void {
    // Kept before the panel opens, because afterOpen draws from it.
    this._match = match;
    // An open panel is only drawn again; scrolling to the top is left to afterOpen and typeChange,
    // so news of a fight doesn't ask for it.
    if (this.isOpen) this._render();
    else this.openMe();
  }

  isMine(): boolean {
    return this._ui.tabTargetType.selectedIndex === MINE;
  }

  memSelected({ index }: BattleMember): void {
    // One's own side comes first: its members get this message even when cantType forbids
    // fighting. A cantType of 0 lets the player scout.
    if (this.isMine()) SendMsgTools.messageLocalText(OWN_MEMBER);
    else if (this._match?.cantType) SendMsgTools.msgByOper('31.50', REFUSALS[this._match.cantType]);
    else SysRef.clanBattleManager.scout(index + 1);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    this._buffId = GamePlayTpl.queryValueByID(BUFF);
    // Selected before the listener is attached, so this first choice doesn't run typeChange.
    _ui.tabTargetType.selectedIndex = THEIRS;
    _ui.tabTargetType.on('select', this, this.typeChange);
    // Their names lead there, too.
    for (const [tab, side] of [_ui.boxMy, _ui.boxFoe].entries())
      side.on('click', this, () => (_ui.tabTargetType.selectedIndex = tab));
    _ui.btnChlgRcd.on('click', this, () => CBChlgRcdPanel.getMe().openMe());
  }

  protected override afterOpen(): void {
    this._render();
    this._ui.listMember.scrollTo(0);
  }

  private _render(): void {
    const { _match: match, _ui } = this;
    if (!match) return;
    // The level selects the row of the buff. If there is none, the icon, the text and the
    // background are all emptied or hidden, so nothing remains of an earlier match.
    const buff = StatusTpl.queryByID(this._buffId)?.[match.buffLev];
    _ui.imgBuff.skin = (buff && ResUrls.getMe().getFullResUrl('icon', `${buff.icon}.png`)) || '';
    _ui.labBuffDesc.innerHTML = buff ? StrTools.formatHTML(buff.desc, LIGHT) : '';
    _ui.imgBuffBg.visible = !!buff;
    _ui.labMyClanName.text = StrTools.asWritten(guild.myClanData.ClanName);
    _ui.labFoeClanName.text = StrTools.asWritten(SysRef.clanBattleManager.foeName);
    // What one guild has lost, the other has won.
    _ui.labMyStar.text = `${match.tarClanstarVal}`;
    _ui.labFoeStar.text = `${match.myClanstarVal}`;
    _ui.labChlgT.text = match.cantType ? '今晚已收兵' : `还可挑战${SysRef.clanBattleManager.challengesLeft}次`;
    // A target may still be open when fighting ends; it closes, so that no fight is started from
    // it.
    if (match.cantType) CBTargetPanel.getMe().closeMe();
    this._showMembers();
  }

  typeChange(): void {
    this._showMembers();
    this._ui.listMember.scrollTo(0);
  }

  private _showMembers(): void {
    // A tab can be chosen before any match has arrived.
    if (!this._match) return;
    const { myInfos, tarInfos } = this._match;
    this._ui.labMyClanName.color = this.isMine() ? SHOWN : LIGHT;
    this._ui.labFoeClanName.color = this.isMine() ? LIGHT : SHOWN;
    // The list holds pages instead of members; CBMemberPage spreads each page over its docks.
    this._ui.listMember.array = pagesOf(membersOf(this.isMine() ? myInfos : tarInfos));
  }
}
