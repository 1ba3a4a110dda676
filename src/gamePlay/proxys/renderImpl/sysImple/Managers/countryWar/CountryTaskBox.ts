import { Box } from '#engine';
import { codeSkin, StrTools, SysRef, Texts } from '#game';
import { CountryOperType } from './CountryOperType';
import type { CountryTask } from './TaskPanel';
import { TaskPanel } from './TaskPanel';

export class CountryTaskBox extends Box<CountryTask> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, this._tapped);
  }

  override set dataSource(task: CountryTask) {
    super.dataSource = task;
    if (!task) return;
    const { canGet, got, progress, tpl } = task;
    const button = this.nodes.btnGet;
    this.nodes.rwd.array = [...tpl.rwd];
    this.nodes.labPro.text = `${Math.min(tpl.count, progress)}/${tpl.count}`;
    this.nodes.desc.innerHTML = StrTools.formatHTML(tpl.desc, '#242424', 22);
    button.label = StrTools.getLocalText(got ? Texts.CLAIMED : canGet ? Texts.CLAIM : Texts.GO);
    button.skin = codeSkin(got || canGet ? 'sbtn_red.png' : 'sbtn_blue.png');
    button.disabled = got;
  }

  private _tapped(): void {
    const { canGet, tpl } = this.dataSource;
    if (canGet) SysRef.sendRpcNotice('31.158', { qType: CountryOperType.REQ_TASK, parm1: tpl.index });
    else TaskPanel.getMe().closeMe();
  }
}
