import { debugOverlay, hostPage, sounds } from '#engine';
import { textUI } from '#views';
import { LoginInfo } from '../../../../../game/orv/login/business/LoginInfo';
import { OrvRender } from '../../../../../game/orv/render/OrvRender';
import { SendMsgTools } from '../../../../../game/orv/render/sysTools/utils/SendMsgTools';
import { Time } from '../../../../../game/orv/render/sysTools/utils/Time';
import { formatTime } from '../../../../../game/orv/render/sysTools/utils/timer/formatTime';
import { MyLogicData } from '../../../logicImpl/MyLogicData';
import { SysRef } from '../SysRef';
import { Caogao } from './Caogao';
import { countErrors, showFonts, showVideo } from './debugSheets';

type Keys = Readonly<Record<number, () => void>>;

/** Calls a method of a feature, if that is there: features come and go without this file. */
const ask =
  (field: string, method = 'openMe', ...args: unknown[]) =>
  (): void => {
    const manager = (SysRef as unknown as Record<string, Record<string, unknown> | undefined>)[field];
    const call = manager?.[method];
    if (typeof call === 'function') call.apply(manager, args);
  };

const limit = (volume: number): number => Math.min(1, Math.max(0, Math.round(volume * 100) / 100));

const music = (step: number) => (): void => {
  sounds.musicVolume = limit(sounds.musicVolume + step);
  SendMsgTools.message(`音乐音量：${sounds.musicVolume}`);
};
const effects = (step: number) => (): void => {
  sounds.soundVolume = limit(sounds.soundVolume + step);
  SendMsgTools.message(`音效音量：${sounds.soundVolume}`);
};

function showTimes(): void {
  const now = formatTime('[yy]-[mo]-[dd] [hh]:[mm]:[ss]', Time.now);
  const days = Math.floor((MyLogicData.data.srvSysSec - LoginInfo.loginRoleCT) / 86_400);
  hostPage.alert(`系统时间：${now}\r\n创角天数：${days}\r\n开服天数${MyLogicData.data.openSrvDay}`);
}

function showExperience(): void {
  const { exp, maxExp } = MyLogicData.data.wealth as unknown as Record<string, unknown>;
  hostPage.alert(`经验：${exp}/${maxExp}`);
}

/** By code, with Ctrl held. */
export const debugKeysWithCtrl: Keys = {
  /* 0 */ 48: showTimes,
  /* 1 */ 49: ask('sysNotice', 'showMarqueeBannerSys', -1, ['测试测试']),
  /* A */ 65: () => {
    debugOverlay.panelVisible = true;
  },
  /* B */ 66: () => {
    OrvRender.myAlert.addChild(new textUI());
  },
  /* C */ 67: ask('skEditor'),
  /* I */ 73: ask('cardFormatManager', 'openID', 21),
  /* M */ 77: () => Caogao.getInstance().openOrClose(),
  /* Q */ 81: () => {
    debugOverlay.statsVisible = true;
  },
  /* Z */ 90: () => {
    debugOverlay.statsVisible = !debugOverlay.statsVisible;
  },
  /* Left */ 37: music(-0.01),
  /* Up */ 38: effects(0.01),
  /* Right */ 39: music(0.01),
  /* Down */ 40: effects(-0.01),
  /* Keypad / */ 111: ask('pet'),
};

export const debugKeys: Keys = {
  /* B */ 66: ask('petRelation'),
  /* D */ 68: ask('csChpionBarrage', 'showType', 20),
  /* F */ 70: countErrors,
  /* G */ 71: ask('gameAction', 'doAction', 66),
  /* H */ 72: showExperience,
  /* I */ 73: () => {
    showFonts();
    OrvRender.myMain.visible = OrvRender.myFloat.visible = false;
  },
  /* J */ 74: ask('welfareManager', 'openID', 3),
  /* K */ 75: ask('combatChlgManager', 'checkFinishChlg'),
  /* M */ 77: ask('krManager'),
  /* P */ 80: ask('wbInfoManager'),
  /* Q */ 81: ask('bossCaveManager'),
  /* R */ 82: ask('csBossManager'),
  /* S */ 83: ask('conferGodManager'),
  /* V */ 86: ask('chlgBookManager'),
  /* X */ 88: ask('threeRealmsPracticeMainManager'),
  /* Y */ 89: showVideo,
  /* ; */ 186: ask('queryItemPanel'),
};
