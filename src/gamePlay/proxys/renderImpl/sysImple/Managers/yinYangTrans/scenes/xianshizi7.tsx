/*
 * Lays out the exchange page: two pedestals, a sheet of facts for each, and the buttons below.
 * Guest and About are written once and take index 0 for the hero who leaves and 1 for the one who
 * comes; the index ends up in the `var` names, and YYTransAct picks boxHero0 or boxHero1 and their
 * kin by side. boxTrans and boxDone share one place, and so do btnTrans and btnBag within it. Its
 * renderPanel shows one of each pair at a time, so a change to either condition there would let
 * them overlap.
 */
import { ModelBox, ViewSwitcher } from '#classes';
import { Button, Cost, ExchangePlace, Pedestal, PedestalSign, place, Side, whole } from '#kit';
import { Stars } from '#scenes/_stars';
import type { Skin } from '#skins';

/**
 * Each number yields a picture such as `3|3_1` with the skin `camp-3`, all seven stacked in one
 * spot. YYTransAct switches between them by the card's CampUIName, so a camp that isn't in this
 * list has no picture to show. The cast to Skin is needed because the name is put together from a
 * plain string, so the type checker won't notice a skin that doesn't exist.
 */
const camps = ['0', '1', '2', '3', '4', '5', '6'];

/** Who stands on a pedestal. */
const Guest = ({ index }: { index: 0 | 1 }) => (
  <box {...place(120, 278, 1, 1)} scaleX={0.94} scaleY={0.94}>
    <box var={`boxHero${index}`} {...place(0, 0, 1, 1)} visible={false}>
      <ModelBox flip={index === 1} />
    </box>
  </box>
);

/** Camp, name, level and stars. */
const About = ({ index }: { index: 0 | 1 }) => (
  <Side index={index}>
    <box var={`imgType${index}`} x={18} y={14} width={40} height={40}>
      <ViewSwitcher />
      {camps.map((camp) => (
        <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} width={40} height={40} />
      ))}
    </box>
    <label var={`labWho${index}`} x={70} y={16} width={140} height={36} size="name" bold />
    <label
      var={`labLev${index}`}
      x={210}
      y={16}
      width={86}
      height={36}
      size="name"
      bold
      tone="gain"
      textAlign="right"
    />
    <Stars var={`listStar${index}`} x={42} y={64} />
    <box var={`boxNobody${index}`} {...whole} mouseThrough>
      <label {...place(12, 20, 290, 36)} size="name" bold textAlign="center" text="？ ？ ？" />
      <label
        {...place(12, 62, 290, 30)}
        size="second"
        tone="soft"
        textAlign="center"
        text={index ? '换了才知道' : '点台座，请一位'}
      />
    </box>
  </Side>
);

/** One hero for another: kept or given up. */
export default (
  <ExchangePlace
    art="ui/kiln/guestGate.webp"
    sky="ui/kiln/guestSky.webp"
    keeper="2003"
    gifts
    words="同星的阴阳英雄，来的机会都一样。看过来人，再决定留不留。"
    sides={[
      <Pedestal index={0} var="boxSource">
        <Guest index={0} />
        <Button var="imgOpenCard" skin="btn-plus" {...place(84, 160, 72, 72)} />
        <PedestalSign text="谁让座" />
      </Pedestal>,
      <Pedestal index={1}>
        <Guest index={1} />
        <label
          var="imgNil"
          {...place(20, 130, 200, 100)}
          size="ribbon"
          brush
          tone="title"
          outline="dark"
          textAlign="center"
          text="？"
        />
        <PedestalSign text="谁会来" />
      </Pedestal>,
    ]}
    sheet={[
      <About index={0} />,
      <About index={1} />,
      <box x={54} y={1010} width={170} height={48}>
        <picture skin="pill" {...whole} />
        <picture skin="icon/mirror_651280.png" x={6} y={2} width={44} height={44} />
        <label var="labCnt" x={54} y={8} width={70} height={32} bold ground="ink" />
        <Button var="btnItemOutput" skin="btn-plus" right={-10} y={-12} />
      </box>,
      <box var="boxEff" {...place(130, 560, 1, 1)} />,
      <box var="boxEff2" {...place(620, 560, 1, 1)} />,
    ]}
  >
    <box var="boxTrans" {...whole} mouseThrough>
      <Cost var="boxCost" x={269} y={4} />
      <Button var="btnTrans" x={194} y={56} width={290} label="转换" />
      <Button var="btnBag" x={194} y={56} width={290} label="选英雄" />
    </box>
    <box var="boxDone" {...whole} mouseThrough visible={false}>
      <Button var="btnCancel" kind="neutral" x={32} y={56} width={290} label="放弃" />
      <Button var="btnDone" x={356} y={56} width={290} label="保留" />
    </box>
  </ExchangePlace>
);
