import type { Button } from '#engine';
import { Box } from '#engine';
import { StrTools, SysRef, Texts } from '#game';
import { AdventureAsk } from './AdventureAsk';
import type { AdventureRoundTpl } from './AdventureRoundTpl';
import { canClaim } from './adventureRules';

const ROUND = 363; // 第&0&圈

/** The reward of a round. */
export class AdventureRoundRewardCell extends Box<AdventureRoundTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this._button.on('click', this, () => SysRef.adventureBoard.ask(AdventureAsk.ROUND_REWARD, this.dataSource.id));
  }

  override set dataSource(row: AdventureRoundTpl) {
    super.dataSource = row;
    if (!row) return;
    const { currentReward: claimed, currentRound: rounds } = SysRef.adventureBoard;
    const { _button } = this;
    const canGet = canClaim(row, rounds, claimed);
    const words = this.nodes.txtBox;
    this.nodes.listRound.array = [...row.reward];
    words.nodes.desc.text = StrTools.getLocalText(ROUND, [row.id]);
    words.nodes.progress.text = `${Math.min(rounds, row.id)}/${row.id}`;
    _button.label = StrTools.getLocalText(claimed.includes(row.id) ? Texts.CLAIMED : Texts.CLAIM);
    _button.disabled = !canGet;
    _button.getChildByName('imgRed')!.visible = canGet;
  }

  private get _button(): Button {
    return this.nodes.btnGet;
  }
}
