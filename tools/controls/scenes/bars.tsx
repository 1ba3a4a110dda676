import type { Label, ProgressBar, Slider } from '#engine';
import { Card, FullPanel, Progress, Row } from '#kit';

export default (
  <FullPanel title="滑块进度" coins={[]}>
    <Card title="滑块">
      <Row gap={30}>
        <slider var="slider" skin="slider" grow value={40} />
        <label var="labValue" width={60} textAlign="right" text="40" />
      </Row>
      <Row gap={30}>
        <label width={160} text="一格一格" />
        <slider skin="slider" grow min={0} max={5} step={1} value={2} />
      </Row>
      <Row gap={30}>
        <label width={160} text="禁用" />
        <slider skin="slider" grow value={70} disabled />
      </Row>
    </Card>
    <Card title="进度条">
      <Progress var="progress" text="labProgress" />
      <progressBar skin="progress-gold" value={0.7} />
      <progressBar skin="progress" value={1} />
      <progressBar skin="progress" value={0.02} />
      <progressBar skin="progress" value={0} />
    </Card>
  </FullPanel>
);

interface View {
  slider: Slider;
  labValue: Label;
  progress: ProgressBar;
  labProgress: Label;
}

/** The first slider moves the first bar. */
export function run(view: View): void {
  const show = (): void => {
    const { value } = view.slider;
    view.labValue.text = `${value}`;
    view.progress.value = value / 100;
    view.labProgress.text = `${value} / 100`;
  };
  view.slider.on('change', view, show);
  show();
}
