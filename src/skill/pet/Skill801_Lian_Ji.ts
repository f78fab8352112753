/*
 * Behaves exactly like Skill409_Lian_Ji, under a class of its own.
 */
import { Skill409_Lian_Ji } from "../grail/Skill409_Lian_Ji";

export class Skill801_Lian_Ji extends Skill409_Lian_Ji {}
