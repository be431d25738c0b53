/** What Emily says at once, and what a moment later. */
export type EmilyAnswer = readonly [now: string, later: string];

/**
 * The same sentence closes the last pair of `emilyToMasters`, but as a text of its own, so a
 * change here leaves that one as it was.
 */
export const emilyOpening = "You won't beat me this time!";
export const portraitHint = "You can tap on my portrait and I'll tell you how long until the rewards reset.";

/** By how often the player has beaten her. */
export const emilyAfterWins: readonly EmilyAnswer[] = [
  ["Good luck. I've never lost at this game.", "Good luck. I've never lost at this game."],
  ["That one doesn't count. I was just warming up.", "Ok. Let's go again. This time you won't get so lucky."],
  ["You cheated! That's not how it's supposed to work!", "Y'know cheaters aren't supposed to win, right?"],
  ["Hmm... ok. Alright, I'll play for real now. This one counts.", "Get ready to see my true form."],
  ["No! That one didn't count. You cheated again!", "Alright - you asked for it!"],
  [
    "O my... you're pretty good at this aren't ya?",
    "Well I get a couple extra tomes each day. Play me tomorrow and maybe you can have 'em.",
  ],
];

/**
 * Each pair first grants the player the win and then leads into another game. No line speaks of a
 * count, unlike those of `emilyAfterWins`, where place 0 is for no win yet.
 */
export const emilyToMasters: readonly EmilyAnswer[] = [
  ["Wow - well played!", "You might be almost as good as I am!"],
  ["Almost had ya that time...", "This time I'm sure to win!"],
  ["Who taught you how to play like that?", "You won't beat me this time!"],
];

/**
 * The defeat is the player's: here Emily has won. A single pair, not a list of them.
 */
export const emilyAfterDefeat: EmilyAnswer = [
  "Ooo looks like I won! Better luck next time.",
  "Who knows - maybe you'll win this next one!",
];
