import { AStarObj } from "./AStarObj";

/** Asks for nothing but the victory. */
export class Star04_Obj extends AStarObj {}
