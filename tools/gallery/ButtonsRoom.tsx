import { useState } from "react";
import { nonCombatSkills } from "../../src/content/progression/skills";
import { tones } from "../../src/text/colours";
import { AmountButtons } from "../../src/ui/buttons/AmountButtons";
import { CategoryTab } from "../../src/ui/buttons/CategoryTab";
import { IconTextButton } from "../../src/ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../src/ui/buttons/LabeledIconButton";
import { TabButton } from "../../src/ui/buttons/TabButton";
import { ToggleSwitch } from "../../src/ui/buttons/ToggleSwitch";
import { CaptionedImage } from "../../src/ui/pictures/CaptionedImage";
import { SettingsToggleButton } from "../../src/views/settings/SettingsToggleButton";
import { Exhibit, nowhere } from "./Exhibit";

const amountLabels = { fewest: "Fewest", less: "Fewer", more: "More", most: "Most" };

export function ButtonsRoom() {
  const [on, setOn] = useState(true);
  return (
    <>
      <Exhibit title="LabeledIconButton">
        <LabeledIconButton sign="settings" label="Settings" onTap={nowhere} />
        <LabeledIconButton sign="inventory" label="Inventory" selected onTap={nowhere} />
        <LabeledIconButton sign="combat" label="Combat" glowColour={tones.hint} onTap={nowhere} />
        <LabeledIconButton sign="bank" label="Bank" borderColour="#e69f00" onTap={nowhere} />
        <LabeledIconButton sign="save" label="Save" busy onTap={nowhere} />
        <LabeledIconButton
          sign="star"
          label="Stars"
          cornerLabel="5"
          cornerLabelColour={tones.good}
          bottomLabel="12k"
          onTap={nowhere}
        />
        <LabeledIconButton sign="start" label="Start" scale={1.4} colour="#1c6b3c" onTap={nowhere} />
      </Exhibit>
      <Exhibit title="IconTextButton">
        <IconTextButton text="Go there" sign="goThere" onTap={nowhere} />
        <IconTextButton text="  OK  " onTap={nowhere} />
        <IconTextButton text="Claim" colour="#1c6b3c" textColour="#ffffff" onTap={nowhere} />
      </Exhibit>
      <Exhibit title="ToggleSwitch">
        <ToggleSwitch label="Notifications" value={on} onChanged={setOn} />
        <ToggleSwitch label="Sounds" value={!on} onChanged={(value) => setOn(!value)} />
        <ToggleSwitch label="Large" value={on} size={4} onChanged={setOn} />
      </Exhibit>
      <Exhibit title="CategoryTab">
        <CategoryTab picture="iron_axe.png" label="Axes" onTap={nowhere} />
        <CategoryTab picture="iron_axe.png" label="Axes" count={12_345} onTap={nowhere} />
        <CategoryTab picture="iron_axe.png" label="Axes" locked onTap={nowhere} />
        <CategoryTab picture="iron_axe.png" label="Axes" highlight onTap={nowhere} />
        <CategoryTab picture="iron_axe.png" label="Axes" dimmed onTap={nowhere} />
      </Exhibit>
      <Exhibit title="SettingsToggleButton: on and off">
        <SettingsToggleButton sign="music" label="Turn music off" on onTap={nowhere} />
        <SettingsToggleButton sign="musicOff" label="Turn music on" on={false} onTap={nowhere} />
      </Exhibit>
      <Exhibit title="CaptionedImage">
        <CaptionedImage picture="crossed_swords.png" caption="42" size={4} label="Combat Level" />
        <CaptionedImage picture="levels_icon.png" caption="60" size={3} reversed noTap label="Total level" />
        <CaptionedImage
          picture="gold_bar.png"
          secondPicture="levels_icon.png"
          prefix="x "
          caption="7"
          size={4}
          textColour={tones.good}
          label="Gold Bar"
        />
      </Exhibit>
      <Exhibit title="AmountButtons: around an amount, and in a column">
        <AmountButtons labels={amountLabels} canLower={false} canRaise onStep={nowhere}>
          <span>1</span>
        </AmountButtons>
        <AmountButtons labels={amountLabels} canLower canRaise={false} onStep={nowhere} />
      </Exhibit>
      <Exhibit title="TabButton">
        {[true, false].map((active) => (
          <TabButton
            key={String(active)}
            picture="perks.png"
            caption="Perks"
            label={`Perks Tab: ${active ? "Active" : "Inactive"}`}
            active={active}
            activeColour={nonCombatSkills[0]?.colour ?? ""}
            inactiveColour="#333333"
            onTap={nowhere}
          />
        ))}
      </Exhibit>
    </>
  );
}
