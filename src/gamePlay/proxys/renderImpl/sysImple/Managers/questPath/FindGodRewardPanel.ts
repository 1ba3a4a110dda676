import { MilestonePanel } from './MilestonePanel';

/** What recharges bring on the way. */
export class FindGodRewardPanel extends MilestonePanel {}
