import { type ReactNode, useState } from "react";
import { ShortMessageView } from "../../src/app/ShortMessageView";
import { axeSlot } from "../../src/content/inventory/ids";
import { woodcuttingSkill } from "../../src/content/progression/ids";
import { copperBarRecipe } from "../../src/content/recipes/smithing";
import { fishingSpots, woodcuttingSpots } from "../../src/content/skills/spots";
import { IconTextButton } from "../../src/ui/buttons/IconTextButton";
import { ConfirmCancelDialog } from "../../src/ui/overlays/ConfirmCancelDialog";
import { EquipmentChooser } from "../../src/ui/overlays/EquipmentChooser";
import { MakeHowManyDialog } from "../../src/views/skills/MakeHowManyDialog";
import { SpotChooser } from "../../src/views/skills/SpotChooser";
import { SwitcherSetting } from "../../src/views/skills/SwitcherSetting";
import { Exhibit, nowhere } from "./Exhibit";

const dialogs: Readonly<Record<string, (close: () => void) => ReactNode>> = {
  Quantity: (close) => <MakeHowManyDialog recipe={copperBarRecipe} onChoose={nowhere} onClose={close} />,
  Question: (close) => (
    <ConfirmCancelDialog
      title="Start a new game?"
      text="Your old one stays among the saved games."
      onConfirm={close}
      onCancel={close}
    />
  ),
  Woodcutting: (close) => (
    <SpotChooser spots={woodcuttingSpots} selected={1} columns={3} onChoose={nowhere} onClose={close} />
  ),
  Fishing: (close) => <SpotChooser spots={fishingSpots} columns={3} onChoose={nowhere} onClose={close} />,
  Switcher: (close) => <SwitcherSetting skill={woodcuttingSkill} onClose={close} />,
  Axes: (close) => <EquipmentChooser slot={axeSlot} colour="#338855" onEquipped={close} onClose={close} />,
  Message: () => <ShortMessageView text="+12" image="gold_bar.png" />,
};

/** Each is opened by its button, since it lies over all others. */
export function DialogsRoom() {
  const [open, setOpen] = useState("");
  return (
    <>
      <Exhibit title="Dialogs, choosers and messages">
        {Object.keys(dialogs).map((name) => (
          <IconTextButton key={name} text={name} onTap={() => setOpen(name)} />
        ))}
      </Exhibit>
      {dialogs[open]?.(() => setOpen(""))}
    </>
  );
}
