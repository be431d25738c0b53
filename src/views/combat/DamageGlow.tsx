import type { CSSProperties } from "react";
import { type DamageType, getLastDamageToEnemy, type ShownDamage } from "../../rules/combat/fightDisplay";
import { isFightShown } from "../../rules/combat/selectedLocation";
import styles from "./DamageGlow.module.css";
import { damageKey, useNewDamage } from "./useNewDamage";

const glows: { readonly [Type in DamageType]?: string } = {
  poison: "#33dd33",
  fire: "#dd592c",
  dark: "#320036",
  flood: "#3079f7",
};

const isSpecial = ({ type }: ShownDamage) => type in glows && isFightShown();

/** Poison, fire, darkness and floods light the frame up as they do their damage. */
export function DamageGlow() {
  const { shown, end } = useNewDamage(getLastDamageToEnemy, isSpecial);
  return shown.map((damage) => (
    <span
      key={damageKey(damage)}
      className={styles.glow}
      style={
        {
          "--glow": glows[damage.type],
          "--shade": damage.type === "dark" ? Math.min(1, damage.amount / 100) : 0,
        } as CSSProperties
      }
      onAnimationEnd={() => end(damage)}
    />
  ));
}
