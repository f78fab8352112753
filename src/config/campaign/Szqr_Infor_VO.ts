import { AnswerData } from "../town/AnswerData";

export interface Szqr_Infor_VORow {
    question: string;
    /** Two to four answers joined by "&", the right one first. */
    answer: string;
}

/** A question of the quiz dungeon. */
export class Szqr_Infor_VO {
    readonly question: string;
    readonly list: AnswerData[];

    constructor(row: Szqr_Infor_VORow) {
        this.question = row.question ?? "";
        this.list = row.answer.split("&").map((text, index) => new AnswerData(index, text));
    }
}
