import {
  ChatType,
  FuncOpenTpl,
  ManagerBase,
  MyLogicData,
  neighboursOf,
  SendMsgTools,
  StrTools,
  SysRef,
  TplTable,
  UIStage,
} from '#game';
import type { Int64 } from '#netData';
import type { ShareCard } from '#src/pf/GameSide';
import { PfApi } from '#src/pf/PfApi';
import { yaoshou2UI } from '#views';
import type { BossCaveLevelTpl } from './BossCaveLevelTpl';
import { BossCaveTpl } from './BossCaveTpl';
import { eOperate, isSame } from './nestRules';
import { SpeechRules } from './SpeechRules';

/** Who has pictures to share, on hosts that can. */
const neighbours = neighboursOf<{
  readonly gameClubManager?: { beastCard(beast: string, picture: number): ShareCard | null };
}>();
const FUNCTION = 219;
const INVITATION = 1540; // 【[0]】我发现了[1]难度的[2][3]，快来助我一臂之力。妖兽巢编号[4]
const GONE = 1329; // 该妖兽巢已经消失
const LEVEL = 1330; // 达到&0&级后才能在跨泽频道发言
const VIP = 1331; // 达到VIP&0&后才能在跨泽频道发言

/** Ways to call others to a beast. Only whoever found it may. */
export class BossCaveShare extends ManagerBase<yaoshou2UI> {
  private _level: BossCaveLevelTpl | null = null;
  private _key: Int64 = 0;

  constructor() {
    super(yaoshou2UI);
  }

  showPanel(bossInfo: BossCaveLevelTpl, bossOnlyId: Int64): void {
    this._level = bossInfo;
    this._key = bossOnlyId;
    this.openMe();
  }

  protected override initManager(): void {
    // The player's line has arrived in the chat.
    this.followOpen({
      '2.9': ({ chatspecialtype, dwSrcOnlyId }) =>
        chatspecialtype === 4 && isSame(dwSrcOnlyId, MyLogicData.roleOnlyId) && this.closeMe(),
    });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    // Others have no window for sharing.
    _ui.btn_shareVX.visible = PfApi.getMe().shareWay !== null;
    const taps = {
      btn_copy: () => this._copy(),
      btn_shareVX: () => this._shareByHost(),
      btn_shareWorld: () => SysRef.bossCaveManager.sendMsg(eOperate.ShareBoss, ChatType.WORLD),
      btn_shareCross: () => this._shareCross(),
    };
    for (const [name, tap] of Object.entries(taps))
      _ui[name as keyof typeof taps].on('click', this, () => {
        if (this._level) return tap();
        SendMsgTools.messageLocalText(GONE);
        this.closeMe();
      });
  }

  private _copy(): void {
    const { hardLvText, id, realm, realmText } = this._level!;
    const mode = FuncOpenTpl.queryByID(FUNCTION)?.funcName ?? '';
    const beast = BossCaveTpl.queryByInfo(id, realm)?.name ?? '';
    const words = [mode, hardLvText, realmText, beast, Number(this._key)];
    PfApi.getMe().copyStr(StrTools.params2Str(StrTools.toStr(INVITATION), words));
    this.closeMe();
  }

  private _shareByHost(): void {
    const { hardLvText, id, realm } = this._level!;
    const { name = '', shareIndex = 0 } = BossCaveTpl.queryByInfo(id, realm) ?? {};
    const card = neighbours.gameClubManager?.beastCard(hardLvText + name, shareIndex) ?? null;
    if (PfApi.getMe().shareGame(card, `cavesOnlyid=${this._key}`)) this.closeMe();
    else this._copy();
  }

  private _shareCross(): void {
    const { reqLev = 0, reqVip = 0 } = TplTable.getTbl(SpeechRules).getTplInfo(ChatType.CS) ?? {};
    if (MyLogicData.getLevel() < reqLev) SendMsgTools.messageLocalText(LEVEL, [reqLev]);
    else if (MyLogicData.VipLev < reqVip) SendMsgTools.messageLocalText(VIP, [reqVip]);
    else SysRef.bossCaveManager.sendMsg(eOperate.ShareBoss, ChatType.CS);
  }
}
