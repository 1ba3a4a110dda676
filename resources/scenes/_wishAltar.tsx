import { ViewSwitcher } from '#classes';
import type { Common, SceneElement } from '#kit';
import { Beside, Button, Caption, Help, LotteryStage, NextGoal, place, whole } from '#kit';
import type { Skin } from '#skins';
import { Stars } from './_stars';

interface AltarProps extends Pick<Common, 'children'> {
  /** The place, and where its picture lies. */
  art: string;
  artAt: ReturnType<typeof place>;
  /** What lies on the lowest 252, above the buttons. */
  foot: SceneElement;
}

/** The hero whom a pool is to bring, in a place of its own. Its class derives from `WishTab`. */
export const WishAltar = ({ art, artAt, children, foot }: AltarProps): SceneElement => (
  <LotteryStage
    art={art}
    artAt={artAt}
    living={
      <>
        <box var="boxPmodel" {...place(139, 130, 400, 470)} mouseEnabled mouseThrough={false} />
        <picture skin="burst" {...place(89, 120, 500, 500)} alpha={0.3} />
        <box var="boxModel" {...place(339, 590, 1, 1)} scaleX={1.8} scaleY={1.8} />
        <picture var="imgNobody" skin="ui/contest/unknownRival.webp" {...place(139, 189, 400, 433)} alpha={0.85} />
        <Button var="btnAdd" skin="btn-plus" {...place(303, 330, 72, 72)} />
        <Caption var="labTip" {...place(139, 420, 400, 40)} size="name" text="选一位心愿英雄" />
        <box var="boxCard" {...place(139, 604, 400, 96)} mouseThrough visible={false}>
          <picture skin="plate" {...place(60, 0, 280, 48)} />
          <box var="imgType" {...place(48, 0, 48, 48)}>
            <ViewSwitcher />
            {['0', '1', '2', '3', '4', '5', '6'].map((camp) => (
              <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} {...whole} />
            ))}
          </box>
          <label var="labName" {...place(60, 0, 280, 48)} size="title" brush outline="dark" textAlign="center" />
          <picture var="imgJob" {...place(302, 4, 40, 40)} />
          <label var="labLocation" {...place(344, 8, 90, 32)} size="second" bold outline="dark" />
          <Stars var="listStar" x={85} y={54} width={230} />
        </box>
      </>
    }
  >
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    <NextGoal x={24} y={92} />
    <Beside y={590}>
      <Button var="btnCard" kind="mist" small {...place(508, 536, 150, 72)} label="换一位" />
    </Beside>
    {children}
    <box left={0} right={0} bottom={0} height={252} mouseThrough>
      <picture var="imgTime" skin="sign" {...place(159, 0, 360, 52)}>
        <label {...place(36, 11, 66, 30)} bold textAlign="right" text="再鸣" />
        <label var="labTime1" {...place(106, 6, 56, 40)} size="head" bold tone="notice" textAlign="center" />
        <label {...place(166, 11, 170, 30)} bold text="次，一定会来" />
      </picture>
      {foot}
    </box>
  </LotteryStage>
);
