import { PfApi } from '#src/pf/PfApi';

/** The channel takes money. */
export const canBuy = (): boolean => PfApi.getMe().canPay();
