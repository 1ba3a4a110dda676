/*
 * Lays out the cell of a stored battle and the box for sharing it, as parts for the scenes that
 * list battles. Both sides of a cell come from one component that mirrors itself for the foe, and
 * the row of marks below shares one button shape. The names given here are how the classes behind
 * the cells reach their nodes, so a renamed node loses its content.
 */
import { FellowGrid, VideoCell, VideoHero, VideoPlayerBox, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { ArrayMark, Button, Caption, Verdict } from '#kit';

const SIDE = 72;
const GAP = 4;
/**
 * Two columns of 72 and a gap of 4 make 148. Three rows make 224, which from y 42 ends exactly at
 * the side's height of 266.
 */
const LINE_UP = 2 * SIDE + GAP;
const WIDTH = 318;

const hero = (
  <VideoHero width={SIDE} height={SIDE}>
    <picture skin="cell-empty" left={0} right={0} top={0} bottom={0} />
    <FellowGrid name="ctn" x={0} y={0} width={SIDE} height={SIDE} />
    <Caption name="lev" right={6} bottom={3} width={60} height={24} size="note" textAlign="right" />
  </VideoHero>
);

/** A player with the line-up, which stands at the edge; the two powers meet in the middle. */
const Side = ({ foe, ...props }: Common & { foe?: boolean }) => {
  // The texts take what the line-up leaves: 318 - 164 = 154 wide, from 164 on the player's side
  // and from 0 on the foe's.
  const x = foe ? 0 : LINE_UP + 16;
  const width = WIDTH - LINE_UP - 16;
  const textAlign = foe ? 'right' : 'left';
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
        x={foe ? WIDTH - LINE_UP : 0}
        y={42}
        width={LINE_UP}
        height={3 * SIDE + 2 * GAP}
        columns={2}
        gapX={GAP}
        gapY={GAP}
        cell={hero}
      />
      <label x={x} y={46} width={width} height={28} size="second" tone="soft" textAlign={textAlign} text="战力" />
      <label name="cp" x={x} y={74} width={width} height={32} size="name" bold tone="notice" textAlign={textAlign} />
      <label name="rank" x={x} y={112} width={width} height={30} size="second" textAlign={textAlign} />
      <ArrayMark name="boxZhenfa" x={foe ? width - 64 : x} y={150} />
    </VideoPlayerBox>
  );
};

/**
 * Sides end at 14 + 266 = 280, so the marks start below them; their counts end at 292 + 82 = 374,
 * inside the cell's 384.
 */
const Y = 292;

interface MarkProps {
  name: string;
  label: string;
  picture: 'entry-chat' | 'mark-heart' | 'mark-rank' | 'mark-thumb';
  x: number;
  hint?: string;
  /**
   * Needed where two marks share a place: btnCollect and btnCancel both stand at x 328, and the
   * latter starts hidden.
   */
  visible?: boolean;
}

/** What one does with a battle besides watching it: a small picture, its name and how many have done it. */
const Mark = ({ label, picture, ...props }: MarkProps) => (
  <Button skin="btn-round" y={Y} width={56} height={56} hitArea={[-10, -4, 76, 88]} {...props}>
    <picture skin={picture} x={12} y={12} width={32} height={32} />
    <label name="count" x={-14} y={56} width={84} height={26} size="note" tone="soft" textAlign="center" text={label} />
  </Button>
);

/** A stored battle. */
export const videoCell = (
  <VideoCell width={678} height={384}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <Side name="left" x={14} y={14} />
    <Side name="right" x={346} y={14} foe />
    <label name="time" x={18} y={Y + 20} width={126} height={32} size="second" tone="soft" />
    <Mark name="btnLike" label="赞" picture="mark-thumb" x={160} hint="tip" />
    <Mark name="btnShare" label="分享" picture="entry-chat" x={244} />
    <Mark name="btnCollect" label="收藏" picture="mark-heart" x={328} />
    <Mark name="btnCancel" label="移出" picture="mark-heart" x={328} visible={false} />
    <Mark name="btnStatus" label="战报" picture="mark-rank" x={412} />
    <Button name="btnReplay" kind="mist" small label="回放" x={500} y={Y + 2} width={164} height={72} />
  </VideoCell>
);

/**
 * The order fixes the names btnjob1 to btnjob3 and the heights 10, 93 and 176, so the last channel
 * can be cut off by shortening the box.
 */
const channels = ['世界', '宗门', '跨泽'];

/** Where a battle can be shared; the last one only for battles across servers. */
export const ShareBox = () => (
  <picture var="imgOpt" free skin="card" x={0} y={0} width={174} height={260} mouseEnabled visible={false}>
    {channels.map((label, i) => (
      <Button var={`btnjob${i + 1}`} kind="neutral" small label={label} x={12} y={10 + i * 83} />
    ))}
  </picture>
);
