import type { TeamMember } from "../types";
import {
  teamMemberBraiqCrax,
  teamMemberCatarina,
  teamMemberJoseph,
  teamMemberLerico,
  teamMemberMapuKitan,
  teamMemberQwintif,
  teamMemberRiverPilar,
  teamMemberWaroon,
} from "./ids";

// biome-ignore format: a member is one line of a table.
export const creekTeamMembers: readonly TeamMember[] = [
  { id: teamMemberQwintif, name: "Qwintif", faceImage: "face_qwintif_small.png", requiredCommunityLevel: 40, hireCost: 5, perkText: "Start 1 row closer to the finish" },
  { id: teamMemberMapuKitan, name: "Mapu Kitan", faceImage: "face_mapu_kitan_small.png", requiredCommunityLevel: 40, hireCost: 10, perkText: "+2 to Water spaces\n-1 to Land spaces" },
  { id: teamMemberCatarina, name: "Catarina", faceImage: "mentee_1.png", requiredCommunityLevel: 40, hireCost: 15, perkText: "Fill the 10th row with Tall Trees" },
  { id: teamMemberLerico, name: "Lerico", faceImage: "face_lerico_small.png", requiredCommunityLevel: 44, hireCost: 25, perkText: "Unaffected by storm" },
  { id: teamMemberWaroon, name: "Waroon", faceImage: "face_waroon_small.png", requiredCommunityLevel: 48, hireCost: 40, perkText: "Add wildlife events along the water in the 2nd row" },
  { id: teamMemberBraiqCrax, name: "Braiq Crax", faceImage: "face_braiq_crax_small.png", requiredCommunityLevel: 52, hireCost: 60, perkText: "Requires 1 less token to pass Rapids & Waterfalls" },
  { id: teamMemberRiverPilar, name: "Pilar", faceImage: "mentee_2.png", requiredCommunityLevel: 56, hireCost: 100, perkText: "Calm water 2 ➜ 1" },
  { id: teamMemberJoseph, name: "Joseph", faceImage: "face_joseph_small.png", requiredCommunityLevel: 60, hireCost: 200, perkText: "Chest events are twice as likely" },
];
