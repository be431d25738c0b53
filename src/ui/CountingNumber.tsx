import { useEffect, useRef } from "react";

const countingMillis = 600;

interface CountingNumberProps {
  readonly value: number;
  readonly format?: (value: number) => string;
}

/** A number that counts to its new value. Only its own text changes meanwhile. */
export function CountingNumber({ value, format = String }: CountingNumberProps) {
  const text = useRef<HTMLSpanElement>(null);
  const shown = useRef(value);
  const write = useRef(format);
  write.current = format;
  useEffect(() => {
    const from = shown.current;
    const show = (now: number) => {
      shown.current = now;
      if (text.current) text.current.textContent = write.current(now);
    };
    if (from === value || matchMedia("(prefers-reduced-motion: reduce)").matches) {
      show(value);
      return;
    }
    let begun: number | undefined;
    let frame = requestAnimationFrame(function step(now) {
      begun ??= now;
      const progress = Math.min(1, (now - begun) / countingMillis);
      // Slows down towards its end.
      show(progress < 1 ? Math.round(from + (value - from) * (1 - (1 - progress) ** 3)) : value);
      if (progress < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [value]);
  return <span ref={text}>{format(shown.current)}</span>;
}
