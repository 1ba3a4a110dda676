import { host } from '#engine';
import type { GameSide } from './GameSide';

/** Opens the page where an order is paid. When the order took so long that the browser holds that back, another tap opens it. */
export function openPayment(url: string, game: Pick<GameSide, 'ask'>): void {
  if (host.open(url)) return;
  const text = '浏览器拦住了付款页面，点一下就能打开。';
  game.ask({ title: '付款', text, label: '去付款' }, () => host.open(url));
}
