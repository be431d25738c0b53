import { carpentrySkill, enchantingSkill } from "../../../content/progression/ids";
import { areDugoutsUnlocked } from "../../../player/gear/dugouts";
import { isSkillUnlocked } from "../../../player/levels/skills";
import {
  canOpenSystemSettings,
  getShowPermissionPrompt,
  notificationsNote,
  onNotificationToggle,
  openSystemSettings,
  setShowPermissionPrompt,
} from "../../../rules/settings/notifications/notificationSettings";
import { isTradingUnlocked } from "../../../rules/town/trading/tradePrices";
import { closeCard } from "../../../state/pages/pages";
import {
  getShowNotificationForCombatDefeat,
  getShowNotificationForDreamChest,
  getShowNotificationForLevelUp,
  getShowNotificationForLocationUnlocked,
  getShowNotificationForNewTradingPartner,
  getShowNotificationForResourceDepleted,
  setShowNotificationForCombatDefeat,
  setShowNotificationForDreamChest,
  setShowNotificationForLevelUp,
  setShowNotificationForLocationUnlocked,
  setShowNotificationForNewTradingPartner,
  setShowNotificationForResourceDepleted,
} from "../../../state/values";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { ToggleSwitch } from "../../../ui/buttons/ToggleSwitch";
import { ConfirmCancelDialog } from "../../../ui/overlays/ConfirmCancelDialog";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Sign } from "../../../ui/pictures/Sign";
import type { SignName } from "../../../ui/pictures/signs";
import { isVeryTallScreen } from "../../../ui/sizes";
import { useGame } from "../../../ui/useGame";
import styles from "./NotificationSettingsPage.module.css";

/** The player turns each kind of notification on or off. */
export function NotificationSettingsPage() {
  const note = notificationsNote();
  const hasTrading = useGame(isTradingUnlocked);
  const hasDugouts = useGame(areDugoutsUnlocked);
  const hasCarpentry = useGame(() => isSkillUnlocked(carpentrySkill));
  const hasEnchanting = useGame(() => isSkillUnlocked(enchantingSkill));
  return (
    <HelpOverlayFrame
      label={translateText("Notifications")}
      onBackdropTap={() => closeCard("NotificationSettingsPage")}
      extraLayers={<PermissionPrompt />}
    >
      <HelpCard className={styles.card}>
        <h2 className={styles.title}>{translateText("Notifications")}</h2>
        <KindRow
          title="Resources Depleted"
          signs={[
            "crafting",
            "smithing",
            "cooking",
            "alchemy",
            ...(hasCarpentry ? ["carpentry" as const] : []),
            ...(hasEnchanting ? ["enchanting" as const] : []),
          ]}
          isOn={getShowNotificationForResourceDepleted}
          setOn={setShowNotificationForResourceDepleted}
        />
        <KindRow
          title="Location Unlocked"
          signs={["woodcutting", "mining", "fishing", "gathering"]}
          isOn={getShowNotificationForLocationUnlocked}
          setOn={setShowNotificationForLocationUnlocked}
        />
        <KindRow
          title="Level Up"
          subtitle="(excludes combat skills)"
          isOn={getShowNotificationForLevelUp}
          setOn={setShowNotificationForLevelUp}
        />
        <KindRow
          title="Combat Defeat"
          signs={["combat"]}
          isOn={getShowNotificationForCombatDefeat}
          setOn={setShowNotificationForCombatDefeat}
        />
        {hasTrading && (
          <KindRow
            title="New Partner"
            subtitle={hasDugouts ? "(or dugout available)" : undefined}
            signs={hasDugouts ? undefined : ["trading"]}
            isOn={getShowNotificationForNewTradingPartner}
            setOn={setShowNotificationForNewTradingPartner}
          />
        )}
        {hasCarpentry && (
          <KindRow
            title="Dream Chest"
            signs={["homestead"]}
            isOn={getShowNotificationForDreamChest}
            setOn={setShowNotificationForDreamChest}
          />
        )}
        {note && <p className={styles.note}>{note}</p>}
      </HelpCard>
    </HelpOverlayFrame>
  );
}

interface KindRowProps {
  readonly title: string;
  readonly subtitle?: string;
  /** The skills and places that the kind is about. */
  readonly signs?: readonly SignName[];
  readonly isOn: () => boolean;
  readonly setOn: (isOn: boolean) => void;
}

function KindRow({ title, subtitle, signs, isOn, setOn }: KindRowProps) {
  const value = useGame(isOn);
  return (
    <div className={isVeryTallScreen() ? `${styles.row} ${styles.narrow}` : styles.row}>
      <div className={styles.words}>
        <span className={styles.kind}>{translateText(title)}</span>
        {subtitle && <span className={styles.subtitle}>{translateText(subtitle)}</span>}
        {signs && (
          <span className={styles.signs}>
            (
            {signs.map((sign) => (
              <Sign key={sign} name={sign} />
            ))}
            )
          </span>
        )}
      </div>
      <ToggleSwitch
        label={translateText(title)}
        value={value}
        onChanged={(next) => onNotificationToggle(next, setOn)}
        size={3.5}
        colours={{ knobOff: "#252525", trackOff: "#666666", knobOn: "#dddddd", trackOn: "#aaaaaa" }}
      />
    </div>
  );
}

/** For players who have refused and changed their mind: the phone doesn't ask them again. */
function PermissionPrompt() {
  if (!useGame(getShowPermissionPrompt)) return null;
  const close = () => setShowPermissionPrompt(false);
  if (canOpenSystemSettings()) {
    return (
      <ConfirmCancelDialog
        title={translateText("Permission Required: Notifications\n\nGo to system settings?")}
        onConfirm={openSystemSettings}
        onCancel={close}
      />
    );
  }
  const title = translateText("Permission Required: Notifications");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={close}>
      <HelpCard dark className={styles.prompt}>
        <b>{title}</b>
        <span>{translateText("Allow them for this page in the settings of your browser.")}</span>
        <IconTextButton text={translateText("  OK  ")} onTap={close} />
      </HelpCard>
    </HelpOverlayFrame>
  );
}
