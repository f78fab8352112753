import { TokenReq } from "../../TokenReq";

/** How many players were counted, and how many of them match. */
export type Share = [counted: number, matches: number];

/** Asks how many of the players reached something within some days. */
export class Zhibiao_Count_Req extends TokenReq<"gm_zhibiao_count"> {
    constructor() {
        super("gm_zhibiao_count");
    }

    send(list: number[], startTime: string, day: number, type: number, value: number): void {
        this.post({ list, startTime, day, type, value });
    }
}
