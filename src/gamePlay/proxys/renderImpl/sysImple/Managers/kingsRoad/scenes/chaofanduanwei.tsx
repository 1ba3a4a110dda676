/*
 * Lays out the main screen of the ladder: season, rank and doors lie over the picture of the
 * mountain, and a paper panel from 796 down holds tier, rewards and the buttons for a match. The
 * nodes with a var are left for code to fill; most texts here are fixed captions. boxAimLevInfo
 * and boxMaxLevInfo take the very same place, so only one of them can be readable at a time.
 * boxKing and boxBoss start hidden and empty, and end 96 above the bottom, where the tabs are. The
 * tabs carry the tags 0, 1 and 3, which differ from their positions.
 */
import { AtFoot, EditorImg, ModelBox } from '#classes';
import { Button, Door, Foot, ModePlace, Progress, place, RedDot, Stakes, Tabs, whole } from '#kit';

/**
 * Shared by the labels that lie straight on the picture, such as labSeason, labMyRank and labAim;
 * those on a sign or a card do without it. It is spread into each label, so a change here reaches
 * all of them, and an outline or ground written after the spread would win over it. The const
 * assertion keeps both values as literals; as plain strings they would no longer fit a property
 * that takes only certain names.
 */
const edge = { outline: 'dark', ground: 'ink' } as const;

/** A mountain to climb within a season, tier by tier. */
export default (
  <ModePlace title="巅峰云梯" picture="ui/modes/ladderHill.webp" fixed>
    <label var="labSeason" {...place(24, 150, 200, 34)} bold {...edge} />
    <label var="labSeasonTime" {...place(24, 184, 400, 30)} size="second" {...edge} />
    <label var="imgGroupName" {...place(440, 150, 100, 34)} bold textAlign="right" {...edge} />
    <label var="labMyRank" {...place(546, 150, 180, 34)} bold textAlign="right" tone="notice" {...edge} text="未上榜" />
    <Door var="btnSeasonTop" mark="mark-rank" x={20} y={232} edged label="群英" />
    <Door var="btnRwdInfo" mark="chest" x={20} y={350} edged label="奖励" />
    <Door var="boxKingReward" mark="mark-limited" x={20} y={468} edged label="战令" />
    <box var="boxNextLev" {...place(450, 584, 270, 130)} mouseThrough>
      <picture skin="sign" {...place(25, 0, 220, 52)}>
        <label var="labNextLev" {...whole} textAlign="center" tone="title" />
      </picture>
      <label var="labAim" {...place(0, 56, 270, 30)} size="second" textAlign="center" {...edge} />
    </box>
    <box var="boxModel" x={392} y={778} width={1} height={1}>
      <ModelBox />
    </box>
    <box var="boxLevEff" x={186} y={786} width={1} height={1} mouseThrough>
      <EditorImg var="imgPointIcon" {...place(-38, -316, 76, 76)} />
      <picture skin="sign" {...place(-110, -52, 220, 52)}>
        <label var="labPlace" {...whole} textAlign="center" tone="title" />
      </picture>
    </box>
    <box left={0} right={0} top={796} bottom={0} ground="paper" mouseEnabled>
      <picture skin="panel" {...whole} />
      <picture skin="card" {...place(36, 20, 678, 112)}>
        <AtFoot share={0.25} />
        <label var="labLev" {...place(22, 32, 150, 50)} size="title" brush />
        <box var="boxAimLevInfo" {...place(178, 22, 490, 76)} mouseThrough>
          <box {...place(0, 0, 354, 24)}>
            <Progress var="prgUpLev" skin="progress-gold" left={0} right={0} top={0} text="labPoints" />
          </box>
          <label var="labUpLevDesc" {...place(0, 32, 480, 30)} size="second" tone="notice" />
          <box var="boxBuffer" {...place(0, 42, 480, 28)}>
            <progressBar var="prgDowLev" skin="progress" {...place(0, 2, 130, 24)} value={1} />
            <label {...place(144, 0, 300, 28)} size="second" tone="soft" text="护阶 · 输了先扣这里" />
          </box>
        </box>
        <box var="boxMaxLevInfo" {...place(178, 22, 490, 76)}>
          <label {...place(0, 18, 110, 34)} tone="soft" text="云外积分" />
          <label var="labMaxLevPoints" {...place(116, 14, 200, 44)} size="head" bold />
        </box>
      </picture>
      <picture skin="card" {...place(36, 142, 330, 112)}>
        <AtFoot share={0.6} />
        <richText var="labLevRwdDesc" {...place(18, 10, 270, 30)} size="second" bold />
        <Button var="btnLevIntro" skin="btn-help" {...place(290, 6, 32, 32)} hitArea={[-14, -14, 60, 44]} />
        <Stakes var="listLevRwd" side={60} count={3} x={18} y={42} />
        <Button var="btnGetLevRwd" kind="gold" small {...place(228, 34, 94, 72)} label="领取" />
        <RedDot var="imgTipLevRwd" right={2} top={26} />
      </picture>
      <picture skin="card" {...place(380, 142, 334, 112)}>
        <AtFoot share={0.6} />
        <label {...place(18, 10, 300, 30)} size="second" bold text="季末守住可得" />
        <Stakes var="listSeasonRwd" side={60} count={4} x={18} y={42} />
      </picture>
      <Foot>
        <Door var="btnChlgRcd" mark="mark-record" x={44} y={278} label="战报" />
        <Door var="btnFmt" mark="mark-defence" x={136} y={278} label="布阵" />
        <Door var="btnShop" mark="nav-shop" x={228} y={278} label="商店" />
        <Door var="btnSeasonRst" mark="mark-war" x={320} y={278} label="战绩" />
        <Button var="btnBuyChlgT" skin="pill" {...place(490, 266, 208, 48)}>
          <label {...place(18, 8, 50, 32)} size="second" ground="ink" text="还剩" />
          <label var="labChlgT" {...place(68, 8, 80, 32)} bold ground="ink" />
          <label {...place(164, 4, 30, 38)} ground="ink" outline="dark" size="head" bold tone="gain" text="+" />
        </Button>
        <Button var="btnFindTarget" {...place(474, 324, 240, 80)} label="寻对手">
          <RedDot quiet var="imgTipMatch" />
        </Button>
        <label var="labChlgTByYB" {...place(474, 408, 240, 28)} size="note" tone="soft" textAlign="center" />
      </Foot>
    </box>
    <box var="boxKing" left={0} right={0} top={0} bottom={96} mouseThrough visible={false} />
    <box var="boxBoss" left={0} right={0} top={0} bottom={96} mouseThrough visible={false} />
    <box var="boxTabs" left={0} right={0} bottom={0} height={114} mouseThrough>
      <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
      <Tabs
        var="tabWuShen"
        items={[
          { label: '段位', tag: 0, dot: 'artsSign' },
          { label: '武神', tag: 1 },
          { label: '首领', tag: 3 },
        ]}
      />
    </box>
  </ModePlace>
);
