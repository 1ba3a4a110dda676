import { HeroCell, RedDot } from '#kit';

/** A hero in a list, with its name below. */
export default (
  <HeroCell>
    <RedDot quiet var="tip" right={-10} top={66} />
  </HeroCell>
);
