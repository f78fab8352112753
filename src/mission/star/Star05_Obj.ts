import { AStarObj } from "./AStarObj";

/** Asks for nothing but the victory. */
export class Star05_Obj extends AStarObj {}
