/*
 * Shows the outcome of a finished race on two tabs, one for the guild and one for the player. All
 * figures come from `ThreeRealmsInfo.gameOverInfo`, without which `beforeOpen` refuses to open.
 * `renderInfo` fills both halves whichever tab is selected and shows just one of them. Fort names
 * come from `ThreeRealmsRankManager`, whose panel the two ranking buttons open.
 */
import type { PointerInput } from '#engine';
import { EventSoundRes, StrTools, SysRef, Texts, TipsBase } from '#game';
import { xianmengliansai6UI } from '#views';
import type { GameOver } from '../messages';
import { neighbours } from '../neighbours';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import { ThreeRealmsRankManager } from './ThreeRealmsRankManager';

/**
 * Ids handed to `panelCanOpen`, one for races of a season and one for practice.
 */
const FUNCTIONS = { season: 195, practice: 209 };
const PRACTICE = 68202036; // 三界演武
const KILLS = 1034; // 击败
const DEATHS = 1035; // 倒下
const REVIVALS = 1036; // 复活
const TOTAL = 1045; // 总积分
const KILL_SCORE = 1046; // 击败积分
const TAKE_SCORE = 1047; // 占领积分
const MEND_SCORE = 1048; // 修复积分
const OWN_KILLS = 1050; // 击败
const COMBO = 1051; // 最高连胜
/** Who comes so far has won something. */
const HONOURED = 3;
/** The guild's best, with what they did most. */
const tops = [
  [1037, 1034, 'topKiller'],
  [1038, 1036, 'topReviver'],
  [1039, 1040, 'topRaider'],
  [1041, 1042, 'topProtector'],
] as const;

/**
 * The player's result without its null or undefined case, so that `Partial` below can describe an
 * empty one.
 */
type Final = NonNullable<GameOver['personFinalResult']>;
const row = (id: number, value: number) => ({ label: `${StrTools.getLocalText(id)}:`, value: `${value}` });
/** Below its number. */
const caption = (id: number, value: number) => ({ label: StrTools.getLocalText(id), value: `${value}` });
/**
 * A missing rank and rank 0 both read as unranked; rank 2 reads "2".
 */
const placeOf = (rank = 0): string => (rank ? `${rank}` : StrTools.getLocalText(Texts.UNRANKED));

/** How a race ended for the guild and for the player. */
export class ThreeRealmsResultPanel extends TipsBase<xianmengliansai6UI, null> {
  constructor() {
    super(xianmengliansai6UI);
  }

  override beforeOpen(): boolean {
    const id = ThreeRealmsInfo.isPractice ? FUNCTIONS.practice : FUNCTIONS.season;
    const isOpen = SysRef.funcopenManager.panelCanOpen(id, false);
    // Three conditions must hold together: the function is open, a result has arrived, and the map
    // is being watched. The map may be absent, which `?.` and `!!` turn into false.
    return isOpen && !!ThreeRealmsInfo.gameOverInfo && !!neighbours.threeRealmsMap?.isWatched;
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.tabXianMengJieGuo.on('select', this, this.renderInfo);
  }

  protected override afterOpen(): void {
    this._ui.tabXianMengJieGuo.selectedIndex = 0;
    this.renderInfo();
    const { rank = 0 } = ThreeRealmsInfo.gameOverInfo?.sectFinalResult ?? {};
    // Ranks 1 to 3 get the sound of success; rank 4 gets the other one, and so does 0, which also
    // stands for a missing guild result.
    const isHonoured = rank > 0 && rank <= HONOURED;
    SysRef.soundCtrl.playEffectSound(isHonoured ? EventSoundRes.SUCCESS : EventSoundRes.FAILED, true);
  }

  protected override mouse_click({ target }: PointerInput): void {
    // The keys are node names: the name of the tapped node chooses the ranking to open, guilds
    // first or players first.
    this.tapped(target.name, {
      xianMengLookRank: () => ThreeRealmsRankManager.getMe().openMe(),
      geRenLookRank: () => ThreeRealmsRankManager.getMe().openPeople(),
    });
  }

  protected override renderInfo(): void {
    const { geRenBox, saijiLab, tabXianMengJieGuo, xianMengBox } = this._ui;
    const { isPractice, seasonID } = ThreeRealmsInfo;
    const season = StrTools.getLocalText(Texts.SEASON, [StrTools.toChineseNumber(seasonID)]);
    saijiLab.text = isPractice ? StrTools.getLocalText(PRACTICE) : season;
    xianMengBox.visible = tabXianMengJieGuo.selectedIndex === 0;
    // Derived from the other box, so exactly one of the two shows.
    geRenBox.visible = !xianMengBox.visible;
    this.freshXianMengView();
    this.freshGeRenView();
  }

  freshXianMengView(): void {
    const { xianMengRankLab, xianMengShiLiList, xianMengZhanChuXiongList, xianMengZhanJiList } = this._ui;
    const result = ThreeRealmsInfo.gameOverInfo?.sectFinalResult;
    // The defaults let a missing guild result draw as zeros and an empty list of forts; `rank` has
    // none here because `placeOf` handles its absence.
    const { deaths = 0, kills = 0, rank, revives = 0, strongholds = [] } = result ?? {};
    xianMengRankLab.text = placeOf(rank);
    const { nameArr } = ThreeRealmsRankManager.getMe().getInfoByFortArr(strongholds);
    xianMengShiLiList.array = nameArr.map((name) => ({ name }));
    xianMengZhanJiList.array = [caption(KILLS, kills), caption(DEATHS, deaths), caption(REVIVALS, revives)];
    // `flatMap` drops a title when nobody holds it or its value is 0, so the list may have fewer
    // lines than `tops`. `row` supplies the label of the action and the value as text.
    xianMengZhanChuXiongList.array = tops.flatMap(([title, action, field]) => {
      const info = result?.[field];
      if (!info?.value) return [];
      return { name: StrTools.getLocalText(title), who: info.nickName, ...row(action, info.value), info };
    });
  }

  freshGeRenView(): void {
    const { geRenDetailList, geRenRankLab, geRenZhanJiList } = this._ui;
    // Typed as partial so that every field may be absent and the defaults below apply when the
    // player has no result.
    const none: Partial<Final> = {};
    const {
      deaths = 0,
      kills = 0,
      killScore = 0,
      maintainScore = 0,
      maxCombo = 0,
      occupationScore = 0,
      rank,
      revives = 0,
    } = ThreeRealmsInfo.gameOverInfo?.personFinalResult ?? none;
    geRenRankLab.text = placeOf(rank);
    // The total is added up here from the three parts shown under it: 30 for kills, 20 for taking
    // and 10 for mending give 60.
    geRenDetailList.array = [
      row(TOTAL, killScore + occupationScore + maintainScore),
      row(KILL_SCORE, killScore),
      row(TAKE_SCORE, occupationScore),
      row(MEND_SCORE, maintainScore),
    ];
    geRenZhanJiList.array = [row(OWN_KILLS, kills), row(COMBO, maxCombo), row(DEATHS, deaths), row(REVIVALS, revives)];
  }
}
