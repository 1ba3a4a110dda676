import { Box } from '#engine';
import type { ItemRecord } from '#game';
import { StrTools, SysRef, Texts } from '#game';

/** A wave that gives something once. */
export interface SuperRwd {
  readonly index: number;
  /** The best wave so far. */
  readonly curWave: number;
  readonly rwd: readonly ItemRecord[];
  readonly hasGet: boolean;
  readonly canGet: boolean;
  close(): void;
}

const WAVE = 1002; // 第&0&波

export class EndlessSuperRwdItem extends Box<SuperRwd> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGo.on('click', this, () => {
      const { canGet, hasGet, index } = this.dataSource;
      if (canGet && !hasGet) SysRef.sendRpcNotice('13.9', { index });
    });
    this.nodes.btnGo1.on('click', this, () => this.dataSource.close());
  }

  override set dataSource(entry: SuperRwd) {
    super.dataSource = entry;
    if (!entry) return;
    const { canGet, curWave, hasGet, index, rwd } = entry;
    const claim = this.nodes.btnGo;
    claim.visible = canGet;
    claim.disabled = hasGet;
    claim.label = StrTools.getLocalText(hasGet ? Texts.CLAIMED : Texts.CLAIM);
    this.nodes.imgTip.visible = canGet && !hasGet;
    this.nodes.btnGo1.visible = !canGet;
    this.nodes.labFloor.text = canGet ? '' : `还差 ${index - curWave} 波`;
    this.nodes.labDesc.text = `${Math.min(curWave, index)}/${index}`;
    this.nodes.labDesc2.text = StrTools.getLocalText(WAVE, [index]);
    this.nodes.prog.value = Math.min(1, curWave / index);
    this.nodes.listRwd.array = rwd.map((ctn) => ({ ctn }));
  }
}
