/*
 * Shows one convoy in detail before the player robs it. A reply with a quality opens the panel;
 * one without means that the convoy has left, so it is taken out of the manager's map and the
 * player is told. A tap on btnCha sends the robbery through the manager and closes both this panel
 * and the list of convoys.
 */
import type { PointerInput } from '#engine';
import type { Reply } from '#game';
import {
  FeatureTool,
  heroOf,
  ManagerBase,
  SendMsgTools,
  StatusTpl,
  StrTools,
  SysRef,
  TplTable,
  UIStage,
  UITools,
  vipText,
} from '#game';
import { junxu1UI } from '#views';
import { EscortCmd } from './EscortCmd';
import { EscortTpl } from './EscortTpl';
import { HELPED } from './escortRules';
import type { EscortDetail } from './RET_ESCORTDETAIINFO_CUS';

const Words = {
  HELPER: 1935, // 护送道友：&0&
  ALONE: 1939, // 没有道友护送
  LEFT: 1940, // 今日剩余拦截次数：&0&
  GONE: 1941, // 这支商队已经离开
} as const;

/** A convoy from near by, just before it is robbed. */
export class EscortDetai extends ManagerBase<junxu1UI> {
  private _detail: EscortDetail | null = null;

  constructor() {
    super(junxu1UI);
  }

  protected override initManager(): void {
    this.follow({ [EscortCmd.RET_ESCORTDETAIINFO]: this._told });
    // A new day may begin, and the fog may lift.
    this.followOpen({ [EscortCmd.MSG_ESCORTPLAYERINFO]: this._renderLeft });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { _detail: detail, _ui } = this;
    // Without a convoy that has a quality there is nothing to draw, so the panel closes before any
    // field is read.
    if (!detail?.quality) {
      this.closeMe();
      return;
    }
    const { escort } = SysRef;
    const { getCurrencyStr, getLocalText } = StrTools;
    const { assistname, cardinfos, fightscore, headframeid, headid } = detail;
    _ui.labName.text = detail.playername;
    _ui.labCP.text = getCurrencyStr(Number(fightscore));
    FeatureTool.setPortrait(_ui.imgIcon, _ui.imgPortBorder, headid, headframeid);
    _ui.labLev.text = `${detail.playerlev}`;
    _ui.labVIPLev.text = vipText(detail.viplev);
    _ui.labClan.text = detail.clanname;
    UITools.showViewSwitcherByName(_ui.boxZhenfa1, `${detail.zhenfatype}`);
    _ui.labAssistName.text = assistname ? getLocalText(Words.HELPER, [assistname]) : getLocalText(Words.ALONE);
    // Nobody has to beat the helper.
    const [id, level] = HELPED;
    const help = StrTools.plain(StatusTpl.queryByID(id)?.[level]?.desc ?? '').replace('。', '');
    _ui.labAssistCp.text = assistname ? help : '';
    // Slots with a cardid of 0 are empty and must not reach heroOf.
    _ui.listCard.array = cardinfos.filter(({ cardid }) => cardid).map(({ cardid, cardlev }) => heroOf(cardid, cardlev));
    // Shared with the manager, which takes the loot to show from this row when the robbery is won.
    escort.tpl = TplTable.getTbl(EscortTpl).getTplInfo(detail.quality);
    _ui.listItem.array = escort.tpl?.lootItem ?? [];
    this._renderLeft();
  }

  private _renderLeft(): void {
    this._ui.labTip.text = StrTools.getLocalText(Words.LEFT, [SysRef.escort.robberiesLeft]);
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target !== this._ui.btnCha || !this._detail) return;
    SysRef.escort.rob(this._detail.playeronlyid);
    SysRef.escortMenu.closeMe();
    this.closeMe();
  }

  private _told({ detailInfo }: Reply<'31.121'>): void {
    // Kept even when it is null: a tap on btnCha then does nothing.
    this._detail = detailInfo;
    if (!detailInfo) return;
    if (detailInfo.quality) {
      this.openMe();
      return;
    }
    const { escort, escortMenu } = SysRef;
    // The map has to change first, since an open menu is redrawn from it below.
    escort.setEscoer(detailInfo.playeronlyid, null);
    SendMsgTools.messageLocalText(Words.GONE);
    if (escortMenu.isOpen) escortMenu.refreshArr(escort.escortSimple);
  }
}
