/*
 * Draws the full-screen announcement of a hero's new level and star grade, with the model enlarged
 * 1.7 times above two rows that set an old value beside a new one. The value labels hold no text
 * here, so their words have to be set from outside under the names they are given.
 */
import { Arrives, ModelBox } from '#classes';
import { Button, Glory, Overlay, place, Ribbon } from '#kit';

/**
 * from and to are the names of the two value labels, not their words. The rows are 66 high, so
 * their y of 590 and 666 leaves 10 between them.
 */
const Change = ({ title, from, to, y }: { title: string; from: string; to: string; y: number }) => (
  <box {...place(115, y, 520, 66)}>
    <picture skin="plate" {...place(0, 9, 520, 48)} />
    <label x={30} centerY={0} width={80} height={36} size="name" tone="soft" text={title} />
    <label var={from} x={120} centerY={0} width={130} height={40} size="name" bold textAlign="center" />
    <picture skin="arrow-up" x={264} y={17} width={32} height={32} rotation={90} anchorX={0.5} anchorY={0.5} />
    <label var={to} x={310} centerY={0} width={190} height={60} size="big" bold tone="notice" textAlign="center" />
  </box>
);

/** What the resonance has lent: the hero steps out of the moon. */
export default (
  <Overlay mouseThrough={false} mouseEnabled ground="ink">
    <box centerX={0} centerY={0} width={750} height={900} mouseThrough>
      <picture skin="band" left={0} right={0} top={60} height={720} />
      <Glory of="night" y={62} high={510} />
      <Ribbon text="共鸣成功" top={0} />
      <box {...place(375, 536, 1, 1)} scaleX={1.7} scaleY={1.7}>
        <Arrives />
        <box var="modelHero" width={1} height={1}>
          <ModelBox />
        </box>
      </box>
      <Change title="等级" from="labLev0" to="labLev1" y={590} />
      <Change title="星级" from="labStar0" to="labStar1" y={666} />
      <Button var="btnDone" label="关闭" centerX={0} top={804} />
    </box>
  </Overlay>
);
