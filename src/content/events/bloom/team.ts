import type { TeamMember } from "../types";
import {
  bloomTeamCatarina,
  bloomTeamCora,
  bloomTeamElijah,
  bloomTeamJoseph,
  bloomTeamLeif,
  bloomTeamSarah,
  bloomTeamTala,
  bloomTeamWilliam,
} from "./ids";

// biome-ignore format: a member is one line of a table.
export const bloomTeamMembers: readonly TeamMember[] = [
  { id: bloomTeamJoseph, name: "Joseph", faceImage: "face_joseph_small.png", requiredCommunityLevel: 40, hireCost: 5, perkText: "Extend bloom duration of a flower by 3 ➜ 3 uses" },
  { id: bloomTeamSarah, name: "Sarah", faceImage: "mentee_3.png", requiredCommunityLevel: 40, hireCost: 10, perkText: "Flowers in the 1st row are worth 1 more star" },
  { id: bloomTeamTala, name: "Tala", faceImage: "mentee_0.png", requiredCommunityLevel: 40, hireCost: 15, perkText: "Add 5 stars to a flower ➜ 1 use" },
  { id: bloomTeamElijah, name: "Elijah", faceImage: "face_elijah_small.png", requiredCommunityLevel: 44, hireCost: 25, perkText: "1 free move to any space" },
  { id: bloomTeamLeif, name: "Leif", faceImage: "mentee_6.png", requiredCommunityLevel: 48, hireCost: 40, perkText: "After picking a poppy, poppy star values +2" },
  { id: bloomTeamCatarina, name: "Catarina", faceImage: "mentee_1.png", requiredCommunityLevel: 52, hireCost: 60, perkText: "Clear a flower ➜ 7 uses" },
  { id: bloomTeamCora, name: "Cora", faceImage: "face_cora_small.png", requiredCommunityLevel: 56, hireCost: 100, perkText: "2x stars for each consecutive matching flower" },
  { id: bloomTeamWilliam, name: "William", faceImage: "mentee_9.png", requiredCommunityLevel: 60, hireCost: 200, perkText: "Collect 1 or more of each flower ➜ 2x Total Score" },
];
