import { RaiseSheet } from '#kit';

/** The next level of a technique. */
export default (
  <RaiseSheet title="功法" label="参悟" height={700} repeats>
    <label var="labClosed" height={30} size="second" tone="lack" textAlign="center" />
  </RaiseSheet>
);
