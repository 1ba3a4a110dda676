import { SysRef } from '#game';
import { opened } from '../../../../../../../test/walk/opened';
import { pause } from '../../../../../../../test/walk/waiting';

export default {
  WgEntranManager: async () => {
    const { wgEntranManager } = SysRef;
    await opened(wgEntranManager);
    const { boxDoing, boxImg, f5, width } = wgEntranManager.ui;
    await pause(700);
    boxDoing.visible = true;
    boxImg.x = width - f5.width;
    wgEntranManager.onMapMoving();
  },
};
