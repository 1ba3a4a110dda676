/*
 * Lays out a map of 1400 by 1900 that scrolls both ways, with one Land for each position in
 * seasLands and a fixed foot of buttons below. The lands are children of imgMap, so their
 * positions count from its corner and they scroll along with it.
 */
import { seasLands } from '#art/backdrop/seasScroll';
import { ShanHaiJingChapterMap } from '#classes';
import { Caption, ModeFoot, ModePlace, place, RoundButton, whole } from '#kit';
import { Strength } from './_parts';

/**
 * The chapter is the index in seasLands plus one: the first position becomes chapter1 with the
 * picture seasLand1, so the order of that list decides which land lies where. labCanTravel and
 * imgNextRegion have the same place, and imgCanTravel and imgCanGetReward overlap, so of each pair
 * only one can be readable at a time.
 */
const Land = ({ chapter, at: [x, y] }: { chapter: number; at: readonly [number, number] }) => (
  <ShanHaiJingChapterMap var={`chapter${chapter}`} {...place(x, y, 360, 320)} mouseEnabled>
    <picture name="imgLand" skin={`ui/shanhaijing/seasLand${chapter}.webp`} {...place(0, 0, 360, 300)} />
    <box name="boxName" {...place(80, 262, 200, 46)} ground="ink">
      <picture skin="sign" {...whole} />
      <label name="labName" {...whole} bold textAlign="center" />
    </box>
    <picture name="imgLock" skin="lock" {...place(256, 246, 42, 42)} />
    <picture name="imgCanTravel" skin="btn-round" {...place(22, 246, 64, 64)}>
      <picture skin="icon/boots_667180.png" {...place(10, 10, 44, 44)} />
    </picture>
    <picture name="imgCanGetReward" skin="chest" {...place(12, 234, 76, 76)}>
      <picture skin="red-dot" {...place(52, 0, 28, 28)} />
    </picture>
    <picture name="imgDone" skin="ui/shanhaijing/seasSeal.png" {...place(262, 214, 72, 72)} rotation={8} />
    <Caption name="labCanTravel" {...place(80, 302, 200, 30)} size="second" tone="notice" text="可以游历" />
    <Caption name="imgNextRegion" {...place(80, 302, 200, 30)} size="second" text="下一站" />
  </ShanHaiJingChapterMap>
);

/** The scroll of all lands. */
export default (
  <ModePlace title="山海行" picture="ui/shanhaijing/seasDesk.webp" scrolls>
    <panel var="boxMap" scroll="both" left={0} right={0} top={0} bottom={136}>
      <label bgColor="#EBD8AE" {...place(0, 0, 1400, 1900)} mouseEnabled={false} />
      <picture var="imgMap" skin="ui/shanhaijing/seasScroll.webp" {...place(0, 0, 1400, 1900)} mouseThrough>
        {seasLands.map((at, i) => (
          <Land chapter={i + 1} at={at} />
        ))}
      </picture>
    </panel>
    <ModeFoot>
      <RoundButton var="btnTips" picture="icon/scroll_66718000.png" label="图志" x={60} y={26} />
      <Strength x={268} bottom={46} />
      <RoundButton var="btnSweep" picture="icon/boots_667180.png" label="自动游历" x={606} y={26} />
    </ModeFoot>
  </ModePlace>
);
