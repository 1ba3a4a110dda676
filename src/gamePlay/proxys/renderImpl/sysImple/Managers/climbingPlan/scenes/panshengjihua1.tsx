/*
 * Lays out the page of the climb from top to bottom: the mountain with the gifts over it and the
 * progress bar at its foot, the row of days between two arrows, four tabs, and the list of tasks.
 * The three cells declared first serve as templates for `listRwd`, `listDay` and `listTask`. Code
 * reaches the parts by their `var` and `name`, as the test does with `boxStep`, `btnGet` and
 * `btnBuy`, so renaming one here breaks it there.
 */
import { RiseTabBox, RiseTaskBox, RiseTierBox } from '#classes';
import { Button, Caption, FullList, ItemBox, Lead, Page, place, RedDot, SubTabs, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * Mountain, progress bar and task rows share this width, and the pill with the points follows it.
 * The row of days doesn't: its 638 and the right arrow's 666 are numbers of their own.
 */
const WIDTH = 678;
const TIERS = 5;
/**
 * 678 / 5 = 135.6, so five tiers without gaps fill the width exactly.
 */
const PITCH = WIDTH / TIERS;

/** Beside the days: fingers hit it as far as the edge of the screen. */
const arrow = { skin: 'btn-arrow', y: 16, width: 32, height: 40, hitArea: [-8, -16, 56, 72] } as const;

/** The mountain that the gifts lead up. */
const HIGH = 400;

/**
 * The cell is as high as the mountain and `boxStep` only 190 of its 400, which leaves room to set
 * each step at another height. The three pictures of its states lie on the same spot.
 */
const tier = (
  <RiseTierBox width={PITCH} height={HIGH} mouseThrough>
    <box name="boxStep" x={0} y={0} width={PITCH} height={190} mouseThrough>
      {(['Ahead', 'Now', 'Done'] as const).map((state) => (
        <picture name={`img${state}`} skin={`ui/feisheng/step${state}.png`} {...place(3, 68, 130, 104)} />
      ))}
      <ItemBox name="ctn" side={92} anchorX={0.5} anchorY={0.5} x={(PITCH - 92) / 2} y={8} />
      <RedDot name="imgTipRwd" right={16} top={2} />
      <Caption name="labCnt" {...place(0, 106, PITCH, 34)} size="name" />
    </box>
  </RiseTierBox>
);

/**
 * Seven of 82 with six gaps of 10 take 634 of the list's 638. The frame of the selected day stands
 * out by 4 on each side.
 */
const day = (
  <RiseTabBox width={82} height={72} mouseEnabled>
    <picture skin="card" {...whole} />
    <picture name="selectBox" skin="cell-selected" x={-4} y={-4} width={90} height={80} visible={false} />
    <label name="day" left={0} right={0} y={18} height={36} bold textAlign="center" />
    <RedDot name="imgTip" />
  </RiseTabBox>
);

/**
 * The three buttons and the label `btnHasGet` share one place at the right, so a row has room for
 * just one of them at a time.
 */
const task = (
  <RiseTaskBox width={WIDTH} height={144}>
    <picture skin="row" {...whole} />
    <label name="labDesc" x={22} y={12} width={470} height={32} size="name" bold />
    <label name="boxProgress" x={300} y={14} width={140} height={30} bold tone="notice" />
    <list name="listItem" cell={rewardCell} columns={4} gapX={10} x={20} y={48} width={390} height={88} />
    <Button name="btnGet" kind="gold" small right={24} y={36}>
      <picture skin="red-dot" right={-6} top={-6} />
    </Button>
    <Button name="btnBuy" kind="neutral" small right={24} y={36}>
      <picture skin="coin-jade" x={12} y={18} width={36} height={36} />
    </Button>
    <Button name="btnGoto" kind="mist" small right={24} y={36} label="前往" />
    <label name="btnHasGet" right={24} y={36} width={150} height={72} size="name" tone="off" textAlign="center" />
  </RiseTaskBox>
);

/** Tasks by days, and gifts for the points that they bring. */
export default (
  <Page gap={12}>
    <box height={HIGH + 24}>
      <panel {...place(0, 0, WIDTH, HIGH)} mouseThrough>
        <picture skin="ui/feisheng/ascensionPeak.webp" {...place(-36, -170, 750, 1000)} />
      </panel>
      <picture skin="frame" {...place(-4, -4, WIDTH + 8, HIGH + 8)} mouseThrough />
      <picture skin="pill" ground="ink" {...place(16, 16, 210, 44)}>
        <Lead x={18} centerY={0} width={50} height={28} size="note" tone="soft" text="还剩" />
        <label var="labTickAct" x={64} centerY={0} width={140} height={30} bold />
      </picture>
      <picture skin="pill" ground="ink" {...place(WIDTH - 146, 16, 130, 44)}>
        <label var="labProRwd" {...whole} bold textAlign="center" />
      </picture>
      <list var="listRwd" {...place(0, 0, WIDTH, HIGH)} columns={TIERS} gapX={0} cell={tier} mouseThrough />
      <progressBar var="proRwd" skin="progress-gold" x={0} y={HIGH + 8} width={WIDTH} height={16} />
    </box>
    <box height={72}>
      <Button var="btnLast" {...arrow} x={-20} rotation={180} />
      <list var="listDay" x={20} y={0} width={638} height={72} columns={7} gapX={10} selectEnabled cell={day} />
      <Button var="btnNext" {...arrow} x={666} />
    </box>
    <SubTabs
      var="tabType"
      items={[
        { label: '今日', dot: 'imgTipTab0' },
        { label: '修行', dot: 'imgTipTab1' },
        { label: '闯关', dot: 'imgTipTab2' },
        { label: '路边铺', dot: 'imgTipTab3' },
      ]}
    />
    <FullList var="listTask" cell={task} gapY={12} />
  </Page>
);
