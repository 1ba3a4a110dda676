/*
 * Shows one order and offers the step that its state allows: send, hurry or claim. Setting
 * dataSource fills in everything and ends with updateT, which the manager also calls each second
 * to move the runner and the clock without drawing the slip anew. Times, rewards and requests come
 * from the order manager, so the cell keeps no state of its own.
 */
import type { Sprite } from '#engine';
import { Box } from '#engine';
import { CardTool, SysRef, TimerServer } from '#game';
import { OrderSendPanel } from './OrderSendPanel';
import type { Order } from './orderRules';
import { OrderState } from './orderRules';

/** Where the runner's way begins. */
const FROM = 18;
/** Where the runner's way ends. */
const TO = 154;
const HOUR = 3600;

/** A slip on the board: an errand to send heroes on, one under way, or one that is done. */
export class OrderCell extends Box<Order> {
  protected override onAwake(): void {
    super.onAwake();
    const { btnGet, btnHurry, btnSend } = this.nodes;
    // The order is read at the tap and not when the listener is set, since a cell may be given
    // another order later; an empty cell ignores the tap.
    const tap = (button: Sprite, act: (order: Order) => void): void =>
      void button.on('click', this, () => this.dataSource && act(this.dataSource));
    tap(btnSend, (order) => OrderSendPanel.getMe().open(order.tpl));
    tap(btnGet, ({ tpl }) => SysRef.orderManager.claim([tpl.id]));
    tap(btnHurry, (order) => SysRef.orderManager.hurry(order));
  }

  override set dataSource(order: Order) {
    super.dataSource = order;
    if (!order) return;
    const { data, tpl } = order;
    // Qualities count from 1 and the pictures from 0, so quality 5 takes the last slip.
    this.nodes.imgSlip.skin = slips[tpl.quality - 1];
    this.nodes.imgCustomer.resID = `${tpl.customer}.png`;
    this.nodes.labName.text = tpl.name;
    this.nodes.labEnergy.text = `${tpl.energy}`;
    this.nodes.labStar.text = `${tpl.reqQua}`;
    this.nodes.listRwd.array = SysRef.orderManager.rewardsOf(tpl);
    const jobs = this.nodes.boxJobs;
    // The icons are named by job number, which ties them to the jobs of the order.
    for (const icon of jobs.children) icon.visible = tpl.jobs.includes(Number(icon.name));
    jobs.visible = data.state === OrderState.WAITING;
    this.nodes.btnSend.visible = data.state === OrderState.WAITING;
    this.nodes.btnGet.visible = data.state === OrderState.DONE;
    this.nodes.btnHurry.visible = data.state === OrderState.RUNNING;
    this.nodes.boxWay.visible = data.state === OrderState.RUNNING;
    // Whoever was given up meanwhile has no picture: another one of them carries it on, in the end the customer.
    const [runner] = data.heros.flatMap((id) => CardTool.getCard(id) ?? []);
    this.nodes.boxWay.nodes.runner.resID = `${runner?.Tpl.icon ?? tpl.customer}.png`;
    this.updateT();
  }

  /** What changes with time. */
  updateT(): void {
    const { dataSource: order } = this;
    // The manager ticks the cells of the list without looking at what they hold, so an empty one
    // must be let through.
    if (!order) return;
    const isRunning = order.data.state === OrderState.RUNNING;
    const { rest, share } = SysRef.orderManager.restOf(order);
    const time = this.nodes.labTime;
    time.text = isRunning
      ? TimerServer.formatByMiniSec('[hh]:[mm]:[ss]', rest * 1000, true)
      : lengthOf(SysRef.orderManager.timeOf(order.tpl));
    time.color = isRunning ? '#147558' : '#242424';
    const way = this.nodes.boxWay;
    // Halfway, at a share of 0.5, the runner stands at 18 + 136 * 0.5 = 86.
    way.nodes.runner.x = FROM + (TO - FROM) * share;
    way.nodes.done.width = Math.max(1, (TO - FROM) * share);
  }
}

const slips = [
  'ui/order/slip1.webp',
  'ui/order/slip2.webp',
  'ui/order/slip3.webp',
  'ui/order/slip4.webp',
  'ui/order/slip5.webp',
];

/**
 * 1800 seconds give 30分 and 5400 give 1.5小时; Number drops a trailing zero, so 7200 give 2小时 and
 * not 2.0.
 */
const lengthOf = (seconds: number): string =>
  seconds < HOUR ? `${Math.round(seconds / 60)}分` : `${Number((seconds / HOUR).toFixed(1))}小时`;
