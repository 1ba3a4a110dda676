/*
 * Draws one reward of a pass's paid side and wires up what a tap on it does. Assigning a reward
 * sets the state images first. Then either the call to choose stands alone, because the pass still
 * waits for the player's choice, or the item icon is filled and given a claim handler. Claims go
 * to the server as 13.38 with type and order, while choosing is handed to the manager of the pass.
 */
import type { Label, Sprite } from '#engine';
import { Box } from '#engine';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { setTexts, setVisible } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { SysRef } from '../../SysRef';
import type { GridEntry } from '../grid/GridItem';
import { neighbours } from './passSources';
import { RewardType } from './RewardType';

/** A reward of the paid side. */
export interface PaidReward extends ItemEntry {
  readonly lock: boolean;
  readonly hasGet?: boolean;
  readonly hasEff?: boolean;
  readonly canGetAward: boolean;
  /** Its row of the pass. */
  readonly config: { readonly type: number; readonly order: number } | null;
  readonly otherConfig?: object | null;
  /** Of passes where the player chooses: that has been done. */
  readonly hasChoose?: boolean;
  readonly first?: boolean;
  readonly got?: boolean;
}

interface Parts {
  readonly imgBuy: Sprite;
  readonly lock: Sprite;
  readonly act: Sprite;
  readonly effget: Sprite;
  readonly imgState?: Sprite;
  readonly got?: Sprite;
  readonly labName?: Label;
}

const { FASHION_REWARD, HUNDRED, HUNDRED2, OP_REWARD } = RewardType;

/** Shows it with its state. A tap claims its row, or explains the item. */
export class ZhanLingRwdItem extends Box<PaidReward> {
  override set dataSource(reward: PaidReward) {
    super.dataSource = reward;
    if (!reward) return;
    // A missing hasChoose counts as chosen, so passes without a choice show their item at once.
    // got gets no default, because the icon below falls back to hasGet while it is undefined.
    const { canGetAward, config, first = false, got, hasChoose = true, hasEff = false, hasGet = false, lock } = reward;
    // A null config gives type 0, which is neither of the two kinds, so the item is drawn in that
    // case.
    const mustChoose = !hasChoose && [OP_REWARD, FASHION_REWARD].includes(config?.type ?? 0);
    const parts: Parts = this.nodes;
    setVisible(parts, {
      imgBuy: mustChoose,
      imgState: first,
      lock: lock && !mustChoose,
      act: hasGet,
      effget: hasEff,
      got: got ?? false,
    });
    this.nodes.imgBuy.on('click', this, this._choose);
    const icon = this.nodes.ctn;
    icon.visible = !mustChoose;
    if (mustChoose) return;
    icon.dataSource = reward as GridEntry;
    // got wins even when it is false: with got false and hasGet true the icon receives false.
    icon.setLockState(got ?? hasGet);
    icon.isFun = canGetAward && !lock;
    icon.clickFunc(() => this._claim());
    setTexts(parts, { labName: icon.info?.baseInfo?.name ?? '' });
  }

  private _claim(): void {
    const { config, otherConfig } = this.dataSource ?? {};
    if (!config) {
      this._reportMissing();
      return;
    }
    const { order, type } = config;
    // With an otherConfig a tap claims in the two HUNDRED kinds alone; without one RewardType
    // decides. So type 9 claims without an otherConfig but not with one, and type 15 claims either
    // way.
    const claims = otherConfig ? [HUNDRED, HUNDRED2].includes(type) : RewardType.getCanGetSuperAwardByOnClick(type);
    if (claims) SysRef.sendRpcNotice('13.38', { type, order });
  }

  private _choose(): void {
    const type = this.dataSource?.config?.type;
    if (!type) this._reportMissing();
    else if (type === OP_REWARD) neighbours.optionReward?.openChoose();
    else if (type === FASHION_REWARD) neighbours.fashionReward?.openChoose();
  }

  private _reportMissing(): void {
    const lines = ['ZhanLingRwdItem 错误日志:', 'config is missing', `[dataSource]${JSON.stringify(this.dataSource)}`];
    NetUtils.submitErrorInfo(lines.join('\n'));
  }
}
