import type { Box, List } from '#engine';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { UITools } from '../../UITools';
import { EconomySrv } from '../economy/EconomySrv';
import { ReChargeTpl } from '../economy/ReChargeTpl';
import { MessageBox } from '../messageBox/MessageBox';
import type { RewardTpl } from './RewardTpl';

/** A row of the pass, usually the first of its round. */
export type Offer = Pick<RewardTpl, 'type' | 'grade' | 'rechargeid' | 'showRwd'> & {
  /** Whether it is bought, where the caller knows. */
  readonly pay?: boolean;
};

const WIDEST = 495;

/** As long as its rewards, up to the width of the panel. */
export function showRewards<C extends Box<ItemEntry>>(list: List<C>, rewards: readonly ItemEntry[]): void {
  list.array = rewards as typeof list.array;
  if (rewards.length) UITools.shrinkList(list, false, 0, WIDEST);
  else list.width = WIDEST;
  list.centerX = 0;
}

/** Starts the purchase, after the player has confirmed a warning if there is one. */
export function sellPass({ rechargeid }: Offer, warning: string, started: () => void): void {
  const goods = ReChargeTpl.queryByID(rechargeid);
  if (!goods)
    NetUtils.submitErrorInfo(['RewardBuy.btnBuy 错误日志:', '充值表中没有这一行', `${rechargeid}`].join('\n'));
  const start = (): void => {
    if (goods) EconomySrv.gotoPrepay(goods);
    started();
  };
  if (warning) MessageBox.showMsg(warning, start);
  else start();
}
