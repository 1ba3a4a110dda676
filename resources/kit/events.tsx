import { ClaimedSink, CoinIcon, EventBanner, GoalCell, GoalProgressComp, IconBox, PackCard, PackCell } from '#classes';
import { Button, Caption, Lead, PriceButton, RedDot } from './basics';
import type { Common, PictureProps } from './controls';
import type { SceneElement } from './element';
import { Column } from './layout';
import { FullList, ItemBox } from './lists';
import type { Root } from './panel';
import { Page } from './panel';
import { place, whole } from './place';
import { PlacedDialog } from './popups';
import { Scenery } from './scenery';
import { gaps, stage } from './style';

const WIDTH = stage.width - 2 * gaps.margin;

interface EventPageProps extends Common, Root {
  /** What the event is about, where a page writes it by itself. */
  words?: SceneElement;
}

/** What each event shows on the sheet of its window: its face, which its row fills, and below what you put there. */
export const EventPage = ({
  children,
  words = <label name="labWords" x={28} y={72} width={308} height={62} size="second" wrap />,
  ...root
}: EventPageProps): SceneElement => (
  <Page gap={gaps.rows} {...root}>
    <EventBanner name="banner" width={WIDTH} height={208} ground="ink">
      {/* Light words can be read before the picture has come. */}
      <picture skin="card-dark" {...whole} />
      <picture name="imgAD" width={WIDTH} height={208} />
      <label name="labName" x={26} y={18} width={380} height={60} size="title" brush tone="title" />
      {words}
      <picture name="boxTime" skin="pill" x={26} y={138} width={250} height={44}>
        <picture skin="icon/hourglass_3.png" x={10} y={6} width={32} height={32} />
        <Lead x={50} centerY={0} width={50} height={28} size="note" tone="soft" text="剩余" />
        <label name="labTickAct" x={96} centerY={0} width={150} height={30} bold />
      </picture>
    </EventBanner>
    {children}
  </Page>
);

interface GroundProps {
  /** A place as large as the stage. */
  art: PictureProps['skin'];
  /** Fields of its picture and of what goes on below that, where the client changes them. */
  var?: string;
  foot?: string;
  /** How far it sinks into the night, so that words on it can be read. */
  dim?: number;
}

/** The place behind what an event shows, cut off where its card ends. */
export const Ground = ({ art, dim = 0, ...picture }: GroundProps): SceneElement => (
  <panel {...whole} mouseThrough>
    <Scenery skin={art} {...place(-36, -190, stage.width, stage.height)} {...picture} />
    {dim > 0 && <label bgColor="#101425" {...whole} alpha={dim} text="" />}
  </panel>
);

/** An item in a row of rewards. */
export const GiftItem = ({ side = 78 }: { side?: number }): SceneElement => (
  <IconBox width={side} height={side}>
    <ItemBox name="ctn" side={side} />
  </IconBox>
);

const gift = <GiftItem side={92} />;

/** "3/10": `UITools.setGoalProgress` fills it. */
export const GoalCount = ({ unit, ...props }: Common & { unit?: string }): SceneElement => (
  <box name="boxProgress" width={130} height={32} {...props}>
    <GoalProgressComp />
    <hBox x={0} y={0} height={32} space={2}>
      <label name="labCurrent" height={32} bold />
      <label height={32} text="/" />
      <label name="labGoal" height={32} />
      {unit && <label height={32} text={unit} />}
    </hBox>
  </box>
);

interface GoalRowProps extends Common {
  as?: (props: Common) => SceneElement;
}

/** Where a goal's button stands, by the width of its row. */
const columnOf = (width: number) => (width < 400 ? { right: 12, width: 104 } : { right: 24, width: 150 });

/** Something to reach, with its rewards; `showReach` tells how near it is. It stands in a `GoalList`. */
export const GoalRow = ({
  as: Cell = GoalCell,
  children,
  width = WIDTH,
  ...props
}: GoalRowProps & { width?: number }): SceneElement => (
  <Cell width={width} height={164} {...props}>
    <picture name="back" skin="row" {...whole} />
    <picture name="backReady" skin="card-parchment" {...whole} visible={false} />
    <picture name="backNext" skin="row-selected" {...whole} visible={false} />
    <richText name="desc" x={22} y={16} width={Math.min(480, width - 30)} height={34} bold />
    <list name="listItem" x={22} y={56} width={420} height={92} scroll="horizontal" gapX={12} cell={gift} />
    <richText name="labFar" x={346} y={70} width={220} height={34} textAlign="center" visible={false} />
    <box name="barFar" x={346} y={110} width={220} height={10} visible={false}>
      <label {...whole} bgColor="#D9CFB4" />
      <label name="done" left={0} width={60} top={0} bottom={0} bgColor="#2CB48B" />
    </box>
    <progressBar name="barNext" skin="progress" left={22} right={24} bottom={18} height={24} visible={false}>
      <Caption name="labDone" {...whole} size="note" />
    </progressBar>
    <Button name="go" kind="mist" small right={24} y={64} label="前往" />
    <Button name="get" kind="gold" small {...columnOf(width)} y={64} label="领取">
      <RedDot name="tip" />
    </Button>
    <label name="got" {...columnOf(width)} top={0} bottom={0} tone="off" textAlign="center" text="已领取" />
    {children}
  </Cell>
);

/** Goals with a gift or two each, two in a row. */
export const GoalGrid = ({ as, ...props }: GoalRowProps & { var: string }): SceneElement => (
  <FullList columns={2} gapX={12} gapY={gaps.rows} cell={<GoalRow as={as} width={333} />} {...props} />
);

interface GoalListProps extends Omit<Parameters<typeof FullList>[0], 'cell'> {
  cell?: SceneElement;
}

/** Goals, each as high as its state needs. */
export const GoalList = ({ cell = <GoalRow />, children, ...props }: GoalListProps): SceneElement => (
  <FullList gapY={gaps.rows} ownRowHeights cell={cell} {...props}>
    <ClaimedSink />
    {children}
  </FullList>
);

interface GoalDialogProps {
  title: string;
  /** Field of the list. */
  list: string;
  /** Field of the sign that there are more below. */
  more?: string;
  as?: GoalRowProps['as'];
}

/** Goals on a scroll. */
export const GoalDialog = ({ as, list, more, title }: GoalDialogProps): SceneElement => (
  <PlacedDialog width={700} height={980} title={title}>
    <Column left={60} right={60} top={100} bottom={84}>
      <GoalList var={list} cell={<GoalRow as={as} width={580} />} />
    </Column>
    {more && <picture var={more} skin="arrow-down" centerX={0} bottom={46} visible={false} />}
  </PlacedDialog>
);

/** An event that is a list of goals. */
export const GoalPage = ({ children, row }: Common & { row?: SceneElement }): SceneElement => (
  <EventPage>
    <GoalList var="listRwd" cell={row} />
    {children}
  </EventPage>
);

/** A paid pack. */
export const PackRow = ({
  as: Cell = PackCell,
  children,
  width = WIDTH,
  ...props
}: GoalRowProps & { width?: number }): SceneElement => (
  <Cell width={width} height={152} {...props}>
    <picture skin="row" {...whole} />
    <label name="labName" left={20} y={12} width={260} height={34} size="name" bold />
    <label name="labLeft" right={20} y={14} width={220} height={30} size="note" tone="soft" textAlign="right" />
    <list
      name="listItem"
      left={18}
      right={172}
      y={52}
      height={86}
      scroll="horizontal"
      gapX={width < 600 ? 6 : 8}
      cell={<GiftItem side={width < 600 ? 76 : 86} />}
    />
    <PriceButton name="btnMoney" small right={18} y={60} width={150} label="" />
    <Button name="btnCoin" kind="gold" small right={18} y={60} label="">
      <picture name="icon" skin="coin-jade" x={12} y={18} width={36} height={36}>
        <CoinIcon />
      </picture>
      <RedDot name="tip" />
    </Button>
    <label name="labSold" right={18} y={60} width={150} height={72} size="name" tone="off" textAlign="center" />
    {children}
  </Cell>
);

const packCard = (
  <PackCard width={333} height={266}>
    <picture skin="row" {...whole} />
    <label name="labName" left={16} right={16} y={14} height={34} size="name" bold textAlign="center" />
    <list name="listItem" centerX={0} y={56} width={192} height={92} scroll="horizontal" gapX={8} cell={gift} />
    <label name="labLeft" left={16} right={16} y={152} height={26} size="note" tone="soft" textAlign="center" />
    <PriceButton name="btnMoney" small centerX={0} y={182} width={280} label="" />
    <Button name="btnCoin" kind="gold" small centerX={0} y={182} width={280} label="">
      <picture name="icon" skin="coin-jade" x={76} y={18} width={36} height={36}>
        <CoinIcon />
      </picture>
      <RedDot name="tip" />
    </Button>
    <label name="labSold" left={16} right={16} y={182} height={72} size="name" tone="off" textAlign="center" />
  </PackCard>
);

/** Paid packs, two in a row. */
export const PackGrid = (props: Omit<GoalListProps, 'cell'>): SceneElement => (
  <FullList cell={packCard} columns={2} gapY={gaps.rows} empty="礼包都已买下" {...props} />
);

/** An event that sells packs. */
export const PackPage = ({ children }: Common): SceneElement => (
  <EventPage>
    <label var="labDesc" height={26} size="second" tone="soft" textAlign="center" />
    <PackGrid var="listGift" />
    {children}
  </EventPage>
);

/** Paid packs above the panel that offers them. */
export const PackDialog = (): SceneElement => (
  <PlacedDialog width={640} height={900} titleVar="labPanelTitle" titleWidth={320}>
    <label var="labDesc" x={60} y={84} width={520} height={26} size="second" tone="soft" textAlign="center" />
    <list
      var="listGift"
      x={60}
      top={122}
      bottom={80}
      width={520}
      scroll="vertical"
      gapY={12}
      cell={<PackRow width={520} />}
    />
    <picture var="imgTipDown" skin="arrow-down" centerX={0} bottom={44} visible={false} />
  </PlacedDialog>
);
