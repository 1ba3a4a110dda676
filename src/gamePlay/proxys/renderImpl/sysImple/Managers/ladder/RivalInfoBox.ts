import { Box } from '#engine';
import { ModelBox, modelOf, StrTools, SysRef, setTexts, Texts } from '#game';
import type { pbSimpleRankInfoEx } from '#netData';
import { LadderQuery } from './ladderRules';
import { shownName } from './names';
import { RivalPartnerPanel } from './RivalPartnerPanel';

/** Somebody to challenge, or an empty place. */
type LadderRival = pbSimpleRankInfoEx | { readonly nobody: true };

export class RivalInfoBox extends Box<LadderRival> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._challenge);
  }

  override set dataSource(rival: LadderRival) {
    super.dataSource = rival;
    if (!rival) return;
    const basemsg = 'nobody' in rival ? null : rival.basemsg;
    const { getCurrencyStr, getLocalText } = StrTools;
    const labels = {
      labName: basemsg ? shownName(basemsg) : getLocalText(Texts.NOBODY_YET),
      labCP: basemsg ? getLocalText(Texts.POWER, [getCurrencyStr(Number(basemsg.fightscore))]) : '',
    };
    setTexts(this.nodes, labels);
    const place = this.nodes.boxRank;
    place.visible = !!basemsg;
    place.nodes.labRank.text = basemsg ? `${basemsg.rank + 1}` : '';
    const model = this.nodes.boxModel;
    // Nobody keeps the figure of who stood here.
    model.visible = !!basemsg?.bodyid;
    if (basemsg?.bodyid) model.getComponent(ModelBox).show(modelOf({ look: basemsg.bodyid }));
  }

  private _challenge(): void {
    const rival = this.dataSource;
    if (!rival || 'nobody' in rival || !rival.basemsg) return;
    const { botid: parm2, onlyid: parm3, rank: parm1 } = rival.basemsg;
    if (rival.cards.length) RivalPartnerPanel.getMe().showPanel(rival);
    else SysRef.sendRpcNotice('31.20', { querytype: LadderQuery.QT_FIGHT, parm1, parm2, parm3 });
  }
}
