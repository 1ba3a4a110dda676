/*
 * Lays out two full-size views, the ladder and the peak, in one overlay. The peak starts hidden,
 * and boxLadder and boxPeak are the handles for swapping them. Both stack the same way, with
 * scenery at the back and a paper sheet in front that ends where the space for the tabs begins.
 * The shade, title, buttons and tabs come after the views, so they are drawn over whichever one
 * shows. Several named elements share a place, so their visibility has to follow the state.
 */
import { EffBox, ViewSwitcher } from '#classes';
import { Button, Choice, Door, Overlay, Progress, place, RedDot, Stakes, Tabs, TitlePlate, Verdict, whole } from '#kit';

/**
 * For labels that lie straight on the scenery instead of on a card or sign. Without `as const`
 * both values would widen to string when spread into a label.
 */
const edge = { outline: 'dark', ground: 'ink' } as const;
/**
 * Height of the lower sheet in both views. Its contents are placed from its top edge, and
 * boxSearch reaches down to 248 + 144 = 392, so a sheet lower than that would no longer hold it.
 */
const SHEET = 424;
/**
 * Space kept free below the sheet. The tab bar's picture is 102 high, so it laps 6 over the sheet
 * and has to be drawn after it.
 */
const TABS = 96;

/**
 * One cell of winlist. The pictures kong, win and lose lie on the same spot, so a cell reads
 * properly with just one of them visible. Five cells need 5 * 44 + 4 * 12 = 268, which fits the
 * list's width of 300.
 */
const mark = (
  <box width={44} height={44}>
    <ViewSwitcher />
    <picture name="kong" skin="cell-empty" width={44} height={44} />
    <Verdict won name="win" width={44} height={44} />
    <Verdict won={false} name="lose" width={44} height={44} />
  </box>
);

/**
 * The scenery's bottom is at 96 + 424 - 96 = 424 while the sheet's top is at 520, so the lowest 96
 * of the picture are hidden behind the sheet. The box with the badge repeats the picture's offset
 * and size, which lets its children use the picture's coordinates; move both together. Some
 * elements are alternatives for one place: box1 and box2 against labUpLevDesc and winlist,
 * showaward against txtNothingReard, and boxSearch against labClose and labCloseByTime. Shown
 * together, they would be drawn over each other.
 */
const ladder = (
  <box var="boxLadder" {...whole} mouseThrough>
    <picture skin="ui/arena/castingHall.webp" left={0} bottom={TABS + SHEET - 96} width={750} height={900} />
    <picture skin="sign" {...place(110, 122, 530, 52)}>
      <richText var="sjtime" {...place(0, 11, 530, 30)} size="second" bold ground="ink" textAlign="center" />
    </picture>
    <Door var="btnSeasonTop" mark="mark-rank" x={20} y={190} edged label="群英" />
    <Door var="btnRwdInfo" mark="chest" x={20} y={308} edged label="奖励" />
    <box left={0} bottom={TABS + SHEET - 96} width={750} height={900} mouseThrough>
      <box var="boxLevEff" x={375} y={500} width={1} height={1}>
        <box var="effBack" x={0} y={60} width={1} height={1}>
          <EffBox />
        </box>
        <box var="effFront" x={0} y={60} width={1} height={1}>
          <EffBox />
        </box>
        <picture var="imgBadge" {...place(-60, -60, 120, 120)} />
      </box>
      <picture skin="sign" {...place(245, 644, 260, 56)}>
        <label var="labLev" {...whole} textAlign="center" size="name" bold tone="title" />
      </picture>
      <label
        var="labRank"
        {...place(245, 704, 260, 32)}
        size="second"
        bold
        textAlign="center"
        tone="notice"
        {...edge}
      />
    </box>
    <box left={0} right={0} height={SHEET} bottom={TABS} ground="paper" mouseEnabled>
      <picture skin="panel" {...whole} />
      <picture skin="card" {...place(36, 20, 678, 104)}>
        <label {...place(22, 14, 130, 30)} size="second" tone="soft" text="下一段位" />
        <label var="labNextLev" {...place(22, 44, 170, 40)} size="name" bold />
        <box var="box1" {...place(196, 20, 460, 24)} mouseThrough>
          <Progress var="prgUpLev" skin="progress-gold" left={0} right={0} top={0} text="labPoints" />
        </box>
        <box var="box2" {...place(196, 60, 460, 28)} mouseThrough>
          <progressBar var="prgDowLev" skin="progress" {...place(0, 2, 150, 24)} value={1} />
          <label {...place(166, 0, 290, 28)} size="second" tone="soft" text="护阶 · 输了先扣这里" />
        </box>
        <label var="labUpLevDesc" {...place(196, 12, 470, 32)} size="second" tone="notice" />
        <list var="winlist" {...place(196, 48, 300, 44)} columns={5} gapX={12} cell={mark} />
      </picture>
      <picture skin="card" {...place(36, 134, 346, 112)}>
        <box var="showaward" {...whole} mouseThrough>
          <richText var="labLevRwdDesc" {...place(18, 10, 320, 30)} size="second" bold />
          <Stakes var="listLevRwd" side={60} count={3} x={18} y={42} />
          <Button var="btnGetLevRwd" kind="gold" small {...place(232, 42, 104, 64)} label="领取" />
          <RedDot var="imgTipLevRwd" right={2} top={26} />
        </box>
        <label var="txtNothingReard" {...whole} tone="off" textAlign="center" text="各段位的首达奖励都领过了" />
      </picture>
      <picture skin="card" {...place(394, 134, 320, 112)}>
        <label {...place(18, 10, 290, 30)} size="second" bold text="季末守住可得" />
        <Stakes var="listSeasonRwd" side={60} count={4} x={18} y={42} />
      </picture>
      <Door var="btnChlgRcd" mark="mark-record" x={44} y={270} label="战报" />
      <Door var="btnFmt" mark="mark-defence" x={136} y={270} label="布阵" />
      <Door var="btnShop" mark="nav-shop" x={228} y={270} label="商店" />
      <Door var="btnSeasonRst" mark="mark-war" x={320} y={270} label="战绩" />
      <box var="boxSearch" {...place(474, 248, 240, 144)} mouseThrough>
        <Choice var="cQuickFight" label="快速开战" />
        <Button var="btnFindTarget" {...place(0, 64, 240, 80)} label="寻对手" />
      </box>
      <label
        var="labClose"
        {...place(430, 290, 290, 80)}
        tone="soft"
        wrap
        textAlign="center"
        text="段位赛已收，下周一再铸。去看巅峰赛吧"
        visible={false}
      />
      <label
        var="labCloseByTime"
        {...place(430, 290, 290, 80)}
        tone="soft"
        wrap
        textAlign="center"
        text="夜深了，23:30 后不再匹配，零点再开"
        visible={false}
      />
    </box>
  </box>
);

/**
 * The order counts: the index gives each stage its picture's name, img0 to img4, and its column.
 * Columns start at 10 + 146 * i, so the fifth spans 594 to 740 of 750, and a sixth would not fit.
 */
const stages = ['段位赛', '选拔赛', '淘汰赛', '巅峰赛', '总决赛'];

/**
 * Here the scenery reaches 130 behind the sheet, with its bottom at 390. The row of stages stands
 * on the sheet's top edge at 520. In spite of their names, imgGrade and imgRound are labels and
 * take text. labRise and boxInfo have the same place on the card, so they are meant to show in
 * turn.
 */
const peak = (
  <box var="boxPeak" {...whole} mouseThrough visible={false}>
    <picture skin="ui/arena/bellSummit.webp" left={0} bottom={TABS + SHEET - 130} width={750} height={900} />
    <label var="imgGrade" {...place(175, 132, 400, 64)} size="big" brush textAlign="center" {...edge} />
    <label var="imgRound" {...place(225, 194, 300, 34)} size="name" bold textAlign="center" tone="notice" {...edge} />
    <box left={0} bottom={TABS + SHEET} width={750} height={240} mouseThrough>
      {stages.map((name, i) => (
        <box x={10 + i * 146} width={146} height={240} mouseThrough>
          <picture var={`img${i}`} skin="ui/arena/matchLampOff.webp" {...place(20, 30, 125, 171)} />
          <label {...place(0, 196, 146, 30)} size="second" bold textAlign="center" {...edge} text={name} />
        </box>
      ))}
    </box>
    <box left={0} right={0} height={SHEET} bottom={TABS} ground="paper" mouseEnabled>
      <picture skin="panel" {...whole} />
      <picture skin="card" {...place(36, 20, 678, 88)}>
        <label var="labTime" {...place(22, 24, 330, 40)} size="name" bold />
        <label var="countDownTime" {...place(456, 22, 200, 44)} size="head" bold tone="notice" textAlign="right" />
        <label var="labRise" {...place(330, 28, 180, 32)} size="second" tone="soft" textAlign="right" />
        <box var="boxInfo" {...place(330, 28, 180, 32)}>
          <label {...whole} size="second" tone="soft" textAlign="right" text="这一步还有" />
        </box>
      </picture>
      <Button var="myrace" skin="card-parchment" {...place(36, 120, 334, 130)}>
        <label {...place(24, 22, 280, 44)} size="head" brush text="我的对阵" />
        <label {...place(24, 74, 290, 32)} size="second" tone="soft" text="看看这一轮遇上谁" />
        <RedDot var="imgTipRace" />
      </Button>
      <Button var="btnQuiz" skin="card-parchment" {...place(380, 120, 334, 130)}>
        <label {...place(24, 22, 280, 44)} size="head" brush text="竞猜" />
        <label {...place(24, 74, 290, 32)} size="second" tone="soft" text="押中了，声望近乎翻倍" />
      </Button>
      <Door var="btnTop" mark="mark-war" x={64} y={278} label="对阵图" />
      <Door var="btnRecord" mark="mark-record" x={192} y={278} label="战报" />
      <Door var="buzheng" mark="mark-defence" x={320} y={278} label="布阵" />
      <Door var="btnRank" mark="chest" x={448} y={278} label="奖励" />
      <Door var="btnDazen" mark="mark-worship" x={576} y={278} label="膜拜" dot="imgTipMatch" />
    </box>
  </box>
);

/** The arena of grades: a bell that grows with its player, and the summit where the best strike theirs. */
export default (
  <Overlay top={0} bottom={0} ground="ink" decoration="无" mouseThrough={false} mouseEnabled>
    <label bgColor="#0E0A18" {...whole} />
    {ladder}
    {peak}
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <TitlePlate var="labTitle" text="跨泽段位赛" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <Button var="btnIntro" skin="btn-help" x={660} y={20} />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs
      var="tabWeaponStore"
      items={[
        { label: '段位赛', dot: 'imgShenbingTips1' },
        { label: '巅峰赛', dot: 'imgShenbingTips2' },
      ]}
    />
  </Overlay>
);
