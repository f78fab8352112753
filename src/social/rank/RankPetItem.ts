/*
 * Gives pet rows their skin and keeps the inherited score display.
 */
import { ARankItem } from "./ARankItem";

export class RankPetItem extends ARankItem {
    constructor() {
        super("RANK_PET_ITEM");
    }
}
