/*
 * Gives each speech panel a function that opens it with sample words: one line for the first,
 * three in a row for the second.
 */
import { BeautySpeakPanel } from './BeautySpeakPanel';
import { GuideSpeakPanel } from './GuideSpeakPanel';

export default {
  GuideSpeakPanel: () =>
    GuideSpeakPanel.getMe<GuideSpeakPanel>().speak('一片钟声小，几片放一处就传得远。', 1009, '浮灯'),
  BeautySpeakPanel: () => {
    const panel = BeautySpeakPanel.getMe<BeautySpeakPanel>();
    for (const words of ['先别问，倒茶。', '有人的地方就有雾，有雾的地方就得有条后路。', '茶凉了，路还长。'])
      panel.speak(words);
  },
};
