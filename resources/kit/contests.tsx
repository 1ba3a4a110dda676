import { mistPlace } from '#art/backdrop/bridge';
import {
  BoutCell,
  BoutHero,
  DuelBox,
  FellowGrid,
  GrowWithParent,
  IconBox,
  ModelBox,
  MoveCell,
  RecordBox,
  RivalCell,
  ViewSwitcher,
} from '#classes';
import type { Skin } from '#skins';
import { Button, Caption, TitlePlate } from './basics';
import { lootCell } from './bosses';
import type { Common, PictureProps } from './controls';
import type { SceneElement } from './element';
import { Grid } from './layout';
import { ItemBox } from './lists';
import type { Root } from './panel';
import { place, whole } from './place';
import { gaps, stage } from './style';

const WIDTH = stage.width - 2 * gaps.margin;

/** Two who are about to fight, in front of the ground `art`: its `dataSource` is a `Duel`. */
export const Duel = ({
  art = 'arenaRing',
  high = 440,
  children,
  ...props
}: Common & { art?: string; high?: number }): SceneElement => {
  const side = (name: 'Mine' | 'Theirs') => {
    const edge = name === 'Mine' ? { left: 24 } : { right: 24 };
    const textAlign = name === 'Mine' ? 'left' : 'right';
    const words = { ...edge, width: 270, textAlign, outline: 'dark' } as const;
    return [
      <label name={`labNote${name}`} {...words} top={18} height={32} size="second" />,
      <label name={`labName${name}`} {...words} bottom={46} height={34} size="name" bold />,
      <label name={`labPower${name}`} {...words} bottom={12} height={34} size="name" bold tone="notice" />,
    ];
  };
  return (
    <DuelBox width={WIDTH} height={high} ground="ink" {...props}>
      <box name="place" {...whole} width={WIDTH} height={high} mouseThrough>
        <picture skin={`ui/arena/${art}.webp`} x={-36} y={-150} width={stage.width} height={stage.height} />
        <picture name="imgMine" x={-6} bottom={-36} width={320} height={448} />
        <picture name="imgTheirs" x={364} bottom={-36} width={320} height={448} anchorX={0.5} scaleX={-1} />
        <picture skin="shade-foot" left={0} right={0} bottom={0} height={150} />
      </box>
      <picture skin="spinner-core" centerX={0} bottom={52} width={72} height={72} />
      <Caption name="labOdds" centerX={0} bottom={12} width={150} height={34} size="name" />
      {side('Mine')}
      {side('Theirs')}
      {children}
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
    </DuelBox>
  );
};

/** Faces to choose a rival from: the cells of a list that shows `Rival`s. */
export const RivalFace = (): SceneElement => (
  <RivalCell width={112} height={164}>
    <picture skin="cell-empty-dark" x={4} y={0} width={104} height={104} />
    <picture name="imgHead" x={8} y={4} width={96} height={96} />
    <picture name="selectBox" skin="cell-selected" x={-4} y={-8} width={120} height={120} visible={false} />
    <label name="labName" left={-4} right={-4} y={108} height={26} size="note" textAlign="center" />
    <label name="labPower" left={-4} right={-4} y={134} height={28} size="second" bold textAlign="center" />
  </RivalCell>
);

/** A few small items in a row, such as what a victory brings: a list of items. */
export const Stakes = ({
  side = 64,
  count = 3,
  ...props
}: Common & { side?: number; count?: number }): SceneElement => (
  <list
    width={count * (side + 10) - 10}
    height={side}
    columns={count}
    gapX={10}
    cell={
      <IconBox width={side} height={side}>
        <ItemBox name="ctn" side={side} />
      </IconBox>
    }
    {...props}
  />
);

/** What a fight has moved, from old to new: the cells of a list of `Move`s. */
const MoveRow = (): SceneElement => (
  <MoveCell width={330} height={72} ground="ink">
    <label name="labName" x={0} width={80} centerY={0} height={30} size="second" tone="soft" textAlign="right" />
    <label name="labNow" x={92} width={156} centerY={0} height={40} size="head" bold outline="dark" />
    <label name="labGain" x={244} width={86} centerY={0} height={34} size="name" bold outline="dark" />
    <progressBar name="bar" skin="progress-gold" x={92} y={54} width={236} height={16} visible={false} />
  </MoveCell>
);

/** What the best will get, where there is nothing to tap yet. */
export const FirstPrize = ({ title, list, ...props }: Common & { title: string; list: string }): SceneElement => (
  <box width={480} height={122} {...props}>
    <label x={0} width={480} height={30} size="second" tone="soft" textAlign="center" text={title} />
    <list var={list} cell={lootCell} columns={5} rows={1} gapX={14} centred {...place(23, 42, 436, 76)} />
  </box>
);

/** How a fight ended for somebody: the same seal everywhere. */
export const Verdict = ({ won, ...props }: PictureProps & { won: boolean }): SceneElement => (
  <picture skin={won ? 'ui/code/img_sheng.png' : 'ui/code/img_bai.png'} {...props} />
);

const HERO = 66;
const hero = (
  <BoutHero width={HERO} height={HERO}>
    <FellowGrid name="ctn" width={HERO} height={HERO} />
    <picture name="imgBack" skin="ui/arena/matchBack.png" {...whole} width={HERO} height={HERO} visible={false} />
  </BoutHero>
);

/** One fight between two line-ups, before and after it: the cells of a list of `Bout`s. */
export const BoutRow = (): SceneElement => {
  const seal = { centerX: 0, centerY: 0, width: 74, height: 74, visible: false };
  return (
    <BoutCell width={WIDTH} height={100}>
      <picture skin="row" {...whole} />
      <picture name="selectBox" skin="row-selected" {...whole} visible={false} />
      <list name="listMine" x={14} y={6} width={280} height={HERO} columns={6} gapX={-22} cell={hero} />
      <list name="listTheirs" x={384} y={6} width={280} height={HERO} columns={6} gapX={-22} cell={hero} />
      <label name="labPowerMine" x={14} y={73} width={280} height={24} size="note" bold textAlign="right" />
      <label name="labPowerTheirs" x={384} y={73} width={280} height={24} size="note" bold />
      <label name="labNumber" centerX={0} centerY={0} width={80} height={60} size="big" brush textAlign="center" />
      <Verdict won name="imgWon" {...seal} rotation={-5} />
      <Verdict won={false} name="imgLost" {...seal} rotation={5} />
    </BoutCell>
  );
};

interface DoorProps extends Common {
  dot?: string;
  label: string;
  mark: Skin;
  /** It stands on a picture, where its name needs an edge. */
  edged?: boolean;
}

/** Something that has a round button of its own, with its name below. */
export const Door = ({ dot, edged, label, mark, ...props }: DoorProps): SceneElement => (
  <Button skin="btn-round" width={76} height={76} hitArea={[-4, -4, 84, 112]} {...props} dot={dot}>
    <picture skin={mark} x={16} y={16} width={44} height={44} />
    <label
      x={-12}
      y={76}
      width={100}
      height={28}
      size="second"
      textAlign="center"
      {...(edged && { ground: 'ink', outline: 'dark' })}
      text={label}
    />
  </Button>
);

/** Where one stands on the bridge, from the top of its picture. */
const BRIDGE = 640;
const bare: Root = { decoration: '无', headline: 112 };
const fighter = (name: string, x: number, size: number, flip: boolean): SceneElement => (
  <box var={name} x={x} y={636} width={1} height={1} scaleX={size} scaleY={size}>
    <ModelBox flip={flip} />
  </box>
);
const namePlate = (name: string, x: number): SceneElement => (
  <Caption var={name} x={x - 130} y={648} width={260} height={34} size="name" />
);

/**
 * The scene of a `ContestResult`. What it gets stands between the fights and the gains, `extra` high: the class names the same
 * height. `leave` is the field of a button that doesn't lead back to the mode.
 */
export const ContestEnd = ({
  children,
  extra = 0,
  leave,
}: {
  children?: Common['children'];
  extra?: number;
  leave?: string;
}): SceneElement => (
  <box
    width={stage.width}
    height={stage.height}
    top={0}
    bottom={0}
    ground="ink"
    mouseThrough={false}
    mouseEnabled
    {...bare}
  >
    <label bgColor="#3C9C9A" {...whole} />
    <box var="boxScene" left={0} bottom={434} width={750} height={900}>
      <box var="boxSky" x={375} y={BRIDGE} width={1} height={1}>
        <picture skin="ui/arena/matchDawn.webp" x={-375} y={-BRIDGE} width={750} height={900} />
        <picture var="imgBurst" skin="burst" x={0} y={330 - BRIDGE} anchorX={0.5} anchorY={0.5} alpha={0.6} />
      </box>
      {fighter('modelSecond', 612, 1, true)}
      {fighter('modelFirst', 352, 1.7, false)}
      {namePlate('labFirst', 352)}
      {namePlate('labSecond', 612)}
    </box>
    <picture var="imgWon" skin="ribbon" centerX={0} top={56} width={560} />
    <picture var="imgLost" skin="toast" centerX={0} top={70} width={560} height={86} />
    <label var="labResult" centerX={0} top={56} width={200} height={112} size="ribbon" brush textAlign="center" />
    <box var="boxSheet" left={0} right={0} bottom={0} height={548} ground="paper">
      <picture skin="band" left={0} right={0} top={-84} height={84} />
      <list var="listMove" centerX={0} top={-78} width={700} height={72} columns={2} gapX={30} cell={<MoveRow />} />
      <picture skin="panel" left={0} right={0} top={0} bottom={0} />
      <list var="listBout" x={36} top={20} width={678} bottom={216 + extra} gapY={6} cell={<BoutRow />} />
      <box var="boxExtra" x={36} bottom={212} width={678} height={extra} mouseThrough>
        {children}
      </box>
      <label var="labGain" x={48} bottom={152} width={60} height={36} size="name" bold tone="gain" text="所得" />
      <Stakes var="listGain" x={124} bottom={138} count={4} />
      <label
        var="labWords"
        right={48}
        bottom={134}
        width={288}
        height={72}
        size="second"
        tone="soft"
        textAlign="right"
        wrap
      />
      <Grid live centred gapX={leave ? 14 : 30} left={36} right={36} bottom={36} height={80}>
        <Button var="btnStatistics" kind="neutral" label="战报" />
        {leave && <Button var={leave} kind="neutral" width={200} label="回城" />}
        <Button var="btnClose" label="返回" />
      </Grid>
    </box>
  </box>
);

/** The scene of a `TierResult`: the tier stands between the fights and the gains; `bar` says what its bar shows. */
export const TierEnd = ({ bar = '护阶' }: { bar?: string }): SceneElement => (
  <ContestEnd extra={92} leave="btnConfirm">
    <picture skin="card" x={0} y={0} width={678} height={84} />
    <box var="boxLev" x={0} y={0} width={678} height={84}>
      <picture var="imgLev" x={18} y={12} width={60} height={60} />
      <label var="labLev" x={92} y={24} width={160} height={36} size="name" bold />
      <progressBar var="prgDownLev" skin="progress" x={260} y={30} width={150} height={24} value={1} />
      <label x={420} y={28} width={70} height={28} size="second" tone="soft" text={bar} />
    </box>
    <box var="boxUpLev" x={0} y={0} width={678} height={84} visible={false}>
      <picture var="imgLastLev" x={18} y={12} width={60} height={60} />
      <label var="labLastLev" x={86} y={24} width={130} height={36} bold tone="soft" />
      <picture skin="btn-arrow" x={218} y={22} width={40} height={40} />
      <picture var="imgNewLev" x={274} y={12} width={60} height={60} />
      <label var="labNewLev" x={342} y={22} width={150} height={40} size="name" bold tone="notice" />
    </box>
    <label var="labTotalPoints" x={470} y={28} width={190} height={28} size="second" textAlign="right" />
  </ContestEnd>
);

interface MeetingProps extends Root {
  title: string;
  /** How many fights decide. */
  bouts?: number;
  /** The height below them. */
  foot?: number;
  /** Stands behind both, in the picture of 750 x 900, which taller phones show larger. */
  scene?: Common['children'];
  children?: Common['children'];
}

/** Two who are about to meet on the bridge, and below them the fights that decide: fill `listBout`, and put buttons into it. */
export const MeetingPanel = ({
  bouts = 3,
  children,
  foot = 164,
  scene,
  title,
  ...root
}: MeetingProps): SceneElement => {
  const sheet = 66 + foot + 106 * bouts;
  const who = (side: 'Mine' | 'Theirs') => {
    const place =
      side === 'Mine' ? ({ left: 30, textAlign: 'left' } as const) : ({ right: 30, textAlign: 'right' } as const);
    return [
      <label
        var={`lab${side}`}
        {...place}
        bottom={sheet + 56}
        width={340}
        height={36}
        size="name"
        bold
        outline="dark"
      />,
      <label var={`note${side}`} {...place} bottom={sheet + 18} width={340} height={34} size="second" outline="dark" />,
    ];
  };
  return (
    <box width={stage.width} height={stage.height} top={0} bottom={0} decoration="无" ground="ink" {...root}>
      <label bgColor="#0B1222" {...whole} />
      <box {...whole} bottom={sheet - 114} mouseThrough>
        <box x={0} bottom={0} width={750} height={900} anchorX={0.5} anchorY={1} mouseThrough>
          <GrowWithParent design={900} most={1.3} />
          <picture skin="ui/arena/matchNight.webp" width={750} height={900} />
          {scene}
          {fighter('modelMine', 170, 1.45, false)}
          {fighter('modelTheirs', 580, 1.45, true)}
          <picture skin="ui/arena/matchMist.webp" {...place(...mistPlace)} alpha={0.8} />
        </box>
      </box>
      <picture skin="shade-foot" left={0} right={0} bottom={sheet - 20} height={170} />
      {who('Mine')}
      {who('Theirs')}
      <picture skin="shade-top" width={stage.width} height={150} />
      <Button var="btnClose" skin="btn-back" x={14} y={14} />
      <TitlePlate text={title} />
      <box left={0} right={0} bottom={0} height={sheet} ground="paper">
        <picture skin="panel" {...whole} />
        <list var="listBout" x={36} top={20} width={678} height={106 * bouts} gapY={6} cell={<BoutRow />} />
        <box x={36} bottom={30} width={678} height={foot} mouseThrough>
          {children}
        </box>
      </box>
    </box>
  );
};

/** Of battle arrays, by type. */
const arrays = ['feather', 'box', 'bell', 'flower', 'mirror'];

/** The battle array of a line-up, by its type. */
export const ArrayMark = ({ side = 64, ...props }: Common & { side?: number }): SceneElement => (
  <box width={side} height={side} {...props}>
    <ViewSwitcher />
    {arrays.map((picture, i) => (
      <picture name={`${i + 1}`} skin={`icon/${picture}_zhenfa${i + 1}.png`} width={side} height={side} />
    ))}
  </box>
);

const verdict = (name: string, x: number): SceneElement => (
  <box name={name} x={x} y={58} width={38} height={38}>
    <ViewSwitcher />
    <Verdict won name="win" width={38} height={38} />
    <Verdict won={false} name="lose" width={38} height={38} />
  </box>
);

/**
 * A fight of a record, 520 wide: both line-ups in their places with their battle arrays, how it ended, its replay and its
 * statistics. With `words` an entry says something below each line-up.
 */
export const RecordRow = ({
  as: Cell = RecordBox,
  children,
  words = false,
}: {
  as?: (props: Common) => SceneElement;
  children?: Common['children'];
  words?: boolean;
}): SceneElement => (
  <Cell width={520} height={words ? 292 : 262}>
    <picture skin="card" {...whole} />
    <label name="labNum1" x={18} y={10} width={110} height={30} bold />
    <label name="labRound" x={128} y={10} width={150} height={30} size="second" tone="soft" />
    <label name="labTime" right={16} y={10} width={230} height={30} size="note" tone="soft" textAlign="right" />
    {[14, 300].map((x) =>
      Array.from({ length: 6 }, (_, i) => (
        <picture
          skin="cell-empty"
          x={x + (i % 3) * 70}
          y={46 + Math.floor(i / 3) * 70}
          width={HERO}
          height={HERO}
          alpha={0.5}
        />
      )),
    )}
    {[14, 300].map((x, i) => (
      <list
        name={`listFmt${i + 1}`}
        x={x}
        y={46}
        width={206}
        height={136}
        columns={3}
        gapX={4}
        gapY={4}
        cell={hero}
        selectEnabled
      />
    ))}
    {verdict('imgRes1', 221)}
    {verdict('imgRes2', 261)}
    <ArrayMark name="z1" side={38} x={221} y={116} />
    <ArrayMark name="z2" side={38} x={261} y={116} />
    {words && <label name="labCP1" x={14} y={184} width={240} height={28} size="second" bold />}
    {words && <label name="labCP2" x={266} y={184} width={240} height={28} size="second" bold textAlign="right" />}
    <Button name="btnData" kind="neutral" small x={110} y={words ? 220 : 190} width={140} height={62} label="战报" />
    <Button name="btnPlay" kind="mist" small x={270} y={words ? 220 : 190} width={140} height={62} label="回放" />
    {children}
  </Cell>
);
