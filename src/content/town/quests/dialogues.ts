// biome-ignore-all format: a paragraph is a line, however long.
import { cookingSkill, fishingSkill, miningSkill, smithingSkill, woodcuttingSkill } from "../../progression/ids";
import {
  questAFriendlyForum, questAntiThiefBrigade, questArtCollector, questArthursBirthday, questAShowOfPride, questAStrongerCore,
  questAVerySpecialDress, questAzuriteAvenger, questBasketsForBeginners, questBattleBasics, questBetterBeds, questCancelingTheCouncil,
  questChallengerApproaches, questCitizenInvolvement, questClearingSpaces, questCodHelpMe, questConqueringKopi, questCook10Bluegill,
  questCookingCritique, questCreateACopperDagger, questFlowersForFerdinand, questFlowersOfTheNight, questHeadProtection, questHelpAGirlOut,
  questKopiConquered, questMeetVirginia, questNiceWideDeck, questOneBetterMeal, questOneGoodMeal, questOneRing,
  questPerformanceEnhancingPotions, questPetrifiedPugilists, questPlantLife, questPreservedInOil, questProblemOrcs, questRowdyRaccoons,
  questRuralOutfitter, questSquatchWatch, questStayGolden, questStorageSolutions, questSuperhumanSeedSower, questTheAxeAsk,
  questTheFanciestHat, questTheLostExpedition, questTheSeasSecret, questTheTinyTerrors, questTradingTroubles, questUnmaskingTheManagers,
  questWelcomeHome, questWoodsOfTheWorld, questWorkingWood, questWouldCutWood,
} from "./ids";
import type { QuestTask } from "./types";

/** The steps that Cora wrote into the journal for the first days. */
export const questTasks: Readonly<Record<number, readonly QuestTask[]>> = {
  [questCook10Bluegill]: [
    { sign: fishingSkill, text: "Catch fish at the pond" },
    { sign: woodcuttingSkill, text: "Cut wood to make a fire" },
    { sign: cookingSkill, text: "Cook the fish on the fire" },
  ],
  [questCreateACopperDagger]: [
    { sign: miningSkill, text: "Mine copper ore" },
    { sign: woodcuttingSkill, text: "Cut wood for the furnace" },
    { sign: smithingSkill, text: "Smelt the ore into a metal bar" },
    { sign: smithingSkill, text: "Form the bar into a weapon" },
  ],
  [questBattleBasics]: [
    { sign: "equipment", text: "Equip a weapon and some food on the equipment tab" },
    { sign: "combat", text: "Defeat a spider in combat" },
  ],
};

/**
 * What each villager says, paragraph by paragraph. The whole is one text to translate, tags included:
 * "<i>" is italic, "<ib>" bold italic.
 */
export const questDialogues: Readonly<Record<number, readonly string[]>> = {
  // Cora looks after everybody, above all after grumpy Arthur.
  [questBattleBasics]: ["Now that you've got some gear let's see how you do in combat!\n"],
  [questArthursBirthday]: [
    "Hey hun! Keep your voice down, I'm planning Arthur's birthday dinner.",
    "Trouble is, all I ever catch is mackerel, and he hates mackerel. He's told me so every day for thirty years.",
    "How about I bring the recipe and you do the cooking? It's a Cooked Swordfish with 10 blueberries and a citron. That old grump won't know what hit him!",
  ],

  // Margaret is Oliver's daughter: young, curious, cheeky, and fond of naps.
  [questPerformanceEnhancingPotions]: [
    "Hi! I'm Margaret. My dad and I just moved in up the hill.",
    "It's a really nice house. The spiders think so too. So do the mice, and whatever it is that lives behind the stove.",
    "I'm going to chase them all out myself, I just need to hit a bit harder. Could you brew me 5 Minor Attack Potions? I'll pay you, promise!",
  ],
  [questCookingCritique]: [
    "Do you ever eat anything that isn't fish? Just asking. I can smell your lunch from the top of the hill.",
    "See those purple flowers all over the place? They've got big fat roots. Cook them for a whole day and they're delicious, and you won't be hungry again until Thursday.",
    "Bring me 3 Camas Bulbs and I'll show you how it's done.",
  ],
  [questRowdyRaccoons]: [
    "Hello again! You still out there <i>bravely adventuring</i>?",
    "Well, if you happen to come across my baguette, let me know. I think a raccoon nicked it off me while I was taking a nap.",
  ],
  [questAStrongerCore]: [
    "Come this way! I'm working on enchanting some of my gear to make it more resilient, but I've just ran out of the main ingredient.",
    "Enchants can require all sorts of resources, but this one needs Cooked Camas Bulbs. Do you have any?",
    "I'll need enough to enchant all my gear, so I think about 20 bulbs sounds right.",
  ],
  [questHelpAGirlOut]: [
    "Everybody keeps talking about you. Virginia says you're <i>wonderfully dependable</i>, and my dad says you're <i>not half bad</i>, which is the nicest thing he's ever said about anyone.",
    "So I'm trying my luck. When we moved here, I had to leave my turquoise ring behind. I wore it every day, and I still catch myself trying to turn it.",
    "Could you make me a new one? It won't be the same ring. But then, it isn't the same hill.",
  ],
  [questFlowersForFerdinand]: [
    "It's almost Ferdinand's birthday! He only ever wants one thing, and that's Blue Orchids.",
    "No, not in a vase. He eats them. Whole. He closes his eyes and everything.",
    "Could you pick a dozen? I only got him six last year, and he sulked until spring.",
  ],
  [questPlantLife]: [
    "My plants are dying. I've watered them. I've read to them. They're <i>still</i> dying!",
    "Dad says there are creatures up in the hills that are <i>made</i> of forest, and that a bit of their essence can save a dying plant. Then again, Dad also says that bigfoot borrowed his rake.",
    "It's worth a try, though. Could you get me 5 Forest Cores?",
  ],

  // Oliver builds, plants and fixes things, always a size too big. He lost his wife and knows what he saw.
  [questRuralOutfitter]: [
    "You must be the one my daughter keeps borrowing things from. I'm Oliver, Margaret's father. Sorry about that.",
    "When I'm not fixing the house, I help Virginia with the teaching. We've got some new kids this week, and not one of 'em has a school bag. They carry their books around in a wheelbarrow.",
    "Could you make us 5 Small Bags? I need my wheelbarrow back.",
  ],
  [questWorkingWood]: [
    "Hey! Hope I'm not being a bother, but last night's storm damaged my fence and I'll need some Hemlock Logs to make the repairs.",
    "It's a pretty simple repair - just turn the logs into boards and then attach 'em to the fence. Any halfwit could do it.",
    "Oh... you didn't know that? Well, I guess once you bring me the logs, I'll have to teach you how to be a carpenter!",
  ],
  [questTradingTroubles]: [
    "I saw you down at the trading post. You paid the full price, and then you thanked 'em for it!",
    "What you need is a dugout. Paddle out to the traders and you get a say in who you deal with. They'll have more to offer, too, once there's a boat to put it in.",
    "Get me 10 Cooked Steaks and a new Iron Adze, and I'll show you how to make one. The adze is for the boat. The steaks are for me.",
  ],
  [questTheTinyTerrors]: [
    "My whole spice rack's gone! I followed the pepper out the door, and there they were, a whole gang of 'em, no taller than my boot.",
    "Watch out, though. Some of those tiny raiders came up from the desert, and desert folk don't miss. I've got some old desert sandals that'll even things out.",
    "Teach 'em all a lesson, the mice and the demons, big and small, and the sandals are yours.",
  ],
  [questHeadProtection]: [
    "I'm putting a new roof on the barn, and the birds have decided it's theirs. Every time I get to the top of the ladder, they go for my head.",
    "I tried wearing a bucket. It works, but I've nailed my sleeve to the roof twice.",
    "How about an Iron Helm? Let 'em peck at that!",
  ],
  // The journal goes on with his proof.
  [questSquatchWatch]: [
    "Bigfoot's real, you know. I've seen him! Great big fella, standing out past the tree line, looking at my woodpile.",
    "So I told everyone in town, and they laughed. Now they're saying that the bigfoot folks keep seeing out there is <ib>me</ib>!",
  ],
  [questOneGoodMeal]: [
    "My wife used to make salmon with a blackberry and seaweed sauce. Sounds terrible, I know. Folks came from two towns over for it.",
    "She's been gone a while now, and I never learned how she did it. When I try, all I get is a purple kitchen.",
    "Could you bring me a Cooked Coho, 10 blackberries and a bit of seaweed? I'd just like to taste it one more time.",
  ],
  [questNiceWideDeck]: [
    "That storm that broke my fence took down a tree, too. Seemed a shame to waste it, so I'm building a deck. A nice wide one.",
    "The framing's up, and it's solid as a rock. Only now I'm out of tree.",
    "50 Oak Logs would finish it. First warm evening we get, there'll be a chair on it for you.",
  ],
  [questCodHelpMe]: [
    "Two years I've been fishing for cod. Two years! I've caught boots. I've caught a cold. I've never even seen a cod.",
    "Margaret says I made 'em up.",
    "If you can catch 3 of 'em, bring 'em here. I want to look one in the eye.",
  ],
  [questAzuriteAvenger]: [
    "I was going through some old books, and a recipe fell out. It's for a potion, and as near as I can tell, it comes out of a golem.",
    "Now, I can't hand that to just anybody. Golems are big, and they never stop for lunch.",
    "Show me you can defeat 10 Azurite Golems, and the recipe's yours.",
  ],
  [questClearingSpaces]: [
    "Everybody wants something built these days, so I keep clearing land to keep up. The trees I can handle. It's the rocks that are winning.",
    "My mining needs some help. About 10 Mining Potions' worth of help.",
    "Bring me those, and I'll teach you all I know about managing potions. With a back like mine, you learn a lot.",
  ],
  [questTheAxeAsk]: [
    "My trees won't stop growing! I planted 'em for a bit of shade, and now I can't find the barn.",
    "I've been through every axe I own. The last one bounced.",
    "I need a tool that works. Could you make me a Klynite Axe?",
  ],
  [questOneBetterMeal]: [
    "I told Margaret about that salmon you made me. Just like your mother's, I said, down to the last blackberry.",
    'She looked at me and said, "Dad. Mom always used Chinook." All these years, I\'ve been missing the wrong fish!',
    "Would you mind doing it once more? A Cooked Chinook, 10 blackberries and a bit of seaweed. We're setting the table for three this time.",
  ],
  [questStorageSolutions]: [
    "Do you like tomatoes? Please say yes.",
    "I thought a dozen plants might not be enough, so I put in sixty. There's tomatoes in the pantry, there's tomatoes in the bath, and Margaret found one in her pillow.",
    "5 Elderwood Food Boxes should hold 'em. Take some tomatoes on your way out. No, more than that.",
  ],
  [questTheSeasSecret]: [
    "First thing I did in the new library was look up a tale my grandfather used to tell. A colossal behemoth, so big that the sea has to get out of its way. When the tide rises, it comes in close to shore.",
    "Folks say it's just a story. They say that about bigfoot, too. But I've seen it!",
    "I don't tell everybody where. Bring me 10 Pearls, though, and I'll share the place with you.",
  ],

  // Marie, the mayor, is proud of her town, always on the run, and answers everything with a pie.
  [questWelcomeHome]: [
    "Welcome to town! I'm Marie, the mayor. I meant to come by sooner, but there was a goat in my office.",
    "You've been such a help to folks around here, and nobody who's that much help should have to live out of a bag. We'd like you to have a place of your own. For good!",
    "It takes 20 Rare Shells to add you to the home registry. Bring 'em by, and I'll write your name in nice and big.",
  ],
  [questCitizenInvolvement]: [
    "Looks like you're planning on staying a while - we're awfully proud of the town we've built and we're glad to have you!",
    "We're currently working on the Town Hall. If you'd like to help us finish it, head over to the Town Center for more directions.",
    "Otherwise, you can also stop by to find opportunites to host an event or provide mentorship. See ya 'round!",
  ],
  [questProblemOrcs]: [
    "Being mayor is mostly paperwork, but today it's orcs. They're stopping newcomers on the road and shaking 'em down for all they've got. One family showed up with nothing but a ladder!",
    "The odd thing is, orcs never cared about money before. Could you find out what's gotten into them?",
    "I can't pay you much, but I do make a good pie.",
  ],
  [questBetterBeds]: [
    "We don't have an inn yet, so travelers stay at my house. I love it! There's always somebody new at breakfast.",
    "The guest beds don't love it, though. One of 'em folded in half last night, with a very polite salesman inside.",
    "Could you build me 2 Maple Beds?",
  ],
  [questUnmaskingTheManagers]: [
    "I've read that directive you found three times now. So it was never about the money. They've been robbing folks for a chance to be called <i>Big Big Lord</i>!",
    "But somebody put 'em up to it, and somebody's sitting on everything they took.",
    "Find out who it is and where it all went. I'll get an apple pie in the oven.",
  ],
  [questCancelingTheCouncil]: [
    "A <i>High Council</i>? I'm the mayor, and I've never heard of any High Council!",
    "The good news is, the orcs have stopped attacking. All they wanted was for each of 'em to be called <i>Mega King</i>, and then his name. Mega King Gary carried my groceries home.",
    "But more and more strangers are showing up, and so are the attacks. You've got to find out more about this council!",
  ],
  [questConqueringKopi]: [
    "You're back! I've been watching that road <i>all week</i>. Sit down. Eat something.",
    "So it's Kopi. Kopi's been pulling the strings the whole time, from some shelter high up in the mountains.",
    "Defeat Kopi and all of this ends, for everybody. I'd come along, but somebody's got to stay here and worry.",
  ],
  [questKopiConquered]: [
    "It's so quiet! There's been hardly an attack since you got back. On Tuesday I had nothing to do, so I put my pies in alphabetical order.",
    "I'd love to hear the whole story, but I've got to run. Two families can't agree where one yard ends and the other begins, because the rock that marked it has gone missing.",
    "Thank you. From all of us. See ya 'round!",
  ],
  [questAShowOfPride]: [
    "We've got a town seal! I drew it myself. It was meant to be a pie, but everybody sees a sunrise, so now it's a sunrise.",
    "It's going on the new town sign, and I don't want it on some old plank. I want it on a shield!",
    "Could you make us one? A Klynite Shield should outlast even me.",
  ],

  // Virginia, the teacher, finds a lesson in everything.
  [questMeetVirginia]: [
    "Oh, hello! I'm Virginia, the teacher. Please excuse the chalk, it gets everywhere.",
    "I've been so busy catching the new children up that I left the window open, and the squirrels stole all my hazelnuts. In single file! I was almost proud of them.",
    "Would you gather 8 more for me? It's hard to teach subtraction when there's nothing left to subtract.",
  ],
  [questTheFanciestHat]: [
    "Has Elijah told you? He wants to become the town's first tailor! Our scarecrows have never looked better.",
    "I think he should study the masters. Say what you will about the Four Hatsmen's manners, but they do know hats.",
    "Could you find him one of each? That's a Fedora of Friendship, a Chapeau of Chivalry, a Mercurial Cap and a Business Hat. I can't wait to see what he makes of them.",
  ],
  [questBasketsForBeginners]: [
    "I'm taking the children on a field trip to go gathering! They can name nine kinds of berries, and they know which two never to eat.",
    "What they don't have is anything to put the berries in. Last year we used pockets. I got letters from the parents.",
    "Would you make us 4 Small Cedar Baskets? They'll have to share, but that's part of the lesson.",
  ],
  [questWoodsOfTheWorld]: [
    "This week in class, it's Woods of the World! Every pupil saws through a log of each kind and writes down what they notice.",
    "So far we've learned that hemlock is soft, that oak is not, and that sawdust makes everybody sneeze at once.",
    "The last one on the list is elderwood, and nobody in town has any. Could you spare 5 Elderwood Logs?",
  ],

  // Elijah is shy, sews in secret, and would do anything for Virginia but tell her so.
  [questAVerySpecialDress]: [
    "Psst. Over here. It's Eli. Is Virginia behind you? No? Good.",
    "I'm, um, making her a dress. It's a secret. Well, now you know, but please don't tell her!",
    "It still needs 2 Sunstones for the collar, and a dark green dye. Miner Defence Potions are just the right green, if I boil down 10 of them. I've thought about this a lot.",
  ],
  [questWouldCutWood]: [
    "Every year I say I'll cut my winter wood ahead of time. And every year I'm out there in the snow, with a lantern in my teeth.",
    "Not this year! This year it'll all be stacked before the first frost. I've told people, so now I have to.",
    "Could you brew me 20 Woodcutting Potions? That's not too many, is it?",
  ],
  [questAntiThiefBrigade]: [
    "Oh, are you looking into the robberies too? Good. I was doing it on my own, and I'm not really the type.",
    "They took the dress! Virginia's dress, with your sunstones on the collar. I'd hidden it so well that even I had trouble finding it.",
    "Their ringleader ran off toward the valley. Please get it back. She still doesn't know, so it could still be a surprise.",
  ],
  [questSuperhumanSeedSower]: [
    "My mule's sick. She'll be fine, she just has to stay in bed. In my bed, actually. She insisted.",
    "But the fields won't wait, so I'm going to pull the plow myself. I know how that sounds.",
    "I think 3 Ultra Strength Potions would do it. If you see me go past your house, please shout. I may not know how to stop.",
  ],

  // Joseph keeps the museum, for now in his barn, and is thrilled by anything old.
  [questArtCollector]: [
    "Wow, a visitor! I'm Joseph, and this is the local museum. It's also my barn, just for now, so mind the chickens.",
    "I've got my heart set on a full set of Woodland Arts: the duck, the wolf, the moose, the bear and the sasquatch. Nobody's ever had all five in one place!",
    "If you can find 'em, I've got the perfect wall. It's the one that doesn't leak.",
  ],
  [questStayGolden]: [
    "Record attendance! Forty-one people came to see our armor exhibit, and only six of 'em were hiding from the rain.",
    "And you know what they all asked? \"Where's the gold set?\" I had to tell 'em that there's hardly anyone left who can make one.",
    "But you found me all five Woodland Arts, so I figured I'd ask. A helm, a body, gloves, legs and boots. What do you say?",
  ],
  [questPreservedInOil]: [
    "See this document? It's older than the town. Please don't breathe on it.",
    "I read that fish oil keeps old paper from crumbling, so I'm testing it on my shopping lists first. It's got to be a real oily fish, though.",
    "Could you bring me 10 Lamprey? I'll open a window.",
  ],
  [questTheLostExpedition]: [
    "Ten years ago, Izzy and the crew set out to find a tidal rift. They say it's a passage in a cave by the sea, and that you can only reach it at full moon.",
    "They never came back. I've kept a shelf empty for 'em ever since. It didn't feel right to put anything else there.",
    "Would you search around Sandelie Strait? If you find the Captain's Pendant, we'll know it was them.",
  ],
  [questFlowersOfTheNight]: [
    "William says there's a flower that blooms at night! Can you believe that? All my life I've been going to bed too early.",
    "I'd love to grow some myself, right behind the barn. I've already moved my chair out there.",
    "Could you bring me 10 Moonflowers to get me started?",
  ],
  [questPetrifiedPugilists]: [
    "Wow, have you seen Dario's new gem? It isn't even a stone. It used to be part of something alive!",
    "I held it up to the light for a second, and I could swear there was something in there, with its fists up.",
    "Could you get me 3 pieces of Amber to study? You'll be the first to hear what I find.",
  ],
  [questAFriendlyForum]: [
    "The regional historic society is coming here! To my barn! That's at least seven guests, and every one of 'em has a bigger museum.",
    "I got nervous and promised 'em an exotic Bat Ray dinner. I've never cooked a Bat Ray. I've never even met one.",
    "Could you help me out? 8 Cooked Bat Rays, 8 Ginger and 8 Truffles. That's seven for them and one for me.",
  ],
  [questOneRing]: [
    "The jewelry exhibit's finished! Well, nearly. There's one empty cushion, right in the middle of the case.",
    'I put a sign on it that says "Coming soon". That was last spring. Now folks stop by just to see the sign.',
    "All it needs is a Jade Ring. Could you make one?",
  ],

  // Emily plays to win.
  [questChallengerApproaches]: [
    "Hey, you! You look like somebody who could use a challenge.",
    "I always beat my dad, no matter what we played. Then the season changed and he left to hunt, and now there's nobody here who's any good.",
    "So play me at the bear game! If you win 5 times, I'll give you some tomes. Don't get your hopes up, though. I've never lost.",
  ],
};
