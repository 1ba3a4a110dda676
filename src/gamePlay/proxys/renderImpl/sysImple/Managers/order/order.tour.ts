import { SysRef } from '#game';
import { until } from '#test/walk/waiting';
import { AutoUseYBPanel } from './AutoUseYBPanel';
import { OrderSendPanel } from './OrderSendPanel';
import { OrderTpl } from './OrderTpl';
import { PreAutoPanel } from './PreAutoPanel';

const LARGE = 301;

export default {
  OrderManager: async () => {
    SysRef.orderManager.openMe();
    await until(() => SysRef.orderManager.isOpen);
    const [, order] = SysRef.orderManager.uiLoader!.view!.listOrder.array;
    OrderSendPanel.getMe().open(order.tpl);
    await until(() => OrderSendPanel.getMe().isOpen);
    const { btnAutoSend, btnSend } = OrderSendPanel.getMe().uiLoader!.view!;
    btnAutoSend.emit('click', null as never);
    btnSend.emit('click', null as never);
  },
  OrderSendPanel: () => OrderSendPanel.getMe().open(OrderTpl.queryByID(LARGE)!),
  AutoUseYBPanel: () => AutoUseYBPanel.getMe().open({ index: 4 }),
  PreAutoPanel: () => PreAutoPanel.getMe().open({ index: 4 }),
};
