/*
 * Opens the plan for the tour, with 1 as its argument.
 */
import { InvestPlan } from './InvestPlan';

export default { InvestPlan: () => InvestPlan.getMe().open(1) };
