/*
 * Opens each panel of the board in a state worth looking at. The keys name the panels, and the
 * functions bring them up; the smaller questions go through `asked`, which has the board open
 * before they appear over it. The board's own entry also sends heroes out, so that it shows an
 * errand under way.
 */
import { SysRef } from '#game';
import { opened } from '#test/walk/opened';
import { until } from '#test/walk/waiting';
import { AutoUseYBPanel } from './AutoUseYBPanel';
import { OrderAutoPanel } from './OrderAutoPanel';
import { OrderSendPanel } from './OrderSendPanel';
import { OrderTpl } from './OrderTpl';
import { PreAutoPanel } from './PreAutoPanel';

const LARGE = 301;

/** The board asks. */
const asked = (ask: () => void) => async () => {
  await opened(SysRef.orderManager);
  ask();
};

export default {
  OrderManager: async () => {
    SysRef.orderManager.openMe();
    await until(() => SysRef.orderManager.isOpen);
    const [, order] = SysRef.orderManager.uiLoader!.view!.listOrder.array;
    OrderSendPanel.getMe().open(order.tpl);
    // The buttons are taken from the loaded view, which is asserted to exist, so the panel has to
    // be open first.
    await until(() => OrderSendPanel.getMe().isOpen);
    const { btnAutoSend, btnSend } = OrderSendPanel.getMe().uiLoader!.view!;
    btnAutoSend.emit('click', null as never);
    btnSend.emit('click', null as never);
  },
  OrderSendPanel: () => OrderSendPanel.getMe().open(OrderTpl.queryByID(LARGE)!),
  OrderAutoPanel: asked(() => OrderAutoPanel.getMe().openMe()),
  AutoUseYBPanel: asked(() => AutoUseYBPanel.getMe().open({ index: 4 })),
  PreAutoPanel: asked(() => PreAutoPanel.getMe().open({ index: 4 })),
};
