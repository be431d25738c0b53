/**
 * Short hints about the controls and screens, each one an entry that makes sense without the
 * others. The backup tip has two {} places before the fixed menu name, so unlike the rest it is
 * not finished text until both are filled, in that order.
 */
export const gameTips: readonly string[] = [
  'Tap the "xp / seconds" text to switch to "xp / hour"',
  "Tap a skill's total xp to switch to showing xp to next level",
  "Long-tap the skills button to open the stats screen",
  "Tap the stats at the bottom of the Equipment screen for a description",
  "Long-tap the food button to switch foods from the Combat screen",
  "Tap an enemy to see their drops",
  'Long-tap the play button to open the "Make X" menu',
  "Most potion bonuses stack",
  "Bookmarked items will keep their place in the inventory even if they run out",
  'Backup saves are created automatically ({} ➜ {} ➜ "Backup Saves")',
  "Lose a journal reward? Tap it in the journal to get it back",
];
