import type { Box, List } from '#engine';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';
import { UITools } from '../../UITools';
import { EconomySrv } from '../economy/EconomySrv';
import { ReChargeTpl } from '../economy/ReChargeTpl';
import { MessageBox } from '../messageBox/MessageBox';
import { Keepsakes } from '../ware/Keepsakes';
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

/** Says of skins and the like that the player has them: a second one is of no use. */
function ownedIn({ showRwd }: Offer): string {
  const names = showRwd
    .filter(({ dwBaseId }) => Keepsakes.has(dwBaseId))
    .map(({ dwBaseId }) => ItemTpl.queryByID(dwBaseId)?.name);
  return names.length ? `奖励里的${names.join('、')}你已经有了，还要购买吗？` : '';
}

/** Starts the purchase, after the player has confirmed a warning if there is one. */
export function sellPass(offer: Offer, warning: string, started: () => void): void {
  const { rechargeid } = offer;
  const doubts = [warning, ownedIn(offer)].filter(Boolean).join('<br/>');
  const goods = ReChargeTpl.queryByID(rechargeid);
  if (!goods)
    NetUtils.submitErrorInfo(['RewardBuy.btnBuy 错误日志:', '充值表中没有这一行', `${rechargeid}`].join('\n'));
  const start = (): void => {
    if (goods) EconomySrv.gotoPrepay(goods);
    started();
  };
  if (doubts) MessageBox.showMsg(doubts, start);
  else start();
}
