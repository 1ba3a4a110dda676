import type { CountComp } from '#game';
import { WealthType } from '#game';

/** Beside gold and jade, which always show: what pays for the goods in sight. */
export function showPurse({ purse }: { readonly purse: CountComp }, id = 0): void {
  purse.visible = id > 0 && id !== WealthType.GOLD && id !== WealthType.YB;
  if (purse.visible) purse.id = id;
}
