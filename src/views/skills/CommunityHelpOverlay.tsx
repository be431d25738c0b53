import { finishHelp } from "../../rules/help/firstHelps";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import { Picture } from "../../ui/pictures/Picture";
import styles from "./CommunityHelpOverlay.module.css";

const rows = [
  {
    picture: "infrastructure_icon.png",
    title: "Infrastructure",
    text: "Help complete local projects and enjoy the benefits",
  },
  {
    picture: "mentoring_icon.png",
    title: "Mentoring",
    text: "Mentor other town members and help the community grow",
  },
  {
    picture: "events_icon.png",
    title: "Events",
    text: "Host events to bring the community together",
  },
] as const;

export function CommunityHelpOverlay() {
  const title = translateText("Welcome to the community!");
  return (
    <HelpOverlay label={title} onOk={() => finishHelp("CommunityHelpOverlay")}>
      <div className={styles.card}>
        <Picture name="community_icon.png" className={styles.sign} />
        <h2 className={styles.title}>{title}</h2>
        {rows.map((row) => (
          <section key={row.title} className={styles.row}>
            <Picture name={row.picture} className={styles.picture} />
            <div>
              <h3 className={styles.name}>{translateText(row.title)}</h3>
              <p className={styles.text}>{translateText(row.text)}</p>
            </div>
          </section>
        ))}
      </div>
    </HelpOverlay>
  );
}
