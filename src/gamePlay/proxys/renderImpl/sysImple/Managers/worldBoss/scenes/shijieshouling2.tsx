/*
 * Lays out the shop for points: a row with the score and the currency, and below it a list of
 * shelves, each with a piece of the progress line on its left and its goods on the right. The
 * templates nest, `good` in the list of `shelf` and `shelf` in `listLayer`. Their parts carry
 * `name` instead of `var`, because they are repeated for every cell; only the page's own nodes
 * have a `var`.
 */
import { CoinIcon, ScoreStoreCell, ScoreStoreItem } from '#classes';
import { EventPage, FullList, ItemBox, place, Row, whole } from '#kit';

/**
 * Height of a shelf. The list has no gap between shelves, so the line of one meets the line of the
 * next.
 */
const HIGH = 264;
/**
 * Middle of the progress line: the bar runs from 35 to 45 and the number's square from 8 to 72.
 */
const NODE = 40;

/**
 * Three of these and two gaps of 14 take 3 * 174 + 28 = 550, which fits the list's width of 580.
 * The item box ignores the mouse, so a tap on it goes to the cell.
 */
const good = (
  <ScoreStoreCell width={174} height={236} mouseEnabled>
    <picture skin="card" {...whole} />
    <ItemBox name="ctn" side={92} x={41} y={12} mouseEnabled={false} />
    <label name="name" {...place(4, 108, 166, 28)} size="second" bold textAlign="center" />
    <label name="ldesc" {...place(20, 136, 62, 26)} size="note" tone="soft" textAlign="right" text="已兑" />
    <label name="limit" {...place(88, 136, 80, 26)} size="note" bold />
    <picture skin="btn-neutral-s" {...place(12, 168, 150, 56)} />
    <picture name="wealthType" skin="coin-jade" {...place(34, 180, 32, 32)}>
      <CoinIcon _tip={false} />
    </picture>
    <label name="money" {...place(72, 180, 80, 32)} size="name" bold />
    <picture name="imgCount" skin="badge" {...place(4, 6, 60, 28)} visible={false}>
      <label {...whole} size="note" bold ground="ink" textAlign="center" text="珍品" />
    </picture>
  </ScoreStoreCell>
);

/**
 * Half of a shelf's line, 132 high.
 */
const Line = ({ name, y, fill }: { name: string; y: number; fill: string }) => (
  <label name={name} bgColor={fill} {...place(NODE - 5, y, 10, HIGH / 2)} />
);

/**
 * Later children lie on top: the green halves cover their pale grounds, the square hides the joint
 * at 132, and boxLock lies over the goods and takes their taps while it is visible.
 */
const shelf = (
  <ScoreStoreItem width={678} height={HIGH}>
    <Line name="upDi" y={0} fill="#CDBB96" />
    <Line name="up" y={0} fill="#2CB48B" />
    <Line name="downDi" y={HIGH / 2} fill="#CDBB96" />
    <Line name="down" y={HIGH / 2} fill="#2CB48B" />
    <picture skin="cell-empty" {...place(NODE - 32, HIGH / 2 - 32, 64, 64)} />
    <picture name="imgOpen" skin="cell-green" {...place(NODE - 32, HIGH / 2 - 32, 64, 64)} />
    <label name="labCeng" {...place(NODE - 32, HIGH / 2 - 22, 64, 44)} size="head" bold textAlign="center" />
    <label
      name="labCeng2"
      {...place(NODE - 32, HIGH / 2 - 22, 64, 44)}
      size="head"
      bold
      ground="ink"
      textAlign="center"
    />
    <list name="list" {...place(96, 14, 580, 236)} columns={3} gapX={14} cell={good} />
    <box name="boxLock" {...place(96, 14, 560, 236)} mouseEnabled>
      <picture skin="card" {...whole} alpha={0.5} />
      {/* In place of the prices: what waits here can be read. */}
      <picture skin="sign" {...place(4, 160, 552, 72)} />
      <picture skin="lock" {...place(66, 172, 46, 46)} />
      <label name="labLock" {...place(116, 178, 376, 36)} bold ground="ink" textAlign="center" />
    </box>
  </ScoreStoreItem>
);

/** Shelves that points open, one above the other. */
export default (
  <EventPage>
    <Row height={44} gap={12}>
      <label width={110} tone="soft" text="讨伐积分" />
      <label var="labScore" width={130} size="name" bold tone="notice" />
      <label var="labCoin" grow tone="soft" textAlign="right" />
      <label var="labNum" width={130} size="name" bold />
    </Row>
    <FullList var="listLayer" cell={shelf} gapY={0} />
  </EventPage>
);
