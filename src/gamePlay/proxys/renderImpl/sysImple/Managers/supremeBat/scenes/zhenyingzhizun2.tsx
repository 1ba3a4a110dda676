/*
 * Lays out one page for all phases of a contest: waiting, the trial, guessing, fighting and the
 * result. Views for different phases share the same space, such as the row of stages and the rest
 * card, or the two doors at x 583, so showing both at once would make them overlap. The middle box
 * stretches with the phone: its lower 302 belong to the line-ups, and the stage above takes
 * whatever height is left. Var names tie the views to the code that fills them, so renaming one
 * here alone breaks that tie.
 */
import { EditorImg, GrowWithParent, ModelBox, SupremePlayerBox, ViewSwitcher } from '#classes';
import { Button, Caption, Door, Foot, Lead, Page, place, RaceSide } from '#kit';
import { CampSign } from './_camps';

/** Height of the stage where the two meet; taller phones show more of it. */
const STAGE = 312;
/** Of both line-ups below it. */
const TEAMS = 302;
/**
 * The order matters: position i gives the vars img1 to img5 and raceStage1 to raceStage5. Five
 * steps, 126 wide and 138 apart, fill the page exactly, as 4 × 138 + 126 = 678; a sixth would run
 * over the edge.
 */
const steps = ['报名', '选拔赛', '八强赛', '半决赛', '至尊赛'];
/**
 * View name and text of the headline beside the countdown. All four labels lie on the same spot
 * under one ViewSwitcher, so the first of each pair is a key to pick by, not something to
 * translate.
 */
const titles = [
  ['ready', '备战'],
  ['guess', '竞猜中'],
  ['battle', '交战中'],
  ['result', '胜负已分'],
] as const;

/**
 * The var names for one side's head. Both heads stand on the same page, so the two sets must not
 * share a name.
 */
interface Names {
  /**
   * Wraps everything about the player but not the bye label, so hiding it leaves the bye in view.
   */
  box: string;
  /**
   * The left side uses names with "my" and the right side names with "enemy", but they mean
   * places: the left one of a match need not be the player.
   */
  name: string;
  /**
   * Drawn after the icon and its frame so that it lies on top of them; it is aligned right, to end
   * at the icon's right edge, 26 + 52 = 78.
   */
  level: string;
  icon: string;
  /**
   * Sits 7 outside the icon on all sides: 82 wide around 68, from 3 and 5 where the icon starts at
   * 10 and 12.
   */
  frame: string;
  /**
   * Names the caption, whose text is fixed here; the value belongs in standing.
   */
  rank: string;
  /**
   * Has no text of its own and stays blank until filled.
   */
  standing: string;
  /**
   * Shown in place of a player when a side has no opponent to present. It covers the same area as
   * the box, so the two are meant to take turns.
   */
  bye: string;
}

/**
 * Two of these fit side by side: 330 wide at 0 and at 348, they leave a gap of 18 and end at 678,
 * the width of the page.
 */
const Head = ({ x, names }: { x: number; names: Names }) => (
  <box {...place(x, 4, 330, 96)} ground="ink" mouseThrough>
    <box var={names.box} {...place(0, 0, 330, 96)} mouseThrough>
      <picture var={names.icon} {...place(10, 12, 68, 68)} />
      <picture var={names.frame} skin="avatar-frame" {...place(3, 5, 82, 82)} />
      <Caption var={names.level} {...place(26, 62, 52, 24)} size="note" textAlign="right" />
      <label var={names.name} {...place(96, 10, 226, 34)} size="name" bold outline="dark" />
      <label var={names.rank} {...place(96, 50, 100, 30)} size="second" outline="dark" text="现排名次" />
      <label var={names.standing} {...place(200, 48, 80, 32)} bold tone="notice" outline="dark" />
    </box>
    <label var={names.bye} {...place(0, 26, 330, 40)} size="name" outline="dark" textAlign="center" text="轮空" />
  </box>
);

/** In the free column beside the heroes. */
const Guess = ({ name, x }: { name: string; x: number }) => (
  <Button var={name} kind="gold" small {...place(x, 206, 138, 72)} label="猜他胜">
    <label
      name="isGuess"
      {...place(0, -32, 138, 28)}
      size="second"
      bold
      tone="gain"
      textAlign="center"
      text="你看好他"
    />
  </Button>
);

/** The contest of the player's camp as it runs. */
export default (
  <Page height={1040}>
    <box grow mouseThrough>
      <CampSign x={0} y={0} side={60} />
      <label var="labTitle" {...place(74, 10, 600, 40)} size="head" brush />
      <box var="boxStages" {...place(0, 74, 678, 44)} mouseThrough>
        {steps.map((step, i) => (
          <box {...place(i * 138, 0, 126, 44)} mouseThrough>
            <picture var={`img${i + 1}`} skin="pill-lit" {...place(0, 0, 126, 44)} />
            <label
              var={`raceStage${i + 1}`}
              {...place(0, 7, 126, 30)}
              size="second"
              bold
              ground="ink"
              textAlign="center"
              text={step}
            />
          </box>
        ))}
      </box>
      <picture var="boxRest" skin="card" {...place(0, 76, 678, 104)} visible={false}>
        <label {...place(24, 16, 630, 30)} tone="soft" textAlign="center" text="周一、周三、周五晚九点开场" />
        <hBox centerX={0} y={50} height={44} space={14}>
          <Lead height={44} size="name" text="距下一场" />
          <label var="labNext" height={44} size="head" bold tone="notice" />
        </hBox>
      </picture>
      <box var="boxNoEntry" {...place(0, 150, 678, 300)} mouseThrough visible={false}>
        <label {...place(0, 60, 678, 36)} tone="soft" textAlign="center" text="选拔赛正在进行，八强赛起人人都能竞猜" />
        <label var="labTime" {...place(0, 110, 678, 60)} size="big" bold tone="notice" textAlign="center" />
      </box>
      <box var="boxFight" {...place(0, 132, 678, 64)} mouseThrough>
        <box var="lblStageTitle" {...place(170, 14, 150, 40)}>
          <ViewSwitcher />
          {titles.map(([name, text]) => (
            <label name={name} {...place(0, 0, 150, 40)} size="name" bold textAlign="right" text={text} />
          ))}
        </box>
        <label var="labCD4Fight" {...place(340, 6, 90, 52)} size="big" bold tone="notice" textAlign="center" text="0" />
        <label {...place(436, 16, 40, 36)} tone="soft" text="秒" />
      </box>
      <box var="boxPlayer" left={0} right={0} top={204} bottom={230} mouseThrough>
        <panel left={0} right={0} top={0} bottom={TEAMS} mouseEnabled={false}>
          <box x={0} bottom={0} width={678} height={STAGE} anchorX={0.5} anchorY={1} mouseThrough>
            <GrowWithParent design={STAGE} most={1.5} />
            <picture skin="ui/arena/championStage.webp" {...place(0, -216, 678, 560)} />
            <box var="modelLeft" x={216} y={276} width={1} height={1} scaleX={0.86} scaleY={0.86}>
              <ModelBox />
            </box>
            <box var="modelRight" x={462} y={276} width={1} height={1} scaleX={0.86} scaleY={0.86}>
              <ModelBox flip />
            </box>
          </box>
          <picture skin="shade-top" {...place(0, 0, 678, 120)} />
        </panel>
        <picture skin="frame" left={-4} right={-4} top={-4} bottom={TEAMS - 4} mouseThrough />
        <Head
          x={0}
          names={{
            box: 'boxLeftHeadInfo',
            name: 'myname',
            level: 'mylevel',
            icon: 'myIcon',
            frame: 'myIconFrame',
            rank: 'myRank',
            standing: 'myduanwei',
            bye: 'lblLeftBye',
          }}
        />
        <Head
          x={348}
          names={{
            box: 'boxRightHeadInfo',
            name: 'enemyname',
            level: 'enemylevel',
            icon: 'enemyIcon',
            frame: 'enemyIconFrame',
            rank: 'enemyRank',
            standing: 'enemyduanwei',
            bye: 'lblRightBye',
          }}
        />
        <RaceSide as={SupremePlayerBox} var="teamLeft" x={14} bottom={0} height={292}>
          <Guess name="btnLeftGuess" x={8} />
        </RaceSide>
        <RaceSide as={SupremePlayerBox} var="teamRight" x={346} bottom={0} height={292} foe>
          <Guess name="btnRightGuess" x={172} />
        </RaceSide>
      </box>
      <Foot>
        <box var="boxGuessTip" {...place(0, 822, 678, 60)} mouseThrough>
          <label {...place(180, 14, 130, 32)} tone="soft" textAlign="right" text="猜中可得" />
          <EditorImg var="rwdIcon" {...place(322, 4, 52, 52)} />
          <label var="rwdLab" {...place(384, 12, 100, 36)} size="name" bold />
        </box>
        <Button var="btnReplay" kind="neutral" small x={239} y={826} width={200} label="看这一战" visible={false} />
        <label
          var="boxRecord"
          {...place(0, 838, 678, 32)}
          tone="soft"
          textAlign="center"
          text="五轮打完，胜场最多的八位进八强，胜场相同先看战力"
        />
        <Door var="btnGroup" x={18} y={920} mark="mark-war" label="对阵图" />
        <Door var="btnLineup" x={131} y={920} mark="mark-defence" label="布阵" />
        <Door var="btnRank" x={244} y={920} mark="mark-rank" label="榜单" />
        <Door var="btnRwd" x={357} y={920} mark="chest" label="奖励" />
        <Door var="btnShop" x={470} y={920} mark="nav-shop" label="商店" />
        <Door var="btnMyFight" x={583} y={920} mark="mark-record" label="战报" />
        <Door var="btnGoGuess" x={583} y={920} mark="mark-record" label="竞猜" />
      </Foot>
    </box>
  </Page>
);
