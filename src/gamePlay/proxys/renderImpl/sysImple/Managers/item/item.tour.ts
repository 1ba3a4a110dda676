import { ItemGetPanel } from './ItemGetPanel';

const items = [
  { dwBaseId: 701002, dwCount: 50 },
  { dwBaseId: 207005, dwCount: 3 },
  { dwBaseId: 521001, dwCount: 20 },
];

export default { ItemGetPanel: () => ItemGetPanel.showPanel(items) };
