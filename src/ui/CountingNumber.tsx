import { useEffect, useRef } from "react";

const countingMillis = 600;

interface CountingNumberProps {
  readonly value: number;
  readonly format?: (value: number) => string;
  /** Where it begins when it appears; without it, with the value itself. */
  readonly from?: number;
  /** How long it waits before it first counts. */
  readonly afterMillis?: number;
}

/** A number that counts to its new value. Only its own text changes meanwhile. */
export function CountingNumber(props: CountingNumberProps) {
  const { value, format = String, from: first = value, afterMillis = 0 } = props;
  const text = useRef<HTMLSpanElement>(null);
  const shown = useRef(first);
  const wait = useRef(afterMillis);
  const write = useRef(format);
  write.current = format;
  useEffect(() => {
    const from = shown.current;
    const show = (now: number) => {
      shown.current = now;
      const next = write.current(now);
      // Setting `textContent` lays out the page again, even to the same text.
      if (text.current && text.current.textContent !== next) text.current.textContent = next;
    };
    if (from === value || matchMedia("(prefers-reduced-motion: reduce)").matches) {
      show(value);
      return;
    }
    let begun: number | undefined;
    let frame = requestAnimationFrame(function step(now) {
      begun ??= now + wait.current;
      const progress = Math.min(1, Math.max(0, (now - begun) / countingMillis));
      // Slows down towards its end.
      show(progress < 1 ? Math.round(from + (value - from) * (1 - (1 - progress) ** 3)) : value);
      if (progress < 1) frame = requestAnimationFrame(step);
      else wait.current = 0;
    });
    return () => cancelAnimationFrame(frame);
  }, [value]);
  return <span ref={text}>{format(shown.current)}</span>;
}
