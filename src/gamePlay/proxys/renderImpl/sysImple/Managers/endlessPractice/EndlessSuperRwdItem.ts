import { Box, Button, Label, List, ProgressBar } from '#engine';
import type { ItemRecord } from '#game';
import { StrTools, SysRef } from '#game';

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

const GOT = 364; // 已领取
const GET = 365; // 领取
const WAVE = 1002; // 第&0&波

export class EndlessSuperRwdItem extends Box<SuperRwd> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnGo')!.on('click', this, () => {
      const { canGet, hasGet, index } = this.dataSource!;
      if (canGet && !hasGet) SysRef.sendRpcNotice('13.9', { index });
    });
    this.getChildByName('btnGo1')!.on('click', this, () => this.dataSource!.close());
  }

  override set dataSource(entry: SuperRwd) {
    super.dataSource = entry;
    if (!entry) return;
    const { canGet, curWave, hasGet, index, rwd } = entry;
    const claim = this.getChildByName('btnGo', Button)!;
    claim.visible = canGet;
    claim.disabled = hasGet;
    claim.label = StrTools.getLocalText(hasGet ? GOT : GET);
    this.getChildByName('imgTip')!.visible = canGet && !hasGet;
    this.getChildByName('btnGo1')!.visible = !canGet;
    this.getChildByName('labFloor', Label)!.text = canGet ? '' : `还差 ${index - curWave} 波`;
    this.getChildByName('labDesc', Label)!.text = `${Math.min(curWave, index)}/${index}`;
    this.getChildByName('labDesc2', Label)!.text = StrTools.getLocalText(WAVE, [index]);
    this.getChildByName('prog', ProgressBar)!.value = Math.min(1, curWave / index);
    this.getChildByName('listRwd', List)!.array = rwd.map((ctn) => ({ ctn }));
  }
}
