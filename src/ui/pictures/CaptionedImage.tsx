import type { CSSProperties } from "react";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";
import styles from "./CaptionedImage.module.css";
import { Picture } from "./Picture";

interface CaptionedImageProps {
  readonly picture: string;
  readonly caption: string;
  /** The picture's edge in percent of the frame's height. */
  readonly size: number;
  /** Stands before the caption. */
  readonly prefix?: string;
  readonly textColour?: string;
  /** In steps of text. */
  readonly fontSize?: number;
  /** Between picture and text, in percent of the frame's width. */
  readonly gap?: number;
  /** What the number is about: said first, and shown on a tap. */
  readonly label?: string;
  /** What a screen reader says instead of label, prefix and caption. */
  readonly spoken?: string;
  readonly onTap?: () => void;
  readonly noTap?: boolean;
  /** A smaller picture before the first. */
  readonly secondPicture?: string;
  /** The text first, then the picture. */
  readonly reversed?: boolean;
}

/** A small picture with a number or a word beside it. */
export function CaptionedImage(props: CaptionedImageProps) {
  const { picture, caption, size, prefix = "", label = "", onTap, noTap = false, reversed } = props;
  const spoken = props.spoken ?? [label, prefix, caption].filter((part) => part.trim()).join(" ");
  const look = {
    className: reversed ? `${styles.row} ${styles.reversed}` : styles.row,
    style: {
      "--size": `calc(${size} * var(--h))`,
      gap: `calc(${props.gap ?? 1} * var(--w))`,
      color: props.textColour,
      fontSize: props.fontSize && `calc(${props.fontSize} * var(--t))`,
    } as CSSProperties,
  };
  const content = (
    <>
      {props.secondPicture && <Picture name={props.secondPicture} className={styles.second} />}
      <Picture name={picture} className={styles.picture} />
      <span className={styles.caption} aria-hidden>
        {prefix}
        {caption}
      </span>
    </>
  );
  if (noTap) {
    return (
      <span {...look}>
        {content}
        {spoken && <span className="only-spoken">{spoken}</span>}
      </span>
    );
  }
  const tell = () => showMessage(label, { image: picture });
  return (
    <button
      type="button"
      {...look}
      aria-label={spoken || translateText("(button)")}
      onClick={() => (onTap ?? tell)()}
    >
      {content}
    </button>
  );
}
