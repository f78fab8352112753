import type { DuelRivalVO } from "../../model/duel/DuelRivalVO";
import { DuelStanceItem } from "./DuelStanceItem";

/** A column of a rival's side. */
export class Duel_Stance_Enemy_Item extends DuelStanceItem {
    initData({ stance }: DuelRivalVO): void {
        this.showGroup(stance);
    }
}
