import { ProgressBarView } from "../../src/ui/bars/ProgressBarView";
import { LevelProgressGauge } from "../../src/views/progression/LevelProgressGauge";
import { Exhibit } from "./Exhibit";

export function BarsRoom() {
  return (
    <>
      <Exhibit title="ProgressBarView: still and running" wide>
        <div style={{ display: "grid", gap: "calc(1 * var(--h))", padding: "0 calc(8 * var(--w))" }}>
          <ProgressBarView label="Half" value={0.5} />
          <ProgressBarView label="Full" value={1} colour="#e69f00" height={3} />
          <ProgressBarView label="Action" phase={{ duration: 4000, originMillis: 0 }} height={5} />
        </div>
      </Exhibit>
      <Exhibit title="LevelProgressGauge">
        {[0.2, 0.5, 0.9].map((progress) => (
          <LevelProgressGauge key={progress} progress={progress} level={40} />
        ))}
        <LevelProgressGauge progress={1} level={99} />
      </Exhibit>
    </>
  );
}
