import { Box } from '#engine';
import { claimLabel } from '#src/game/orv/render/sysTools/utils/claimLabel';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { EconomySrv } from '../economy/EconomySrv';
import type { ReChargeTpl } from '../economy/ReChargeTpl';
import type { GrowthGiftTpl } from './GrowthGiftTpl';

/** A star of the chosen hero, and what it opens. */
export interface GrowthTier {
  readonly tpl: GrowthGiftTpl;
  readonly preTpl: GrowthGiftTpl | null;
  readonly nextTpl: GrowthGiftTpl | null;
  readonly freeGot: boolean;
  /** The hero has the star. */
  readonly canGet: boolean;
  /** Packs that can still be bought. */
  readonly lastNum: number;
  readonly recharge: ReChargeTpl | null;
  /** It is locked: only then can anything be had. */
  readonly isLocked: boolean;
  /** Takes the gifts of all stars that the hero has, so many. */
  claim(): void;
  readonly gifts: number;
}

const LEFT = 64656000; // 还可购买&0&次

/** Its free gift, and its pack. */
export class GrowthTierCell extends Box<GrowthTier> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnFree.on('click', this, () => this.dataSource.claim());
    this.nodes.btnCost.on('click', this, this.btnBuyCall);
  }

  override set dataSource(tier: GrowthTier) {
    super.dataSource = tier;
    if (!tier) return;
    const { canGet, freeGot, gifts, isLocked, lastNum, recharge, tpl } = tier;
    this.nodes.htmlDesc.innerHTML = StrTools.formatHTML(tpl.desc);
    this.nodes.labLeft.text = StrTools.getLocalText(LEFT, [lastNum]);
    this.nodes.listFree.array = tpl.freeReward.map((item) => ({ item, got: freeGot }));
    this.nodes.listCost.array = tpl.payReward.map((item) => ({ item, got: lastNum <= 0 }));
    const { btnCost: cost, btnFree: free } = this.nodes;
    free.label = freeGot ? StrTools.getLocalText(Texts.CLAIMED) : claimLabel(gifts);
    free.disabled = freeGot || !canGet || !isLocked;
    free.visible = freeGot || canGet;
    cost.label = lastNum > 0 ? tpl.sPrice : StrTools.getLocalText(Texts.BOUGHT);
    cost.disabled = this.btnBuyDisable;
    this.nodes.imgTip.visible = !free.disabled;
    this.nodes.imgTipPack.visible = lastNum > 0 && canGet && isLocked && recharge?.needMoney === 0;
  }

  protected get btnBuyDisable(): boolean {
    const { canGet, isLocked, lastNum } = this.dataSource;
    return lastNum <= 0 || !canGet || !isLocked;
  }

  protected btnBuyCall(): void {
    const { recharge } = this.dataSource;
    if (recharge) EconomySrv.gotoPrepay(recharge);
  }
}
