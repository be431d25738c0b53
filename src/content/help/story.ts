/*
 * Holds what Arthur and Cora say during the tutorial, in two tables keyed by tutorial step. Steps
 * that the player only watches have a scene with a picture and several timed lines; steps where
 * the player must act have a single line without a time, so it does not run out by itself. No step
 * stands in both tables, and together they cover each step except "unstarted" and "completed".
 * Both tables are partial, so a lookup can give undefined, and the compiler does not report a step
 * left out. The order of the steps comes from tutorialSteps, not from the order of the keys here.
 */
import type { StoryLine, StoryScene, TutorialStep } from "./types";

/**
 * The keys are the same two names that StoryLine allows as speaker, so a line's speaker can be
 * used directly as the key. A third speaker needs a new name in that union and a picture here.
 * There is one picture per person and none per side, because the side belongs to the line: Cora
 * stands on the right in the prologue but on the left in the epilogue.
 */
export const storyFaces = { Arthur: "face_arthur.png", Cora: "face_cora.png" };

// biome-ignore format: a line of the story is a line of the table.
export const storyScenes: { readonly [Step in TutorialStep]?: StoryScene } = {
  prologue0: {
    picture: "community_spot.png",
    lines: [
      { speaker: "Arthur", millis: 3000, text: "What in the world?! That's the second earthquake this month!" },
      { speaker: "Arthur", millis: 3000, text: "Got me running all over the place like some kinda dancin' fool!", faceOnRight: true },
      { speaker: "Arthur", millis: 3000, text: "Well look at that - a new face. Where'd you come from?" },
    ],
  },
  prologue1: {
    picture: "community_spot.png",
    lines: [
      { speaker: "Arthur", millis: 3000, text: "Hey Cora, come get a look at this kid." },
      { speaker: "Arthur", millis: 3000, text: "How do you suppose they plan to carry anything with no bags?" },
      { speaker: "Cora", millis: 3000, text: "Oh Arthur. Be nice. They're probably new here.", faceOnRight: true },
    ],
  },
  prologue2: {
    picture: "crafting_spot.png",
    lines: [
      { speaker: "Cora", millis: 4000, text: "Here hun. I've got all the materials for a new bag right here.", faceOnRight: true },
      { speaker: "Arthur", millis: 4000, text: "So now I've gotta sit here while you show this hopeless miscreant how to make a bag?" },
      { speaker: "Cora", millis: 4000, text: "You better. Unless you want me telling everyone how bad of a swordsman you are.", faceOnRight: true },
    ],
  },
  epilogue: {
    picture: "home_spot_cabin.png",
    lines: [
      { speaker: "Cora", millis: 4000, text: "See that wasn't so bad. Just take it easy out there, and I'm sure you'll be fine." },
      { speaker: "Arthur", millis: 3000, text: "Ha! I'll believe it when I see it.", faceOnRight: true },
      { speaker: "Cora", millis: 3000, text: "Here. Take this journal. I wrote down a couple things to help get ya started." },
      { speaker: "Arthur", millis: 2000, text: "Good luck kid. You're gonna need it.", faceOnRight: true },
    ],
  },
};

/** What Cora says while the player does it. */
// biome-ignore format: a line of the story is a line of the table.
export const guidedLines: { readonly [Step in TutorialStep]?: StoryLine } = {
  select_skills_menu: { speaker: "Cora", text: "Anywho. Tap down there to open the skills menu.", faceOnRight: true },
  select_crafting_skill: { speaker: "Cora", text: "And let's head over to the Craft Corner.", faceOnRight: true },
  cycle_to_containers: { speaker: "Cora", text: "Looks like you're set to make Tools. You'll need to switch over to Containers." },
  open_item_menu: { speaker: "Cora", text: "Then just change the recipe to the bag we want to make." },
  select_bag: { speaker: "Cora", text: "I'll help you make this one, so don't worry about not being skilled enough." },
  craft_bag: { speaker: "Cora", text: "Great! Now let's make it." },
  select_inventory: { speaker: "Cora", text: "Now that we've got you a bag. Go to your inventory to equip it." },
  select_bag_in_inventory: { speaker: "Cora", text: "Just grab your new bag..." },
  equip_bag: { speaker: "Cora", text: "...and try it out!" },
};
