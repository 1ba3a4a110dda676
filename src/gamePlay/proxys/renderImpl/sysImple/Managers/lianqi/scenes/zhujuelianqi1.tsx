import { RaiseSheet } from '#kit';

/** The next level of an artifact. */
export default (
  <RaiseSheet title="炼器" label="炼制" repeats>
    <label var="labnotUplv" height={30} size="second" tone="lack" textAlign="center" />
  </RaiseSheet>
);
