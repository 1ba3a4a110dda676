import type { CheckBox } from '#engine';
import { Box } from '#engine';
import { QueryTools, SendMsgTools } from '#game';
import type { Candidate } from './FestDiscJLManager';
import { FestDiscJLManager } from './FestDiscJLManager';
import { FestDiscTpl } from './FestDiscTpl';

const FULL = 534; // 这一档已经选满

/** Something that can be chosen for a plate. */
export class FestDiscJLItemCell extends Box<Candidate> {
  protected override onAwake(): void {
    super.onAwake();
    this._check.on('click', this, this._toggle);
  }

  override set dataSource(candidate: Candidate) {
    super.dataSource = candidate;
    if (!candidate) return;
    const { count, id } = candidate;
    this.nodes.ctn.dataSource = QueryTools.readItemTemplate({ dwBaseId: id, dwCount: count });
    this._check.selected = FestDiscJLManager.getMe().isPicked(candidate);
  }

  private _toggle(): void {
    const candidate = this.dataSource;
    const panel = FestDiscJLManager.getMe();
    const most = FestDiscTpl.all().find(({ type }) => type === candidate.type)?.itemNum ?? 0;
    if (panel.isPicked(candidate)) panel.SetGridArr(candidate, true);
    else if (panel.countOf(candidate.type) >= most) SendMsgTools.messageLocalText(FULL);
    else panel.SetGridArr(candidate, false);
    this._check.selected = panel.isPicked(candidate);
  }

  private get _check(): CheckBox {
    return this.nodes.checkMask;
  }
}
