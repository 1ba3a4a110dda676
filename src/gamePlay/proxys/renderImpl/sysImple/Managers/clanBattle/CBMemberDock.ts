/*
 * Draws one member's place with model, position, power and stars, and reports a click to
 * CBMatchPanel. Without a member the place is hidden.
 */
import { Box } from '#engine';
import { ModelBox, modelOf, StrTools, setTexts } from '#game';
import { CBMatchPanel } from './CBMatchPanel';
import type { BattleMember } from './matchOf';

/** Somebody's place on the court, or an empty one. */
export class CBMemberDock extends Box<BattleMember | null> {
  protected override onAwake(): void {
    super.onAwake();
    // The member is read at the click, so a dock that was filled anew reports whoever stands there
    // now.
    this.on('click', this, () => this.dataSource && CBMatchPanel.getMe().memSelected(this.dataSource));
  }

  override set dataSource(member: BattleMember | null) {
    super.dataSource = member;
    this.visible = !!member;
    if (!member) return;
    const { headId, index, name, power, starVal } = member;
    this.nodes.model.getComponent(ModelBox).show(modelOf({ look: headId }));
    const texts = { labPos: `${index + 1}`, labName: name, labCP: StrTools.getCurrencyStr(power) };
    setTexts(this.nodes, texts);
    // With a starVal of 2, star0 and star1 are lit and star2 is gray.
    for (const i of [0, 1, 2] as const) this.nodes[`star${i}`].gray = i >= starVal;
  }
}
