import { ItemGetPanel } from './ItemGetPanel';

const items = [701002, 207005, 521001, 100105, 209102, 110130, 206006].map((dwBaseId, i) => ({
  dwBaseId,
  dwCount: (i * 7) % 30,
}));

export default {
  ItemGetPanel: () =>
    ItemGetPanel.getMe().showPanel(items, {
      callBack: () => {},
      btnDesc: '再抽一次',
      price: { id: 209102, amount: 10 },
    }),
};
