/*
 * Submits and reads replies like its parent, on another route.
 */
import { Rank_Submit_Req } from "./Rank_Submit_Req";

export class Duel_Enter_Req extends Rank_Submit_Req {
    constructor() {
        super();
        this.route = "duel_enter";
    }
}
