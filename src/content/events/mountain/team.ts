import { yetiToken } from "../../items/ids";
import type { TeamMember } from "../types";
import {
  teamMemberDahlia,
  teamMemberDario,
  teamMemberLeon,
  teamMemberMargaret,
  teamMemberMarie,
  teamMemberMateo,
  teamMemberMountainPilar,
  teamMemberOliver,
} from "./ids";

// biome-ignore format: a member is one line of a table.
export const mountainTeamMembers: readonly TeamMember[] = [
  { id: teamMemberMargaret, name: "Margaret", faceImage: "face_margaret_small.png", requiredCommunityLevel: 40, hireCost: 5, perkText: "Gain 10 energy when completing a peak" },
  { id: teamMemberDario, name: "Dario", faceImage: "mentee_7.png", requiredCommunityLevel: 40, hireCost: 10, perkText: "Reveal 1 Crevasse. Crevasse does 10 less damage" },
  { id: teamMemberMountainPilar, name: "Pilar", faceImage: "mentee_2.png", requiredCommunityLevel: 40, hireCost: 15, perkText: "Replace 1 bad event with Good Weather" },
  { id: teamMemberOliver, name: "Oliver", faceImage: "face_oliver_small.png", requiredCommunityLevel: 40, hireCost: 25, perkText: "{} rewards give +5", perkItem: yetiToken },
  { id: teamMemberMateo, name: "Mateo", faceImage: "mentee_5.png", requiredCommunityLevel: 50, hireCost: 40, perkText: "Can tell the status of uncertain events" },
  { id: teamMemberDahlia, name: "Dahlia", faceImage: "mentee_4.png", requiredCommunityLevel: 60, hireCost: 60, perkText: "Start with 6 spaces revealed" },
  { id: teamMemberLeon, name: "Leon", faceImage: "mentee_8.png", requiredCommunityLevel: 70, hireCost: 100, perkText: "Gain 5 health in Good Weather" },
  { id: teamMemberMarie, name: "Marie", faceImage: "face_marie_small.png", requiredCommunityLevel: 80, hireCost: 400, perkText: "Use one extra token for every roll" },
];
