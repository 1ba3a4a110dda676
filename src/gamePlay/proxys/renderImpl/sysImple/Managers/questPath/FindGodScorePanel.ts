import { MilestonePanel } from './MilestonePanel';

/** What footprints bring. */
export class FindGodScorePanel extends MilestonePanel {}
