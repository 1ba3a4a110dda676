/*
 * Lays out the window of the best three, with a line on how often one may worship.
 */
import { ArenaTop3Box } from '#classes';
import { PodiumPanel } from '#kit';

export default (
  <PodiumPanel title="三甲" as={ArenaTop3Box} honours sheet={110}>
    <label height={30} tone="soft" textAlign="center" text="每天可以向每位膜拜一次，沾一点剑气" />
  </PodiumPanel>
);
