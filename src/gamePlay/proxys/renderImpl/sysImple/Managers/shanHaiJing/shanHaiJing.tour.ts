/*
 * Brings each window of the feature onto the screen, so that a picture can be taken of it. The
 * export maps a window's name to a function that opens it: there first walks into the first
 * chapter, held also stops whatever would close the window, and met supplies events without asking
 * the server. Nothing is opened until one of these functions is called.
 */
import { timer } from '#engine';
import type { ManagerBase } from '#game';
import { SysRef, standBattle, TimerServer } from '#game';
import { opened } from '#test/walk/opened';
import { pause, until } from '#test/walk/waiting';
import { ShanHaiJingBeastSplash } from './beast/ShanHaiJingBeastSplash';
import { ShanHaiJingFormat } from './beast/ShanHaiJingFormat';
import { ShanHaiJingPrivilege } from './beast/ShanHaiJingPrivilege';
import { ShanHaiJingHelper } from './quiz/ShanHaiJingHelper';
import { ShanHaiJingQuiz } from './quiz/ShanHaiJingQuiz';
import { ShanHaiJingQuizSplash } from './quiz/ShanHaiJingQuizSplash';
import { ShanHaiJingAreaDetail } from './ShanHaiJingAreaDetail';
import { ShanHaiJingAreaTurnWheel } from './ShanHaiJingAreaTurnWheel';
import { ShanHaiJingAutoTravel } from './ShanHaiJingAutoTravel';
import { ShanHaiJingChapterMain } from './ShanHaiJingChapterMain';
import { ShanHaiJingChapterTips } from './ShanHaiJingChapterTips';
import { ShanHaiJingNewChapterUnlockAni } from './ShanHaiJingNewChapterUnlockAni';
import { ShanHaiJingTravelRwd } from './ShanHaiJingTravelRwd';
import { TEAM } from './seasRules';
import { ShanHaiJingEventVO } from './vo/ShanHaiJingEventVO';

const FIRST = 66718001;
const seas = () => SysRef.shanHaiJing;
const chapter = () => seas().dicChaptersVO[1];
const TRAVEL = 111;
const BEAST = 133;
const QUIZ = 114;
const A_DAY = 86_400;

/** As if the player had met it just now. */
function met(event: number): ShanHaiJingEventVO {
  // The info has to be set before the area is read, because chapter and region in it say which
  // area the event belongs to. Only the quiz gets questions, and the expiry lies a day ahead, so
  // the event is still valid when its window opens.
  const made = new ShanHaiJingEventVO();
  made.info = {
    chapter: 1,
    region: 1,
    event,
    status: 0,
    first: true,
    questions: event === QUIZ ? [1, 2, 3] : [],
    reward: [],
    expiretime: Math.floor(Date.now() / 1000) + A_DAY,
  };
  made.area!.store(made);
  return made;
}

/**
 * Returns a function instead of walking at once. The order matters: the chapter can be clicked
 * once the map is open, and the 600 ms let the chapter's window settle before another opens over
 * it.
 */
const there = (open: () => void) => async () => {
  await opened(seas());
  seas().onChapterClick(1);
  await until(() => ShanHaiJingChapterMain.getMe().isOpen);
  await pause(600);
  open();
};

/** What closes by itself stays for its picture. */
const held = (panel: ManagerBase, open: () => void) => async () => {
  // The window must be open before its timers are cleared, or those it starts on opening would
  // still run and close it. The clocks are copied into an array first, so a clock that leaves the
  // collection when stopped doesn't disturb the loop.
  await there(open)();
  await until(() => panel.isOpen);
  timer.clearAll(panel);
  for (const clock of [...TimerServer.runningServers]) clock.stopCount();
};

export default {
  ShanHaijingMain: () => opened(seas()),
  ShanHaiJingChapterMain: there(() => ShanHaiJingChapterMain.getMe().openDetail(chapter())),
  ShanHaiJingChapterDetail: there(() => ShanHaiJingChapterMain.getMe().openDetail(chapter())),
  ShanHaiJingChapterEvent: there(() => {
    // Stores a beast and a quiz in the chapter before the page opens, so the list has rows to
    // show.
    for (const event of [BEAST, QUIZ]) met(event);
    ShanHaiJingChapterMain.getMe().openEvent(chapter());
  }),
  ShanHaiJingChapterTips: there(() => ShanHaiJingChapterTips.getMe().open({ chapter: chapter() })),
  ShanHaiJingAreaDetail: there(() => ShanHaiJingAreaDetail.getMe().open({ area: chapter().arrAreas[0] })),
  ShanHaiJingAreaTurnWheel: held(ShanHaiJingAreaTurnWheel.getMe(), () =>
    ShanHaiJingAreaTurnWheel.getMe().open({ event: met(TRAVEL) }),
  ),
  ShanHaiJingTravelRwd: held(ShanHaiJingTravelRwd.getMe(), () => {
    // Object.assign returns the very event that met has stored, so the area and the result window
    // share one object.
    const event = Object.assign(met(TRAVEL), { isReached: true });
    ShanHaiJingTravelRwd.getMe().openWithInfo({ rewards: event.tpl!.reward as never, win: true, event });
  }),
  ShanHaiJingNewChapterUnlockAni: held(ShanHaiJingNewChapterUnlockAni.getMe(), () =>
    ShanHaiJingNewChapterUnlockAni.getMe().openMe(),
  ),
  ShanHaiJingAutoTravel: there(() => ShanHaiJingAutoTravel.getMe().openFor(chapter())),
  ShanHaiJingPrivilege: there(() => ShanHaiJingPrivilege.getMe().openWithPrivilegeIndex()),
  ShanHaiJingBeastSplash: there(() => ShanHaiJingBeastSplash.getMe().open(met(BEAST))),
  ShanHaiJingFormat: there(() => {
    // The event is set before the line-up opens, so the window knows from the start which beast it
    // is for.
    ShanHaiJingFormat.getMe().event = met(BEAST);
    ShanHaiJingFormat.getMe().openID(TEAM, null, null, true);
  }),
  // Needs no walk into the chapter: the fight is set up directly on its field.
  ShanHaiJingBeastField: () => standBattle(FIRST, SysRef.shanHaiJingField),
  ShanHaiJingQuizSplash: there(() => ShanHaiJingQuizSplash.getMe().open(met(QUIZ))),
  ShanHaiJingQuiz: there(() => ShanHaiJingQuiz.getMe().openByEvent(met(QUIZ))),
  ShanHaiJingHelper: there(() => ShanHaiJingHelper.getMe().open({ playerid: 1, event: QUIZ, question: 1 })),
};
