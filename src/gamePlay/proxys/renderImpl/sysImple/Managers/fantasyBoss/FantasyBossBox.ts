import { Box } from '#engine';
import { ModelBox, StrTools, SysRef, Texts } from '#game';
import { FantasyBossFightPanel } from './FantasyBossFightPanel';
import type { FantasyBossTpl } from './FantasyBossTpl';
import { FloorFlag, has } from './floorFlags';

/** A floor of the dream: what its boss leaves, and after that what can be had besides. */
export class FantasyBossBox extends Box<FantasyBossTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () => FantasyBossFightPanel.getMe().open(this.dataSource));
  }

  override set dataSource(row: FantasyBossTpl) {
    super.dataSource = row;
    if (!row) return;
    const { addRwds, floor, killRwds, modelId } = row;
    const flags = SysRef.fantasyBossManager.flagsOf(floor);
    const isKilled = has(flags, FloorFlag.KILLED);
    this.nodes.lalFloor.text = `【${StrTools.getLocalText(Texts.FLOOR, [floor])}】`;
    this.nodes.den.nodes.boxModel.getComponent(ModelBox).show(modelId);
    this.nodes.imgKill.visible = isKilled;
    this.nodes.btnGet.nodes.imgDot.visible = !isKilled;
    this.nodes.listItem.array = (isKilled ? addRwds : killRwds).map((item) => ({
      item,
      got: isKilled && has(flags, FloorFlag.BOUGHT),
    }));
  }
}
