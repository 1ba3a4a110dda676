/*
 * Fills the shared `ChestPage` with chests and task rows, as a page of two cell classes around
 * common parts.
 */
import { HuntTaskCell, TaskCell, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { Claimed, place, RedDot, whole } from '#kit';
import { ChestPage, chestParts, errand } from './_chests';

/**
 * The chests are the `HuntTaskCell`s here; the rows of tasks are plain `TaskCell`s.
 */
const Chest = (props: Common) => <HuntTaskCell {...props}>{chestParts}</HuntTaskCell>;

/**
 * The three states lie over each other inside the one button `oper`, so the click target stays the
 * same whichever view shows.
 */
const task = (
  <TaskCell width={678} height={116}>
    {errand({ words: 'desc', items: 'rwd', bar: 'bar', done: 'pro' })}
    <button name="oper" {...place(506, 22, 150, 72)}>
      <ViewSwitcher />
      <Claimed name="claimed" {...whole} />
      <picture name="claim" skin="btn-gold-s" {...whole}>
        <label {...whole} size="name" bold color="#4B2E1D" textAlign="center" text="领取" />
      </picture>
      <picture name="go" skin="btn-mist-s" {...whole}>
        <label {...whole} size="name" bold ground="ink" outline="mist" textAlign="center" text="前往" />
      </picture>
    </button>
    <RedDot name="tip" right={16} top={16} />
  </TaskCell>
);

/** What there is to do around the marsh. */
export default <ChestPage art="ui/road/roadDusk.webp" print="ui/road/roadPrint.png" chest={Chest} task={task} />;
