import { HuntTaskCell, TaskCell, ViewSwitcher } from '#classes';
import { Claimed, place, RedDot, whole } from '#kit';
import itemCell from '#scenes/itemCell';
import { ChestPage } from './_chests';

const chest = (
  <HuntTaskCell width={98} height={124}>
    <picture name="rwd" skin="chest" {...place(12, 4, 74, 74)} mouseEnabled />
    <picture name="open" skin="check-on" {...place(58, 46, 36, 36)} visible={false} />
    <label name="count" {...place(0, 84, 98, 32)} size="name" bold ground="ink" outline="dark" textAlign="center" />
    <RedDot name="tip" right={8} top={0} />
  </HuntTaskCell>
);

const task = (
  <TaskCell width={678} height={148}>
    <picture skin="row" {...whole} />
    <richText name="desc" {...place(22, 14, 400, 34)} />
    <label name="pro" {...place(400, 15, 110, 30)} bold tone="notice" />
    <list name="rwd" {...place(20, 50, 460, 86)} columns={5} gapX={8} scaleX={0.86} scaleY={0.86} cell={itemCell} />
    <button name="oper" {...place(506, 38, 150, 72)}>
      <ViewSwitcher />
      <Claimed name="claimed" {...whole} />
      <picture name="claim" skin="btn-gold-s" {...whole}>
        <label {...whole} size="name" bold color="#4B2E1D" textAlign="center" text="领取" />
      </picture>
      <picture name="go" skin="btn-mist-s" {...whole}>
        <label {...whole} size="name" bold ground="ink" outline="mist" textAlign="center" text="前往" />
      </picture>
    </button>
    <RedDot name="tip" right={16} top={32} />
  </TaskCell>
);

/** What there is to do around the marsh. */
export default <ChestPage art="ui/road/roadDusk.webp" chest={chest} task={task} />;
