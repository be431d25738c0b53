import { getAssistiveMode, setAssistiveMode } from "../../src/state/values";
import { LabeledIconButton } from "../../src/ui/buttons/LabeledIconButton";
import { ToggleSwitch } from "../../src/ui/buttons/ToggleSwitch";
import { useGame } from "../../src/ui/useGame";
import { ActivityControlBar } from "../../src/views/skills/ActivityControlBar";
import { Exhibit, nowhere } from "./Exhibit";

/** What changes for those who don't see or can't press long. */
export function AssistiveRoom() {
  const isAssistive = useGame(getAssistiveMode);
  return (
    <>
      <Exhibit title="Assistive mode">
        <ToggleSwitch label="Assistive mode" value={isAssistive} onChanged={setAssistiveMode} />
        <LabeledIconButton
          sign="skills"
          label="Skills"
          onTap={nowhere}
          onLongPress={nowhere}
          longPressLabel="Show levels"
        />
      </Exhibit>
      <Exhibit title="ActivityControlBar" wide>
        <ActivityControlBar
          colour="#338855"
          running={false}
          alwaysShowCount
          startLabel="Start smithing"
          stopLabel="Stop smithing"
          chooserLabel="Choose smithing recipe"
          onStart={nowhere}
          onStartLongPress={nowhere}
          onChoose={nowhere}
        />
      </Exhibit>
    </>
  );
}
