/*
 * Maps three windows to functions that open them with fixed data; the arrow panel gets three
 * entries and a callback that does nothing.
 */
import { SysRef } from '#game';
import { GuyRotteTip } from './GuyRotteTip';
import { GuysFailPanel } from './GuysFailPanel';

const rottes = [
  { val2: 45, type: 1, value: 24 },
  { val2: 15, type: 2, value: 2 },
  { val2: 40, type: 1, value: 41 },
];

export default {
  GuyRotteTip: () => GuyRotteTip.getMe().open({ rottes, chosen: () => {} }),
  GuysFailPanel: () => GuysFailPanel.getMe().open({ id: 1 }),
  GuysManager: () => SysRef.guysManager.open(1),
};
