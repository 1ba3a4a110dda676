/*
 * Maps key codes to debugging actions, in one table for keys pressed with Ctrl and another for the
 * rest. Some actions work on the engine directly, such as volume and overlays; others open panels
 * of features through neighbours. A feature that is not there makes its key do nothing. The
 * handlers take no arguments and read the current state when pressed.
 */
import { debugOverlay, host, sounds } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Time } from '#src/game/orv/render/sysTools/utils/Time';
import { formatTime } from '#src/game/orv/render/sysTools/utils/timer/formatTime';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { textUI } from '#views';
import { GameAction } from '../GameAction';
import { neighboursOf } from '../neighboursOf';
import { Caogao } from './Caogao';
import { countErrors, showFonts, showVideo } from './debugSheets';
import { QueryItemPanel } from './QueryItemPanel';

/**
 * A code without an entry gives undefined at runtime, so look it up with a check before calling.
 */
type Keys = Readonly<Record<number, () => void>>;

/**
 * The least a feature must offer to be opened by a key; the keys make no use of the result.
 */
interface Panel {
  openMe(): boolean;
}

/** Features come and go without this file. */
const neighbours = neighboursOf<{
  readonly bossCaveManager?: Panel;
  readonly cardFormatManager?: { openID(type: number): void };
  readonly chlgBookManager?: Panel;
  readonly combatChlgManager?: { checkFinishChlg(): void };
  readonly conferGodManager?: Panel;
  readonly csBossManager?: Panel;
  readonly csChpionBarrage?: { showType(type: number): void };
  readonly krManager?: Panel;
  readonly noticeManager?: { showMarqueeBannerSys(notice: { nID: number; szParam1: string }): void };
  readonly pet?: Panel;
  readonly petRelation?: Panel;
  readonly skEditor?: Panel;
  readonly threeRealmsPracticeMainManager?: Panel;
  readonly wbInfoManager?: Panel;
  readonly welfareManager?: { openID(tab: number): void };
}>();

/**
 * Keeps a volume between 0 and 1, in hundredths. Rounding stops floating-point errors from piling
 * up over many small steps and showing in the message. One step above 1 gives 1.01 and is cut to
 * 1; one below 0 gives -0.01 and is cut to 0.
 */
const limit = (volume: number): number => Math.min(1, Math.max(0, Math.round(volume * 100) / 100));

/**
 * Returns a handler: the step is fixed when the table is built, but the volume is read at each
 * press. The message shows the value after the change.
 */
const music = (step: number) => (): void => {
  sounds.musicVolume = limit(sounds.musicVolume + step);
  SendMsgTools.message(`音乐音量：${sounds.musicVolume}`);
};
/**
 * Works like music, but on the separate volume of sound effects.
 */
const effects = (step: number) => (): void => {
  sounds.soundVolume = limit(sounds.soundVolume + step);
  SendMsgTools.message(`音效音量：${sounds.soundVolume}`);
};

function showTimes(): void {
  const now = formatTime('[yy]-[mo]-[dd] [hh]:[mm]:[ss]', Time.now);
  // Counts full spans of 86,400 seconds, not calendar days: 200,000 seconds after the role was
  // made give 2, and the first 24 hours give 0.
  const days = Math.floor((MyLogicData.data.srvSysSec - LoginInfo.loginRoleCT) / 86_400);
  host.alert(`系统时间：${now}\r\n创角天数：${days}\r\n开服天数${MyLogicData.data.openSrvDay}`);
}

function showExperience(): void {
  // Read at each press, so the alert shows the experience of that moment.
  const { curExp, maxExp } = MyLogicData.data.wealth;
  host.alert(`经验：${curExp}/${maxExp}`);
}

/** By code, with Ctrl held. */
export const debugKeysWithCtrl: Keys = {
  /* 0 */ 48: showTimes,
  /* 1 */ 49: () => neighbours.noticeManager?.showMarqueeBannerSys({ nID: -1, szParam1: '测试测试' }),
  /* A */ 65: () => {
    debugOverlay.panelVisible = true;
  },
  /* B */ 66: () => {
    // Each press adds a new instance to the alert layer.
    OrvRender.myAlert.addChild(new textUI());
  },
  /* C */ 67: () => neighbours.skEditor?.openMe(),
  /* I */ 73: () => neighbours.cardFormatManager?.openID(21),
  /* M */ 77: () => Caogao.getMe().openOrClose(),
  /* Q */ 81: () => {
    // Turns the statistics on and leaves them on if pressed again; Z with Ctrl switches them both
    // ways.
    debugOverlay.statsVisible = true;
  },
  /* Z */ 90: () => {
    debugOverlay.statsVisible = !debugOverlay.statsVisible;
  },
  /* Left */ 37: music(-0.01),
  /* Up */ 38: effects(0.01),
  /* Right */ 39: music(0.01),
  /* Down */ 40: effects(-0.01),
  /* Keypad / */ 111: () => neighbours.pet?.openMe(),
};

/**
 * The codes 66, 73, 77 and 81 stand in both tables with different actions, so the table must be
 * chosen by Ctrl before the code is looked up.
 */
export const debugKeys: Keys = {
  /* B */ 66: () => neighbours.petRelation?.openMe(),
  /* D */ 68: () => neighbours.csChpionBarrage?.showType(20),
  /* F */ 70: countErrors,
  /* G */ 71: () => GameAction.doAction(66),
  /* H */ 72: showExperience,
  /* I */ 73: () => {
    // Shows the fonts and then hides the main and float layers. The key does not switch: pressing
    // it again leaves both layers hidden.
    showFonts();
    OrvRender.myMain.visible = OrvRender.myFloat.visible = false;
  },
  /* J */ 74: () => neighbours.welfareManager?.openID(3),
  /* K */ 75: () => neighbours.combatChlgManager?.checkFinishChlg(),
  /* M */ 77: () => neighbours.krManager?.openMe(),
  /* P */ 80: () => neighbours.wbInfoManager?.openMe(),
  /* Q */ 81: () => neighbours.bossCaveManager?.openMe(),
  /* R */ 82: () => neighbours.csBossManager?.openMe(),
  /* S */ 83: () => neighbours.conferGodManager?.openMe(),
  /* V */ 86: () => neighbours.chlgBookManager?.openMe(),
  /* X */ 88: () => neighbours.threeRealmsPracticeMainManager?.openMe(),
  /* Y */ 89: showVideo,
  /* ; */ 186: () => QueryItemPanel.getMe().openMe(),
};
