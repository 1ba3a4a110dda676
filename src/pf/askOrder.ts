import { HttpRequest, host, onReset } from '#engine';
import type { Goods } from './hostTypes';
import { orderFailed } from './orderFailed';
import { readReply } from './readReply';
import { refusalOf } from './refusalOf';

/** Rows of the recharge table whose order has no answer yet. */
const underWay = new Set<number>();

/**
 * Asks a service for an order, which `answered` gets; players read why there is none. On a slow line, another tap is no
 * wish to pay twice.
 */
export function askOrder(
  { id }: Goods,
  url: string,
  body: string,
  answered: (reply: string) => void,
  headers?: Readonly<Record<string, string>>,
): void {
  if (underWay.has(id)) return;
  underWay.add(id);
  // Never tried again by itself: each try is an order.
  const request = new HttpRequest();
  request.once('complete', request, (reply) => {
    underWay.delete(id);
    const refusal = refusalOf(readReply(`${reply}`));
    if (refusal) host.alert(refusal);
    else answered(`${reply}`);
  });
  request.once('error', request, () => {
    underWay.delete(id);
    orderFailed();
  });
  request.send(url, body, 'post', 'text', headers);
}

onReset(() => underWay.clear());
