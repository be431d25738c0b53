import type { CSSProperties, ReactNode } from "react";
import { scenesAtWork, sceneTools } from "../../content/skills/scenesAtWork";
import type { SceneAtWork as Scene, ScenePoint, SceneTool, Station } from "../../content/skills/types";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { phaseOfWorkAt, pictureOfSceneTool } from "../../rules/skills/page/sceneAtWork";
import type { BarPhase } from "../../ui/bars/ProgressBarView";
import { useWakings } from "../../ui/bars/useWakings";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { Moving } from "./Moving";
import styles from "./SceneAtWork.module.css";
import { flightFrames, motionOf, ringFrames, shakeFrames, strokeFrames, strokesOf } from "./workMotions";

interface SceneAtWorkProps {
  readonly place: GatheringPlace | Station;
  /** The share of what the banner cuts off the picture that is cut at its foot; the rest is cut off the sky. */
  readonly low?: number;
  /** The picture over which the work goes on. */
  readonly children: ReactNode;
}

/** The tool of a place, and how the place answers it; at work both keep time with the bar of the action. */
export function SceneAtWork({ place, low, children }: SceneAtWorkProps) {
  // After a rest of the phone, all that moves is set going anew.
  useWakings();
  const action = useGame(() => phaseOfWorkAt(place));
  const scene = scenesAtWork[place.id];
  const tool = sceneTools[place.skill];
  if (!scene || !tool) return null;
  const strokes = action && strokesOf(action, motionOf(tool));
  return (
    <span className={styles.stage} style={{ "--low": low } as CSSProperties} aria-hidden>
      {action && strokes && scene.outline && (
        <Target scene={scene} strokes={strokes} action={action}>
          {children}
        </Target>
      )}
      <Tool scene={scene} tool={tool} strokes={strokes} />
      {action && strokes && <Bits scene={scene} strokes={strokes} action={action} />}
    </span>
  );
}

const across = (x: number) => `${x / 6}%`;
const down = (y: number) => `${y / 7}%`;
const pointOf = ([x, y]: ScenePoint) => `${across(x)} ${down(y)}`;

interface AnswerProps {
  readonly scene: Scene;
  readonly strokes: BarPhase;
  readonly action: BarPhase;
}

/** The same picture once more, cut out along what is hit: a little at each stroke, and more at the end. */
function Target({ scene, strokes, action, children }: AnswerProps & { readonly children: ReactNode }) {
  const { answer, outline = [], foot = scene.hit } = scene;
  const transformOrigin = pointOf(foot);
  return (
    <Moving
      phase={action}
      framesFor={(duration) => shakeFrames(duration, answer, 1)}
      className={styles.layer}
      style={{ transformOrigin }}
    >
      <Moving
        phase={strokes}
        framesFor={(duration) => shakeFrames(duration, answer, 0.5)}
        className={styles.layer}
        style={{ transformOrigin, clipPath: `polygon(${outline.map(pointOf).join()})` }}
      >
        {children}
      </Moving>
    </Moving>
  );
}

interface ToolProps {
  readonly scene: Scene;
  readonly tool: SceneTool;
  readonly strokes?: BarPhase;
}

function Tool({ scene: { hit, isMirrored, surface }, tool, strokes }: ToolProps) {
  const picture = useGame(() => pictureOfSceneTool(tool));
  const motion = motionOf(tool);
  const { size, grip, reach, restsWithout } = tool;
  return (
    <span
      className={styles.layer}
      style={{
        transform: isMirrored ? "scaleX(-1)" : undefined,
        transformOrigin: pointOf(hit),
        clipPath: surface === undefined ? undefined : `inset(0 0 ${down(700 - surface)})`,
      }}
    >
      <Moving
        phase={strokes}
        framesFor={() => strokeFrames(motion)}
        isLaidDown
        className={styles.tool}
        style={{
          left: across(hit[0] - reach[0] - grip[0] * size[0]),
          top: down(hit[1] - reach[1] - grip[1] * size[1]),
          width: across(size[0]),
          height: down(size[1]),
          transform: (strokes && motion.still) ?? motion.rest,
          transformOrigin: grip.map((part) => `${part * 100}%`).join(" "),
        }}
      >
        {restsWithout && (
          <span className={styles.line} data-resting={strokes ? undefined : ""}>
            <Picture name={restsWithout} />
          </span>
        )}
        <Picture name={picture} />
      </Moving>
    </span>
  );
}

/** How far they fly, in percent of their own size; the first ones at each stroke, all others at the end. */
const flights: readonly ScenePoint[] = [
  [260, -420],
  [-240, -330],
  [90, -620],
  [430, -560],
  [-420, -520],
  [-130, -760],
  [560, -300],
  [-560, -260],
  [240, -840],
];
const bitsPerStroke = 3;

function Bits({ scene: { hit, bits, colours, answer }, strokes, action }: AnswerProps) {
  const place = { left: across(hit[0]), top: down(hit[1]) };
  const colourAt = (index: number) =>
    ({ ...place, "--colour": colours[index % colours.length] }) as CSSProperties;
  const hasRing = answer === "ripple" || bits === "sparks";
  return (
    <span data-kind={bits}>
      {hasRing && (
        <Moving
          phase={strokes}
          framesFor={(duration) => ringFrames(duration, 0.8)}
          className={styles.ring}
          style={colourAt(0)}
        />
      )}
      {flights.map((flight, index) => (
        <Moving
          key={flight.join()}
          phase={index < bitsPerStroke ? strokes : action}
          framesFor={(duration) => flightFrames(duration, flight)}
          className={styles.bit}
          style={colourAt(index)}
        />
      ))}
    </span>
  );
}
