import { SysRef } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { pause } from '#test/walk/waiting';
import { StorySpeakPanel } from './StorySpeakPanel';
import { StoryTpl } from './StoryTpl';

const OPENING = 100;
/** The square at the ferry. */
const location = { dwMapId: 1, wCurX: 26, wCurY: 37, btDir: 3 };

export default {
  Opening: () => SysRef.storyManager.playOpening(() => {}),
  StoryField: () => SysRef.storyField.play(OPENING),
  StorySpeakPanel: () => {
    const step = StoryTpl.stepsOf(OPENING).find(({ words }) => words)!;
    StorySpeakPanel.getMe<StorySpeakPanel>().speak(step, () => {});
  },
  /** Somebody at the ferry has lost his voice. */
  Plot: async () => {
    SysRef.actEntranceManager.hideByCmder(SysRef.funEntranceManager, true);
    OrvRender._this?.send('2.1', { location, btDir: 3, dwTmpId: 7, btMapType: 0, dwCurLine: 1 });
    await pause(3000);
    SysRef.sendNotice('cpp_0x', { btCGID: 1 });
  },
};
