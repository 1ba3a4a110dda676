/*
 * Brings the views of the stories on screen by name. Entries that take time resolve once there is
 * something to see.
 */
import { localStore } from '#engine';
import { MyLogicData, SysRef } from '#game';
import { pause } from '#test/walk/waiting';
import { StorySpeakPanel } from './StorySpeakPanel';
import { StoryTpl } from './StoryTpl';

const OPENING = 100;

export default {
  Opening: () => SysRef.storyManager.playOpening(() => {}),
  StoryField: async () => {
    SysRef.storyField.play(OPENING);
    // Until it has begun.
    await pause(3500);
  },
  StorySpeakPanel: () => {
    const step = StoryTpl.stepsOf(OPENING).find(({ words }) => words)!;
    StorySpeakPanel.getMe().speak(step, () => {});
  },
  /** Somebody at the ferry has lost his voice. */
  Plot: async () => {
    // Scenes begin once for each role. Without this, one seen before wouldn't start, and the loop
    // below would never end.
    localStore.set(`${MyLogicData.roleOnlyId}.plots`, '');
    SysRef.worldMap.openMe();
    while (!SysRef.plotManager.plotMode) await pause(100);
    // Until somebody speaks.
    await pause(2500);
  },
};
