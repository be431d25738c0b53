/*
 * Lets the player put together the team for an event. The upper part shows one member's details
 * and the lower part a tile for each member of the event. A tap on a tile goes through
 * toggleTeamMember, which changes the team; the tab reads that team back through useGame. Which
 * member is focused is held by the parent, told through onFocus.
 */
import { nameOfItem } from "../../catalogue/itemNames";
import type { SeasonalEventDefinition, SeasonalEventId, TeamMember } from "../../content/events/types";
import { rareShell } from "../../content/items/ids";
import { communitySkill } from "../../content/progression/ids";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { skillForId } from "../../player/levels/skills";
import { isTeamMemberOpen, largestTeam, toggleTeamMember } from "../../rules/events/eventMenu";
import { selectedTeam } from "../../rules/events/seasonalEvents";
import { teamMemberPerkText } from "../../rules/events/teamMembers";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./TeamTab.module.css";

interface TeamTabProps {
  readonly event: SeasonalEventDefinition;
  /** Whose details show; without anybody, those of the first who was hired. */
  readonly focused: TeamMember | undefined;
  /**
   * Called after a tap for which toggleTeamMember returned a truthy result; otherwise the focus
   * stays where it was.
   */
  readonly onFocus: (member: TeamMember) => void;
}

/** Who can be hired for the event, and what they do. */
export function TeamTab({ event, focused, onFocus }: TeamTabProps) {
  // Tiles find out whether they are hired with includes, which compares by identity, so this list
  // has to hold the very objects of event.teamMembers and not copies.
  const team = useGame(() => selectedTeam(event.id));
  // Undefined when nobody is focused and the team is empty; then the hint takes the place of the
  // details.
  const shown = focused ?? team[0];
  return (
    <>
      <div className={styles.focus}>
        {shown ? (
          <MemberDetails member={shown} />
        ) : (
          <p className={styles.hint}>{translateText("select up to 3 team members")}</p>
        )}
      </div>
      <div className={styles.tiles}>
        {event.teamMembers.map((member) => (
          <MemberTile
            key={member.id}
            event={event.id}
            member={member}
            isHired={team.includes(member)}
            isTeamFull={team.length >= largestTeam}
            onTap={() => {
              // The toggle comes first because its result decides about the focus. Locked tiles
              // and those of a full team call this as well, so refusing a member is up to
              // toggleTeamMember.
              if (toggleTeamMember(event.id, member.id)) onFocus(member);
            }}
          />
        ))}
      </div>
    </>
  );
}

/** The tiles say the same aloud. */
function MemberDetails({ member }: { readonly member: TeamMember }) {
  return (
    <>
      <div className={styles.person} aria-hidden>
        <Picture name={member.faceImage} className={styles.large} />
        <ShellCost cost={member.hireCost} />
      </div>
      <div className={styles.words} aria-hidden>
        <p className={styles.name}>{translateText(member.name)}</p>
        <p className={styles.perk}>
          <span>-</span>
          <span>{teamMemberPerkText(member)}</span>
        </p>
      </div>
    </>
  );
}

function ShellCost({ cost }: { readonly cost: number }) {
  return (
    <span className={styles.cost}>
      <Picture name={pictureOfItem(rareShell)} className={styles.sign} />x {cost}
    </span>
  );
}

interface MemberTileProps {
  readonly event: SeasonalEventId;
  readonly member: TeamMember;
  readonly isHired: boolean;
  /**
   * Affects just the spoken hint; the tile stays a working button when the team is full.
   */
  readonly isTeamFull: boolean;
  readonly onTap: () => void;
}

function MemberTile({ event, member, isHired, isTeamFull, onTap }: MemberTileProps) {
  // Asked through the hook, so that a tile can open while the tab is on screen.
  const isOpen = useGame(() => isTeamMemberOpen(event, member));
  const { requiredCommunityLevel, hireCost } = member;
  // A locked tile hides face, name and perk and shows the community level it needs. It stays a
  // button and passes its taps on.
  if (!isOpen) {
    return (
      <button
        type="button"
        className={styles.tile}
        aria-label={translateText("unlocked at level {}", requiredCommunityLevel)}
        onClick={onTap}
      >
        <Sign name="lock" className={styles.lock} />
        <span className={styles.cost}>
          <Picture name={skillForId(communitySkill)?.iconFile ?? ""} className={styles.sign} />
          {requiredCommunityLevel}
        </span>
      </button>
    );
  }
  // Fills the placeholders in order: name, cost, name of the shell, whether selected, perk, hint.
  // A translation has to keep six of them.
  const label = translateText(
    "{}. {} {}. {}. {}. {}",
    translateText(member.name),
    hireCost,
    nameOfItem(rareShell),
    translateText(isHired ? "Selected" : "Not selected"),
    teamMemberPerkText(member),
    tapHint(isHired, isTeamFull),
  );
  return (
    <button type="button" className={styles.tile} aria-pressed={isHired} aria-label={label} onClick={onTap}>
      <Picture name={member.faceImage} className={styles.face} />
      <ShellCost cost={hireCost} />
    </button>
  );
}

/**
 * Being hired is checked first, since a member of a full team can still be removed; the full team
 * matters just to those outside it.
 */
function tapHint(isHired: boolean, isTeamFull: boolean) {
  if (isHired) return translateText("Tap to remove from team");
  return isTeamFull
    ? translateText("Team is full. Remove a team member or reset the team to add more members.")
    : translateText("Tap to add to team");
}
