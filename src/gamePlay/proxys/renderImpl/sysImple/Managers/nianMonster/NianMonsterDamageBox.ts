/*
 * Draws one row of the damage list: its gifts, the state of its box and two pieces of track. The
 * row brings its neighbours and states along, while the fill of the track is worked out from the
 * total damage at the time of drawing.
 */
import { Box } from '#engine';
import { canClaim } from '#game';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { ItemTool } from '../item/ItemTool';
import { NianMonsterTools } from './NianMonsterTools';
import type { TierRow } from './tierRows';
import { trackOf } from './tierRows';

/** A tier of damage with its gifts, and the track that leads through it. */
export class NianMonsterDamageBox extends Box<TierRow> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.getBox.on('click', this, () => {
      const { tpl, type } = this.dataSource;
      if (canClaim(this.dataSource)) NianMonsterTools.getBoxClick(type, tpl);
    });
  }

  override set dataSource(row: TierRow) {
    super.dataSource = row;
    if (!row) return;
    const { canGet, hasGet, nextTpl, preTpl, tpl, type } = row;
    // Claimed wins over claimable, so a row with both flags shows as claimed.
    UITools.showViewSwitcherByName(this.nodes.getBox, hasGet ? 'hasGet' : canGet ? 'canGet' : 'notGet');
    this.nodes.labPro.text = StrTools.getCurrencyStr(tpl.param1);
    this.nodes.listRwd.array = ItemTool.splitAsItems(tpl.rwd0).map((item) => ({
      item,
      got: hasGet,
    }));
    const { down, up } = trackOf(row, NianMonsterTools.getAlldamage(type));
    // The first tier has no track above it and the last none below, so the track ends at the outer
    // boxes. The fill is a scale: 0.5 draws half a bar.
    for (const [name, shows, filled] of [
      ['imgUp', !!preTpl, up],
      ['imgDown', !!nextTpl, down],
    ] as const) {
      this.nodes[`${name}Bg`].visible = shows;
      const bar = this.nodes[`${name}Prog`];
      bar.visible = shows;
      bar.scaleY = filled;
    }
    this.nodes.imgAv.visible = canGet;
  }
}
