import { SysRef } from '#game';
import { AutoUseYBPanel } from './AutoUseYBPanel';
import { OrderSendPanel } from './OrderSendPanel';
import { OrderTpl } from './OrderTpl';
import { PreAutoPanel } from './PreAutoPanel';

const LARGE = 301;

export default {
  OrderManager: async () => {
    SysRef.orderManager.openMe();
    while (!SysRef.orderManager.isOpen) await new Promise((done) => setTimeout(done, 50));
    const [, order] = SysRef.orderManager.uiLoader!.view!.listOrder.array;
    OrderSendPanel.getMe().open(order.tpl);
    while (!OrderSendPanel.getMe().isOpen) await new Promise((done) => setTimeout(done, 50));
    const { btnAutoSend, btnSend } = OrderSendPanel.getMe().uiLoader!.view!;
    btnAutoSend.emit('click', null as never);
    btnSend.emit('click', null as never);
  },
  OrderSendPanel: () => OrderSendPanel.getMe().open(OrderTpl.queryByID(LARGE)!),
  AutoUseYBPanel: () => AutoUseYBPanel.getMe().open({ index: 4 }),
  PreAutoPanel: () => PreAutoPanel.getMe().open({ index: 4 }),
};
