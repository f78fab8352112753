import { TokenReq } from "../../TokenReq";

/** Adds the hunt's score to a region. */
export class Sheep_Add_Score_Req extends TokenReq<"sheep_add_score"> {
    constructor() {
        super("sheep_add_score", true);
    }

    send(score: number, region: number | string): void {
        this.post({ score, value: String(region) }, true);
    }
}
