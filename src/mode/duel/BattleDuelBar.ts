/*
 * Adds a mana bar and number to the health bar of a camp, reading both from the camp's shared mana
 * data.
 */
import type { ManaData } from "../../battle/manager/ManaData";
import { ManaManager } from "../../battle/manager/ManaManager";
import type { Digits } from "../../engine/Digits";
import type { Image } from "../../engine/Image";
import { AArenaBar } from "./AArenaBar";

/** The health and the mana of one side of a duel. */
export class BattleDuelBar extends AArenaBar {
    declare readonly imgMP: Image;
    declare readonly txtMP: Digits;
    private readonly mana: ManaData;

    constructor(camp: number) {
        super(`BATTLE_DUEL_BAR${camp}`, camp);
        this.mana = ManaManager.instance.getData(camp);
    }

    override update(): void {
        // The base method may return early when health is unchanged, but the mana below is still
        // refreshed.
        super.update();
        this.imgMP.scale.x = this.mana.manaPer;
        this.txtMP.text = String(Math.floor(this.mana.curMP.v));
    }
}
