import { Box } from '#engine';
import { FeatureTool, StrTools, SysRef, Texts } from '#game';
import type { stInviteMsg } from '#netData';

/** Somebody who wants to join, with an officer's answers. */
export class ClanApplyBox extends Box<stInviteMsg> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnYes.on('click', this, () => this._decide('6.9'));
    this.nodes.btnNo.on('click', this, () => this._decide('6.34'));
  }

  override set dataSource(applicant: stInviteMsg) {
    super.dataSource = applicant;
    if (!applicant) return;
    const { headId, level, scoreVal, szInviteName } = applicant;
    this.nodes.imgIcon.skin = FeatureTool.getIcon(headId);
    this.nodes.labLev.text = `${level}`;
    this.nodes.labName.text = StrTools.asWritten(szInviteName);
    this.nodes.labCP.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCpStr(Number(scoreVal))]);
  }

  private _decide(cmd: '6.9' | '6.34'): void {
    SysRef.sendRpcNotice(cmd, { onlyid: String(this.dataSource.onlyid) });
    SysRef.sendRpcNotice('6.28');
    SysRef.sendRpcNotice('6.7', {});
  }
}
