import { BoutHero, ChapionRaceBox, FellowGrid, GrowWithParent, ModelBox, QuizRecordBox } from '#classes';
import { Button, Caption, Help } from './basics';
import { ArrayMark, Door } from './contests';
import type { Common } from './controls';
import type { SceneElement } from './element';
import { Page } from './panel';
import { place, whole } from './place';
import { PlacedDialog } from './popups';

const edge = { outline: 'dark', ground: 'ink' } as const;
const SHEET = 678;

/** A lantern for each stage on the rope over the place, `img0` to `img3`, with its name below. */
const step = (name: string, i: number): SceneElement[] => {
  const middle = 86 + i * 169;
  const sag = i % 3 ? 14 : 0;
  return [
    <picture var={`img${i}`} skin="ui/code/img_xbs1.png" {...place(middle - 45, 36 + sag, 90, 120)} />,
    <label
      var={`raceStage${i}`}
      {...place(middle - 70, 142 + sag, 140, 30)}
      size="second"
      bold
      textAlign="center"
      {...edge}
      text={name}
    />,
  ];
};

type Stage = 'championStage' | 'championIsles';

/** The player on the stage of a tournament, in a box that is 560 high: taller phones show both larger. */
export const OnStage = ({ art }: { art: Stage }): SceneElement => (
  <panel {...whole} mouseThrough>
    <box {...place(0, 0, SHEET, 560)} anchorX={0.5} mouseThrough>
      <GrowWithParent design={560} />
      <picture var="imgStage" skin={`ui/arena/${art}.webp`} width={SHEET} height={560} />
      <box var="modelOwn" x={339} y={478} width={1} height={1} scaleX={1.15} scaleY={1.15}>
        <ModelBox />
      </box>
    </box>
  </panel>
);

/**
 * The page of a tournament: the stage with a lantern for each part of it, where it stands, and the ways to all that belongs to it.
 * `period` stands beside the countdown. Taller phones show more of the picture `art`.
 */
export const CupPage = ({
  art,
  closed,
  period,
  steps,
}: {
  art: Stage;
  /** Names of its four parts. */
  steps: readonly string[];
  /** What stands there instead while it rests. */
  closed?: SceneElement;
  period: SceneElement;
}): SceneElement => (
  <Page gap={14} height={994}>
    <box width={SHEET} grow ground="ink" mouseThrough>
      <OnStage art={art} />
      <label var="labTipTime" {...place(0, 10, SHEET, 28)} size="second" textAlign="center" {...edge} />
      {steps.map(step)}
      <picture skin="shade-foot" left={0} right={0} bottom={0} height={130} mouseThrough />
      <label var="labRise" x={24} bottom={12} width={300} height={32} size="name" bold {...edge} />
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
      <Button var="btnNoBarr" kind="mist" small right={16} bottom={12} width={136} height={62} label="关弹幕" />
    </box>
    <picture skin="card" width={SHEET} height={92}>
      <box var="boxInfo" {...whole} mouseThrough>
        <label var="labRound" {...place(22, 20, 150, 52)} size="title" brush />
        <label var="labGrade" {...place(176, 30, 90, 34)} size="name" bold />
        {period}
        <label var="labTime" {...place(470, 24, 186, 44)} size="head" bold tone="notice" textAlign="right" />
      </box>
      {closed}
      <label var="labTip" {...place(0, 94, SHEET, 30)} size="second" tone="soft" textAlign="center" />
    </picture>
    <box height={22} mouseThrough />
    <box height={104} mouseThrough>
      <Button var="btnMyRace" skin="card-parchment" {...place(0, 0, 332, 104)}>
        <label {...place(22, 12, 280, 44)} size="head" brush text="我的对阵" />
        <label {...place(22, 60, 290, 30)} size="second" tone="soft" text="看看这一轮遇上谁" />
      </Button>
      <Button var="btnQuiz" skin="card-parchment" {...place(346, 0, 332, 104)}>
        <label {...place(22, 12, 280, 44)} size="head" brush text="竞猜" />
        <label var="labQuiz" {...place(22, 60, 290, 30)} size="second" tone="soft" text="押中了，论剑点近乎翻倍" />
      </Button>
    </box>
    <box height={106} mouseThrough>
      <Door var="btnTop" x={8} mark="mark-war" label="对阵图" />
      <Door var="btnRecord" x={106} mark="mark-record" label="战报" />
      <Door var="btnFormat" x={204} mark="mark-defence" label="布阵" />
      <Door var="btnRank" x={302} mark="mark-rank" label="榜单" />
      <Door var="btnDazen" x={400} mark="mark-worship" label="膜拜" dot="imgTipWorship" />
      <Door var="btnShop" x={498} mark="nav-shop" label="商店" />
      <Door var="btnBarrage" x={596} mark="entry-chat" label="弹幕" />
    </box>
    <Help free var="btnIntro" x={624} y={-192} />
  </Page>
);

const HERO = 74;
const hero = (
  <BoutHero width={HERO} height={HERO}>
    <FellowGrid name="ctn" width={HERO} height={HERO} />
    <picture name="imgBack" skin="ui/arena/matchBack.png" {...whole} visible={false} />
  </BoutHero>
);

interface RaceSideProps extends Common {
  as?: (props: Common) => SceneElement;
  /** It stands at the right. */
  foe?: boolean;
}

/** One side of a match, 318 x 296: the heroes stand next to the foe's. What you put into it goes below them. */
export const RaceSide = ({ as: Cell = ChapionRaceBox, foe, children, ...props }: RaceSideProps): SceneElement => {
  const x = foe ? 172 : 14;
  return (
    <Cell width={318} height={296} {...props}>
      <picture skin="card" {...whole} />
      <label name="name" {...place(16, 12, 286, 32)} size="name" bold textAlign={foe ? 'right' : 'left'} />
      <list
        name="card"
        {...place(foe ? 14 : 152, 52, 2 * HERO + 4, 3 * HERO + 8)}
        columns={2}
        gapX={4}
        gapY={4}
        cell={hero}
      />
      <label name="cp" {...place(x, 54, 132, 30)} size="second" bold tone="notice" textAlign={foe ? 'right' : 'left'} />
      <ArrayMark name="boxZhenfa" x={foe ? 240 : 14} y={92} />
      <picture name="state" {...place(foe ? 214 : 14, 190, 90, 90)} />
      {children}
    </Cell>
  );
};

/** Two who meet in a tournament, with their line-ups: `extra` more room below them for what you put there. */
export const RaceDialog = ({
  children,
  extra,
  title,
}: {
  children?: Common['children'];
  extra: number;
  title: string;
}): SceneElement => (
  <PlacedDialog width={734} height={506 + extra} title={title} titleVar="labPanelTitle">
    <label var="imgRound" {...place(56, 88, 110, 40)} size="name" bold />
    <label var="imgGrade" {...place(166, 88, 90, 40)} size="name" bold />
    <label var="labbg" bgColor="#101425" {...place(266, 91, 140, 34)} alpha={0.8} color="#EDEEF0" />
    <label var="labRound" {...place(266, 92, 140, 32)} size="second" bold ground="ink" textAlign="center" />
    <label var="labRoundPeriod" {...place(416, 90, 110, 36)} tone="soft" textAlign="right" />
    <label var="labTime" {...place(532, 88, 146, 40)} size="name" bold tone="notice" textAlign="right" />
    <RaceSide var="boxLeft" x={46} y={138} />
    <RaceSide var="boxRight" x={370} y={138} foe />
    <box x={34} y={448} width={666} height={extra} mouseThrough>
      {children}
    </box>
  </PlacedDialog>
);

/** What spectators have bet on both sides: a bar in two colours. */
const Popularity = (props: Common): SceneElement => (
  <box var="boxHeat" width={666} height={44} mouseThrough {...props}>
    <picture var="imgIcon1" {...place(18, 2, 40, 40)} />
    <label var="imgBg" bgColor="#101425" {...place(64, 6, 574, 32)} color="#EDEEF0" />
    <label var="imgLeft" bgColor="#1F6B58" {...place(64, 6, 287, 32)} color="#EDEEF0" />
    <label var="imgRight" bgColor="#8E3B36" right={28} top={6} width={287} height={32} color="#EDEEF0" />
    <label var="labLeft" {...place(78, 6, 200, 32)} size="second" bold ground="ink" />
    <label var="labRight" {...place(424, 6, 200, 32)} size="second" bold ground="ink" textAlign="right" />
  </box>
);

/** The match on which players bet, its popularity, their coins and the fight itself. */
export const QuizDialog = (): SceneElement => (
  <RaceDialog title="竞猜" extra={300}>
    <Popularity y={0} />
    <Button var="btnQuizLeft" x={61} y={56} label="押他胜" />
    <Button var="btnQuizRight" x={385} y={56} label="押他胜" />
    <box x={30} y={188} width={240} height={48} ground="ink" mouseThrough>
      <picture skin="pill" {...whole} />
      <picture var="imgIcon" {...place(10, 4, 40, 40)} />
      <label var="labCoin" {...place(62, 6, 160, 36)} size="name" bold />
    </box>
    <Door var="btnRecord" x={306} y={172} mark="mark-record" label="记录" />
    <Door var="btnData" x={426} y={172} mark="mark-rank" label="战报" />
    <Door var="btnLook" x={546} y={172} mark="mark-war" label="观战" />
  </RaceDialog>
);

/** A fight of the player, with its replay. `result` shows how it ended for a side: the picture `imgResult` if not given. */
export const CupReport = ({
  as: Cell,
  result = <picture name="imgResult" {...place(262, 14, 50, 50)} />,
}: {
  as: (props: Common) => SceneElement;
  result?: SceneElement;
}): SceneElement => {
  const side = (name: string, x: number) => (
    <box name={name} {...place(x, 12, 318, 92)}>
      <picture name="imgHead" {...place(7, 7, 64, 64)} />
      <picture name="border" skin="avatar-frame" {...place(0, 0, 78, 78)} />
      <Caption name="levl" {...place(20, 56, 54, 24)} size="note" textAlign="right" />
      <label name="labName" {...place(86, 4, 176, 32)} bold />
      <label name="labChange" {...place(86, 40, 160, 30)} size="second" tone="gain" />
      {result}
    </box>
  );
  return (
    <Cell width={SHEET} height={166}>
      <picture skin="row" {...whole} />
      {side('boxMyInfo', 14)}
      {side('boxRivalInfo', 346)}
      <label name="imgRound" {...place(22, 116, 110, 32)} size="second" bold />
      <label name="imgGrade" {...place(134, 116, 120, 32)} size="second" tone="soft" />
      <Button name="btnLook" kind="mist" small {...place(528, 96, 136, 60)} label="回放" />
    </Cell>
  );
};

/** A bet: a list of them shows `BetRecord`s. */
export const BetRow = (): SceneElement => (
  <QuizRecordBox width={SHEET} height={112}>
    <picture skin="row" {...whole} />
    <label name="labRound" {...place(24, 12, 260, 28)} size="second" tone="soft" />
    <label name="labWhom" {...place(24, 40, 380, 34)} size="name" bold />
    <label name="labFoe" {...place(24, 74, 380, 28)} size="second" tone="soft" />
    <label name="labBet" {...place(420, 22, 230, 32)} textAlign="right" />
    <label name="labGain" {...place(420, 56, 230, 34)} size="name" bold textAlign="right" />
  </QuizRecordBox>
);
