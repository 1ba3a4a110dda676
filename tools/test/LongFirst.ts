import type { TestSpecification } from 'vitest/node';
import { BaseSequencer } from 'vitest/node';

/** Each of them takes a minute or more: whoever begins one last waits for it alone. */
const LONG =
  /\/(hostile|breeze|gale|squall|storm|pace|reach|reward|threeRealms|cardReward|monthFund|clanBattle|kingsRoad)\.test\.ts$/;

/** Begins with the files that take longest. */
export class LongFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const sorted = await super.sort(files);
    const isLong = ({ moduleId }: TestSpecification): boolean => LONG.test(moduleId);
    return [...sorted.filter(isLong), ...sorted.filter((file) => !isLong(file))];
  }
}
