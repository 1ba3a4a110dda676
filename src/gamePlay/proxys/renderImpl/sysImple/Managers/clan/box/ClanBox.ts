import type { PointerInput } from '#engine';
import { Box, Label } from '#engine';
import { HTMLColor, MyLogicData, StrTools, SysRef, Texts } from '#game';
import type { stClanSynopsisForApply } from '#netData';

const UNMET = '#cf4343';

/** A guild that the player may join. */
export class ClanBox extends Box<stClanSynopsisForApply> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnApply.on('click', this, this._apply);
  }

  override set dataSource(guild: stClanSynopsisForApply) {
    super.dataSource = guild;
    if (!guild?.ClanInfo) return;
    const { getCurrencyStr, getLocalText } = StrTools;
    const { apply, ClanInfo, combatLimit, levLimit } = guild;
    const isStrong = MyLogicData.getCP() >= combatLimit;
    const isGrown = MyLogicData.getLevel() >= levLimit;
    this._write(
      'name',
      `${StrTools.asWritten(ClanInfo.strClanName)}（${getLocalText(Texts.LEVEL, [ClanInfo.clanLevel])}）`,
    );
    this._write('master', StrTools.asWritten(ClanInfo.strClanMasterName));
    this._write('num', `${ClanInfo.clanMember}/${ClanInfo.clanMemberMax}`);
    this._write('condi1', levLimit > 1 ? getLocalText(Texts.LEVEL, [levLimit]) : '', isGrown);
    this._write('condi2', combatLimit ? getLocalText(Texts.POWER, [getCurrencyStr(combatLimit)]) : '', isStrong);
    const button = this.nodes.btnApply;
    const isFull = ClanInfo.clanMember >= ClanInfo.clanMemberMax;
    button.label = apply ? '撤回' : isFull ? '已满' : '加入';
    button.disabled = !apply && (isFull || !isStrong || !isGrown);
  }

  private _write(name: string, text: string, isMet?: boolean): void {
    const label = this.getChildByName(name, Label)!;
    label.text = text;
    if (isMet !== undefined) label.color = isMet ? HTMLColor.NORMAL_NEW_BROWN : UNMET;
  }

  private _apply(event: PointerInput): void {
    event.stopPropagation();
    const { apply, ClanInfo } = this.dataSource;
    SysRef.sendRpcNotice(apply ? '6.30' : '6.6', { clanID: Number(ClanInfo!.clanID) });
  }
}
