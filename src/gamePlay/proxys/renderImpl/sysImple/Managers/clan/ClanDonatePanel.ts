import { timer } from '#engine';
import { IntroPanel, ManagerBase, RTTool, SendMsgTools, StrTools, SysRef, Texts, UIStage } from '#game';
import { guild9UI } from '#views';
import { ClanLevelTpl } from './ClanLevelTpl';
import { donationsLeft } from './donationsLeft';

const GUILD = 1;
const RULES = 11; // 1. 创建或加入宗门后，可以捐献、学习宗门技能、挑战宗门首领。 2. 完成宗门任…
const NO_GUILD = 1543; // 加入宗门后开放
const NEXT_LEVEL = 1542; // 再升一级，可容&0&位同门

/** Gives to the guild, a few times a day. */
export class ClanDonatePanel extends ManagerBase<guild9UI> {
  constructor() {
    super(guild9UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '6.29': this.refresh,
      '6.90': this.refresh,
      '6.1': this.closeMe,
      updateBagWealth: () => timer.callLater(this, this.refresh),
    });
  }

  override beforeOpen(): boolean {
    if (!SysRef.funcopenManager.panelCanOpen(GUILD, true)) return false;
    if (!SysRef.myClanData.ClanName) SendMsgTools.messageLocalText(NO_GUILD);
    return !!SysRef.myClanData.ClanName;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFriend(this, SysRef.clanManager);
    this._ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this.refresh();
  }

  refresh(): void {
    if (!this.isOpen) return;
    const { ClanDB } = SysRef.myClanData;
    if (!ClanDB) {
      this.closeMe();
      return;
    }
    const { htmlDesc, labDesc, labLev, listType } = this._ui;
    const { getLocalText } = StrTools;
    const options = ClanLevelTpl.queryByID(ClanDB.dwLevel)?.payGet.split(';') ?? [];
    listType.array = options.map((option, i) => `${option}/${i}`);
    labLev.text = getLocalText(Texts.LEVEL, [ClanDB.dwLevel]);
    const next = ClanLevelTpl.queryByID(ClanDB.dwLevel + 1);
    labDesc.text = next ? getLocalText(NEXT_LEVEL, [next.limit]) : getLocalText(Texts.TOP_LEVEL);
    const left = donationsLeft();
    htmlDesc.innerHTML = `${RTTool.cStr('今日还可捐献 ', '#5A5A5A')}${RTTool.cStr(left, left ? '#147558' : '#cf4343')}${RTTool.cStr(' 次', '#5A5A5A')}`;
  }
}
