/*
 * Shows a row of the power board, shortening large scores.
 */
import { Ink } from "../../engine/inks";
import { ARankItem } from "./ARankItem";

const MANY = 10_000_000;

export class RankBrItem extends ARankItem {
    constructor() {
        super("RANK_BR_ITEM");
    }

    protected override showScore(score: number): void {
        // 10,000,000 is still written in full; 12,345,678 becomes 1234万 in the accent colour.
        const many = score > MANY;
        this.txtScore.text = many ? `${Math.floor(score / 10_000)}万` : String(score);
        this.txtScore.textColor = many ? Ink.accent : Ink.plain;
    }
}
