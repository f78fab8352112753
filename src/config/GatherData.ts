import { AmountData } from "./AmountData";

/** How many gather points of one kind a battle lays out. */
export class GatherData extends AmountData {}
