import { itemForId } from "../../src/catalogue/itemLookup";
import { mapleLibrary, menteeWilliam, oakLibrary, redFirWeir } from "../../src/content/items/ids";
import type { TownBuilding } from "../../src/content/items/types";
import { communitySkill } from "../../src/content/progression/ids";
import { skillForId } from "../../src/player/levels/skills";
import { IconTextButton } from "../../src/ui/buttons/IconTextButton";
import { HighlightFrame } from "../../src/ui/overlays/HighlightFrame";
import { LogoPanel } from "../../src/ui/pictures/LogoPanel";
import { PictureFrames } from "../../src/ui/pictures/PictureFrames";
import { BulletNote } from "../../src/views/items/BulletNote";
import { CombatLevelPanel } from "../../src/views/progression/CombatLevelPanel";
import { QrCodeView } from "../../src/views/shop/QrCodeView";
import { StarCard } from "../../src/views/skills/StarCard";
import { InfrastructureProgressCard } from "../../src/views/town/InfrastructureProgressCard";
import { RatingStar } from "../../src/views/town/RatingStar";
import { Exhibit, nowhere } from "./Exhibit";

export function PanelsRoom() {
  return (
    <>
      <Exhibit title="HighlightFrame">
        <HighlightFrame width={90}>
          <p style={{ margin: 0, padding: "calc(2 * var(--h))", textAlign: "center" }}>
            A free potion is waiting for you.
          </p>
        </HighlightFrame>
      </Exhibit>
      <Exhibit title="LogoPanel">
        <LogoPanel>
          <p style={{ margin: 0 }}>Welcome to the valley.</p>
        </LogoPanel>
      </Exhibit>
      <Exhibit title="BulletNote">
        <BulletNote text="Partners change every 8 hours, so it pays to look in from time to time.">
          <IconTextButton text="Go there" sign="goThere" onTap={nowhere} />
        </BulletNote>
      </Exhibit>
      <Exhibit title="RatingStar, StarCard">
        {[1, 2, 3, 4, 5].map((position) => (
          <RatingStar key={position} position={position} count={3} />
        ))}
        <StarCard mentee={menteeWilliam} colour={skillForId(communitySkill)?.colour ?? ""} />
      </Exhibit>
      <Exhibit title="CombatLevelPanel">
        <CombatLevelPanel onTap={nowhere} />
      </Exhibit>
      <Exhibit title="InfrastructureProgressCard: first, later, finished" wide>
        {[redFirWeir, mapleLibrary, oakLibrary].map((id) => (
          <InfrastructureProgressCard key={id} building={itemForId(id) as TownBuilding} />
        ))}
      </Exhibit>
      <Exhibit title="QrCodeView">
        <QrCodeView text="9f86d081884c7d659a2feaa0c55ad015" colour="#c0e0d0" eyeColour="#f0c0a0" />
      </Exhibit>
      <Exhibit title="PictureFrames">
        <PictureFrames
          pictures={[1, 2, 3].map((frame) => `cooking_spot_fire${frame}.png`)}
          order="round"
          className="sample"
        />
      </Exhibit>
    </>
  );
}
