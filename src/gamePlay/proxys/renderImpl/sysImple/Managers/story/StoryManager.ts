import { ManagerBase } from '#game';
import { juqing2UI, juqing3UI, juqingUI } from '#views';
import { StoryDescPanel } from './StoryDescPanel';
import { StoryField } from './StoryField';

/** The first battle that anybody sees. */
const OPENING = 100;

/** Tells the stories that others begin. */
export class StoryManager extends ManagerBase {
  /** The night when the bell broke: pictures, a battle, pictures. Each can be skipped. */
  playOpening(done: () => void): void {
    const field = StoryField.getMe<StoryField>();
    StoryDescPanel.showDesc(juqingUI, 'juqing', () => {
      field.endOpenPanel = StoryDescPanel.showDesc(juqing2UI, 'juqing2', done, false);
      field.play(OPENING);
    });
  }

  /** What leads to the game of running. */
  playFerry(done: () => void): void {
    StoryDescPanel.showDesc(juqing3UI, 'juqing3', done);
  }
}
