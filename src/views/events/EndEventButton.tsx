import { type CSSProperties, type ReactNode, useState } from "react";
import { setMoreMenuOpen } from "../../state/pages/pages";
import { ConfirmCancelDialog } from "../../ui/overlays/ConfirmCancelDialog";
import { Picture } from "../../ui/pictures/Picture";
import styles from "./EndEventButton.module.css";

interface EndEventButtonProps {
  /** What a screen reader says. */
  readonly label: string;
  /** What the player is asked, and what ending now would mean. */
  readonly question: string;
  readonly text?: string;
  readonly className?: string;
  readonly style?: CSSProperties;
  /** Stands before the cross. */
  readonly children?: ReactNode;
  readonly onEnd: () => void;
}

/** The way out of an event that is under way. */
export function EndEventButton(props: EndEventButtonProps) {
  const { label, question, text, className = "", style, children, onEnd } = props;
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <button
        type="button"
        className={`${styles.end} ${className}`}
        style={style}
        aria-label={label}
        onClick={() => setAsking(true)}
      >
        {children}
        <Picture name="pixel_x.png" className={styles.cross} />
      </button>
      {isAsking && (
        <ConfirmCancelDialog
          title={question}
          text={text}
          onConfirm={() => {
            setMoreMenuOpen(false);
            setAsking(false);
            onEnd();
          }}
          onCancel={() => setAsking(false)}
        />
      )}
    </>
  );
}
