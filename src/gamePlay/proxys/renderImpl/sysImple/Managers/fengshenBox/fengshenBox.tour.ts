/*
 * Opens each panel of the box directly; the two dialogs get fixed arguments, so nothing has to be
 * drawn or paid first.
 */
import { SysRef } from '#game';
import { FengshenBoxRwdPanel } from './FengshenBoxRwdPanel';
import { FenShenBoxPreview } from './FenShenBoxPreview';

const gifts = [209103, 206071, 208102].map((itemid) => ({ itemid, itemcount: 2 }));

export default {
  FengshenBoxManager: () => SysRef.fengshenBoxManager.openMe(),
  FenShenBoxPreview: () => FenShenBoxPreview.getMe().showPanel(64670001),
  FengshenBoxRwdPanel: () => FengshenBoxRwdPanel.getMe().showPanel(gifts, true, true, { type: 2, value: 50 }),
};
