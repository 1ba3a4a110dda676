import { EditorImg, PassHead, RewardBaseAwardCell, ZhanLingRwdItem } from '#classes';
import { Button, Lead, PriceButton, RedDot, TitlePlate } from './basics';
import type { Common } from './controls';
import type { SceneElement } from './element';
import { Row } from './layout';
import { ItemBox, ListRow } from './lists';
import type { Root } from './panel';
import { SubTabs } from './panel';
import { whole } from './place';
import { Dusk } from './scenery';
import { stage } from './style';

/** Of the sheet, and of a row. */
const SHEET = 424;
const ROW = 118;
const GIFT = 92;
const SPINE = 266;
const HALF = ROW / 2;

const bar = (name: string, y: number, colour: string, x = SPINE): SceneElement => (
  <label name={name} bgColor={colour} x={x} y={y} width={12} height={HALF} text="" />
);

const freeGift = (x: number): SceneElement => (
  <box name="listFreeRwd" x={x} y={13} width={GIFT} height={GIFT}>
    <picture name="effget" skin="cell-selected" left={-7} right={-7} top={-7} bottom={-7} />
    <box name="ctn" width={GIFT} height={GIFT} />
    <picture name="lock" skin="lock" x={4} y={2} width={36} height={36} />
    <picture name="act" skin="check-on" centerX={0} centerY={0} />
    <picture name="imgBuy" skin="btn-plus" centerX={0} centerY={0} mouseEnabled />
    <picture name="imgTip" skin="red-dot" right={-6} top={-6} visible={false} />
  </box>
);

const paidGift = (
  <ZhanLingRwdItem width={GIFT} height={GIFT}>
    {/* Below the item, whose count reaches its edge. */}
    <picture name="effget" skin="cell-selected" left={-7} right={-7} top={-7} bottom={-7} visible={false} />
    <ItemBox name="ctn" side={GIFT} />
    <picture name="lock" skin="lock" x={4} y={2} width={36} height={36} visible={false} />
    <picture name="act" skin="check-on" centerX={0} centerY={0} visible={false} />
    <picture name="imgBuy" skin="btn-plus" centerX={0} centerY={0} visible={false} mouseEnabled />
  </ZhanLingRwdItem>
);

interface StepProps extends Pick<Common, 'children'> {
  /** Runtime class of the row. */
  as?: (props: Common) => SceneElement;
  /** Name of a red dot on the threshold. */
  dot?: string;
}

/** A row of a pass without a paid side: the threshold on the way, and a card with the gift and its name. */
const FreeStep = (): SceneElement => (
  <RewardBaseAwardCell width={714} height={ROW}>
    <picture name="imgNext" skin="row-selected" x={146} y={4} width={542} height={ROW - 8} />
    <picture skin="row" x={146} y={4} width={542} height={ROW - 8} alpha={0.6} />
    {bar('imgUpBg', 0, '#D5C49C', 74)}
    {bar('imgDownBg', HALF, '#D5C49C', 74)}
    {bar('imgUpProg', 0, '#2CB48B', 74)}
    {bar('imgDownProg', HALF, '#2CB48B', 74)}
    <picture skin="pill" x={34} y={HALF - 20} width={92} height={40} />
    <picture name="imgAv" skin="pill-lit" x={34} y={HALF - 20} width={92} height={40} />
    <label name="labPoints" x={34} y={HALF - 20} width={92} height={40} ground="ink" bold textAlign="center" />
    {freeGift(164)}
    <label name="labFree" x={284} y={41} width={380} height={36} size="name" bold />
  </RewardBaseAwardCell>
);

/** A row of a pass: the free gift, the threshold on the way, and the paid gifts. */
export const PassStep = ({ as: Cell = RewardBaseAwardCell, children, dot }: StepProps): SceneElement => (
  <Cell width={714} height={ROW}>
    <label name="imgNext" bgColor="#2CB48B" alpha={0.24} left={0} right={0} top={0} height={ROW} text="" />
    {bar('imgUpBg', 0, '#D5C49C')}
    {bar('imgDownBg', HALF, '#D5C49C')}
    {bar('imgUpProg', 0, '#2CB48B')}
    {bar('imgDownProg', HALF, '#2CB48B')}
    <picture skin="pill" x={226} y={HALF - 20} width={92} height={40} />
    <picture name="imgAv" skin="pill-lit" x={226} y={HALF - 20} width={92} height={40} />
    <label name="labPoints" x={226} y={HALF - 20} width={92} height={40} ground="ink" bold textAlign="center" />
    {dot && <picture name={dot} skin="red-dot" x={296} y={HALF - 26} visible={false} />}
    {freeGift(92)}
    <label name="labPay" x={456} y={43} width={240} height={32} ground="ink" />
    <list name="listPayRwd" x={350} y={6} width={332} height={106} scroll="horizontal" gapX={14} cell={paidGift} />
    {children}
  </Cell>
);

interface PassProps extends Root {
  /** Field of the ladder. */
  list: string;
  /** Field of the button that buys the paid side. */
  buy?: string;
  step?: SceneElement;
  title?: string;
  /** Stands beside the score. */
  more?: SceneElement;
  /** For the foot of the window. */
  tabs?: SceneElement;
  /** There is no paid side: gifts stand on cards with their names. */
  isFree?: boolean;
  children?: Common['children'];
}

/** A reward pass: its face, the score, and the ladder with its free side left and its paid side right. */
export function PassPanel({
  list,
  buy = 'btnAct',
  title = '战令',
  more,
  tabs,
  isFree = false,
  step = isFree ? <FreeStep /> : <PassStep />,
  children,
  ...root
}: PassProps): SceneElement {
  const foot = tabs ? 102 : 0;
  return (
    <box width={stage.width} height={stage.height} top={0} bottom={0} decoration="无" {...root}>
      <Dusk />
      <PassHead var="boxPass" {...whole}>
        <picture name="imgBg" skin="ui/common/bg_zhanling1.jpg" x={0} y={0} width={stage.width} height={stage.height} />
        <picture skin="veil" x={0} y={0} width={stage.width} height={SHEET + 20} />
        <EditorImg name="imgHero" x={392} y={56} width={300} height={420} />
        <picture skin="shade-top" left={0} right={0} top={0} height={130} />
        <picture skin="panel" left={0} right={0} top={SHEET} bottom={foot ? foot - 6 : 0} />
        <label name="labPass" x={40} y={136} width={340} height={170} size="ribbon" brush tone="title" ground="ink" />
        <picture name="boxEnd" skin="card-dark" x={480} y={362} width={236} height={52} ground="ink" visible={!isFree}>
          <label x={18} width={44} centerY={0} height={30} text="大奖" />
          <label name="labEnd" x={66} width={164} centerY={0} height={30} size="second" bold tone="notice" />
        </picture>
        <label name="labScoreName" x={44} y={452} width={170} height={26} size="second" tone="soft" />
        <label name="labScore" x={44} y={478} width={140} height={60} size="big" bold tone="notice" />
        <label name="labMissing" x={250} y={462} width={290} height={32} size="name" bold />
        <label name="labNext" x={250} y={500} width={290} height={28} size="second" tone="soft" />
      </PassHead>
      <TitlePlate var="labTitle" text={title} />
      <Button var="btnClose" skin="btn-back" x={14} y={14} />
      <Button var="btnIntro" skin="btn-help" x={660} y={20} />
      <hBox x={42} y={318} space={8}>
        <Lead var="labTimeStr" height={30} ground="ink" outline="dark" text="还剩" />
        <label var="labTime" height={30} ground="ink" outline="dark" />
      </hBox>
      <box var="boxLadder" {...whole} mouseThrough>
        <box var="boxPaid" {...whole} mouseThrough visible={!isFree}>
          <picture skin="card-dark" x={346} width={368} top={556} bottom={foot + 12} />
          <label x={374} y={570} width={200} height={34} size="name" bold ground="ink" tone="notice" text="高级战令" />
        </box>
        <label
          x={66}
          y={570}
          width={180}
          height={34}
          size="name"
          bold
          textAlign="center"
          text="免费"
          visible={!isFree}
        />
        <picture var="imgTipUp" skin="red-dot" x={180} y={560} visible={false} />
        <list
          var={list}
          x={18}
          width={714}
          top={isFree ? 560 : 612}
          bottom={foot + 118}
          scroll="vertical"
          gapY={0}
          cell={step}
        />
        <Button var="btnTen" x={isFree ? 237 : 44} width={276} bottom={foot + 24} label="全部领取" />
        <PriceButton var={buy} x={382} width={296} bottom={foot + 24} label="" visible={!isFree} />
      </box>
      {more}
      {children}
      {/* In the frame of an icon its picture would reach below the tabs. */}
      <picture skin="tabbar" left={0} right={0} bottom={tabs ? 0 : -102} height={102} />
      {tabs}
    </box>
  );
}

interface TaskPassProps extends Omit<PassProps, 'buy' | 'list'> {
  /** Cell of a task. */
  task: SceneElement;
  /** Fields of the red dots: rewards, tasks of the day, and of the week. */
  dots: readonly [rewards: string, daily: string, weekly: string];
}

/** A pass whose points are earned by tasks, which stand behind tabs of their own, and can be bought. */
export const TaskPass = ({ dots, more, task, ...props }: TaskPassProps): SceneElement => (
  <PassPanel
    list="listRwd"
    buy="btnActive"
    more={
      <box {...whole} mouseThrough>
        {more}
        <Button var="btnBuyPoints" skin="btn-plus" x={176} y={482} width={52} height={52} />
        <SubTabs
          var="tabContentType"
          x={30}
          y={374}
          width={410}
          items={['奖励', '每日', '每周'].map((label, i) => ({ label, dot: dots[i] }))}
        />
        <list var="listTask" x={36} width={678} top={570} bottom={24} scroll="vertical" gapY={12} cell={task} />
      </box>
    }
    {...props}
  />
);

/** A task of such a pass. */
export const PassTask = ({ as, got }: { as: (props: Common) => SceneElement; got: string }): SceneElement => (
  <ListRow
    as={as}
    picture={<ItemBox name="ctn" side={100} />}
    title="labName"
    note="labDesc"
    action={
      <Row>
        <Button name="btnOper" kind="mist" small width={150} label="前往" />
        <RedDot name="imgTip" />
      </Row>
    }
  >
    <picture free name={got} skin="check-on" x={-60} y={-4} width={40} height={40} visible={false} />
  </ListRow>
);
