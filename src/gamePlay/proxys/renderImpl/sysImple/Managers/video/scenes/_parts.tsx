import { FellowGrid, VideoCell, VideoHero, VideoPlayerBox, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { ArrayMark, Button, Caption, Verdict } from '#kit';

const SIDE = 72;
const GAP = 4;
const LINE_UP = 2 * SIDE + GAP;
const WIDTH = 318;

const hero = (
  <VideoHero width={SIDE} height={SIDE}>
    <picture skin="cell-empty" left={0} right={0} top={0} bottom={0} />
    <FellowGrid name="ctn" x={0} y={0} width={SIDE} height={SIDE} />
    <Caption name="lev" right={6} bottom={3} width={60} height={24} size="note" textAlign="right" />
  </VideoHero>
);

/** A player with the line-up: the heroes stand next to the foe's. */
const Side = ({ foe, ...props }: Common & { foe?: boolean }) => {
  const x = foe ? LINE_UP + 14 : 0;
  const width = WIDTH - LINE_UP - 14;
  return (
    <VideoPlayerBox width={WIDTH} height={266} {...props}>
      <box name="boxState" x={0} y={-2} width={36} height={36}>
        <ViewSwitcher />
        <Verdict won name="sheng" width={36} height={36} />
        <Verdict won={false} name="bai" width={36} height={36} />
      </box>
      <label name="name" x={42} y={0} width={212} height={32} bold />
      <label name="lev" x={250} y={0} width={64} height={32} size="second" tone="soft" />
      <list
        name="card"
        x={foe ? 0 : WIDTH - LINE_UP}
        y={42}
        width={LINE_UP}
        height={3 * SIDE + 2 * GAP}
        columns={2}
        gapX={GAP}
        gapY={GAP}
        cell={hero}
      />
      <label x={x} y={46} width={width} height={28} size="second" tone="soft" text="战力" />
      <label name="cp" x={x} y={74} width={width} height={32} size="name" bold tone="notice" />
      <label name="rank" x={x} y={112} width={width} height={30} size="second" />
      <ArrayMark name="boxZhenfa" x={x} y={150} />
    </VideoPlayerBox>
  );
};

const Y = 286;
const Action = (props: Parameters<typeof Button>[0]) => <Button small y={Y} height={72} {...props} />;

/** What one thinks of a battle: small, with a count below the word. */
const Mark = ({ label, ...props }: { name: string; label: string; x: number; dot?: string; visible?: boolean }) => (
  <Button skin="btn-round" y={Y} width={72} height={72} {...props}>
    <label
      x={0}
      y={14}
      width={72}
      height={26}
      size="second"
      bold
      tone="gilt"
      ground="ink"
      textAlign="center"
      text={label}
    />
    <label name="count" x={0} y={40} width={72} height={22} size="note" ground="ink" textAlign="center" />
  </Button>
);

/** A stored battle. */
export const videoCell = (
  <VideoCell width={678} height={370}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <Side name="left" x={14} y={14} />
    <Side name="right" x={346} y={14} foe />
    <label name="time" x={18} y={Y + 20} width={126} height={32} size="second" tone="soft" />
    <Mark name="btnLike" label="赞" x={146} dot="tip" />
    <Mark name="btnShare" label="分享" x={226} />
    <Mark name="btnCollect" label="收藏" x={306} />
    <Mark name="btnCancel" label="移出" x={306} visible={false} />
    <Action name="btnStatus" kind="neutral" label="战报" x={392} width={124} />
    <Action name="btnReplay" kind="mist" label="回放" x={524} width={140} />
  </VideoCell>
);

const channels = ['世界', '宗门', '跨泽'];

/** Where a battle can be shared; the last one only for battles across servers. */
export const ShareBox = () => (
  <picture var="imgOpt" free skin="card" x={0} y={0} width={174} height={260} mouseEnabled visible={false}>
    {channels.map((label, i) => (
      <Button var={`btnjob${i + 1}`} kind="neutral" small label={label} x={12} y={10 + i * 83} />
    ))}
  </picture>
);
