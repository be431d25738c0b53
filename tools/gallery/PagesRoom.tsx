import { copperOre, hemlockLogs } from "../../src/content/items/ids";
import { miningSkill, woodcuttingSkill } from "../../src/content/progression/ids";
import { nonCombatSkills } from "../../src/content/progression/skills";
import { tones } from "../../src/text/colours";
import { PageHeader } from "../../src/ui/bars/PageHeader";
import { DialogueLine } from "../../src/ui/pictures/DialogueLine";
import { ActivityControlBar } from "../../src/views/skills/ActivityControlBar";
import { SpotBanner } from "../../src/views/skills/SpotBanner";
import { XpRateLine } from "../../src/views/skills/XpRateLine";
import { Exhibit, nowhere } from "./Exhibit";

export function PagesRoom() {
  return (
    <>
      <Exhibit title="PageHeader, SpotBanner, XpRateLine, ActivityControlBar" wide>
        <PageHeader title="Woodcutting" colour="#338855" onHelp={nowhere} />
        <div style={{ display: "grid", margin: "calc(1.5 * var(--h)) 0" }}>
          <SpotBanner name="Hemlock" picture="hemlock_spot.png" />
        </div>
        <XpRateLine
          skill={woodcuttingSkill}
          rateText="7 xp / 4 seconds"
          work={{ name: "Hemlock", brings: [hemlockLogs] }}
        />
        <div style={{ display: "flex" }}>
          <ActivityControlBar
            colour="#338855"
            running={false}
            startLabel="Start woodcutting"
            stopLabel="Stop woodcutting"
            chooserLabel="Switch woodcutting spots"
            onStart={nowhere}
            onChoose={nowhere}
          />
        </div>
      </Exhibit>
      <Exhibit title="ActivityControlBar: running, with a count, highlighted, with a caption" wide>
        {nonCombatSkills.slice(1, 5).map((skill, index) => (
          <ActivityControlBar
            key={skill.id}
            colour={skill.colour}
            running={index === 0}
            alwaysShowCount={index === 1}
            highlightStart={index === 2}
            highlightChooser={index === 3}
            caption={index === 3 ? "cooking" : undefined}
            startLabel="Start mining"
            stopLabel="Stop mining"
            chooserLabel="Switch mining spots"
            onStart={nowhere}
            onChoose={nowhere}
          />
        ))}
      </Exhibit>
      <Exhibit title="XpRateLine of a spot that rests, alone and while work goes on at another one" wide>
        <XpRateLine skill={miningSkill} rateText="12 xp / 6.5 seconds" />
        <XpRateLine
          skill={miningSkill}
          rateText="12 xp / 6.5 seconds"
          work={{ name: "Copper", brings: [copperOre], onShow: nowhere }}
        />
      </Exhibit>
      <Exhibit title="PageHeader in each skill's colour, and glowing" wide>
        <PageHeader title="Combat" forceGlow onHelp={nowhere} />
        {nonCombatSkills.map(({ id, name, colour }) => (
          <PageHeader key={id} title={name} colour={colour} onHelp={nowhere} />
        ))}
      </Exhibit>
      <Exhibit title="DialogueLine" wide>
        <DialogueLine
          speaker="Cora"
          faceImage="face_cora.png"
          line="Did you feel that? The ground moved, and now the whole valley smells of rain."
        />
        <DialogueLine
          speaker="Emily"
          faceImage="face_emily.png"
          line="I bet that you can't beat me!"
          faceOnRight
          subtitle="6 of 10"
          glowColour={tones.hint}
        />
      </Exhibit>
    </>
  );
}
