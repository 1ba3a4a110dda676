import type { Label, PointerInput } from '#engine';
import { Box } from '#engine';
import { HTMLColor, MyLogicData, StrTools, SysRef, Texts } from '#game';
import type { stClanSynopsisForApply } from '#netData';

const UNMET = '#cf4343';
/** A guild keeps its own. */
const FLAGS = [
  'icon/banner_1.png',
  'icon/banner_15.png',
  'icon/banner_8.png',
  'icon/banner_10.png',
  'icon/banner_6.png',
  'icon/banner_18.png',
  'icon/banner_3.png',
  'icon/banner_13.png',
  'icon/banner_22.png',
];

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
    this.nodes.imgFlag.skin = FLAGS[Number(ClanInfo.clanID) % FLAGS.length];
    this._write(
      this.nodes.name,
      `${StrTools.asWritten(ClanInfo.strClanName)}（${getLocalText(Texts.LEVEL, [ClanInfo.clanLevel])}）`,
    );
    this._write(this.nodes.master, StrTools.asWritten(ClanInfo.strClanMasterName));
    this._write(this.nodes.num, `${ClanInfo.clanMember}/${ClanInfo.clanMemberMax}`);
    this._write(this.nodes.condi1, levLimit > 1 ? `需${getLocalText(Texts.LEVEL, [levLimit])}` : '', isGrown);
    this._write(
      this.nodes.condi2,
      combatLimit ? getLocalText(Texts.POWER, [getCurrencyStr(combatLimit)]) : '',
      isStrong,
    );
    const button = this.nodes.btnApply;
    const isFull = ClanInfo.clanMember >= ClanInfo.clanMemberMax;
    button.label = apply ? '撤回' : isFull ? '已满' : '加入';
    button.disabled = !apply && (isFull || !isStrong || !isGrown);
  }

  private _write(label: Label, text: string, isMet?: boolean): void {
    label.text = text;
    if (isMet !== undefined) label.color = isMet ? HTMLColor.NORMAL_NEW_BROWN : UNMET;
  }

  private _apply(event: PointerInput): void {
    event.stopPropagation();
    const { apply, ClanInfo } = this.dataSource;
    SysRef.sendRpcNotice(apply ? '6.30' : '6.6', { clanID: Number(ClanInfo!.clanID) });
  }
}
