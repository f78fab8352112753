/*
 * Displays the hero, the cost of his soldier and a progress bar. initilize fills in what stays the
 * same for a hero, while showState is called repeatedly and recolours the texts only when the
 * supply of wood or ore has changed.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

export class BattleTrainUI extends LayoutEUI {
    /**
     * `declare` keeps these fields from being initialised after super(), which would wipe out
     * parts the base class has already assigned.
     */
    declare readonly btnStop: Image;
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtWood: Label;
    declare readonly txtMine: Label;
    declare readonly imgBar: Image;
    /** The current colour scheme. */
    private state = -1;

    constructor() {
        super("BATTLE_TRAIN_UI");
        this.initDisplayTouch([this.btnStop]);
    }

    initilize({ heroInfo, roleInfo, armyVO }: HeroGameVO): void {
        this.imgBG.source = heroInfo.iconBG;
        this.imgKuang.source = heroInfo.iconKuang;
        this.imgIcon.source = roleInfo.icon;
        this.txtName.text = armyVO.baseInfo.name;
        this.txtWood.text = String(armyVO.armyInfo.needWood);
        this.txtMine.text = String(armyVO.armyInfo.needMine);
    }

    showState(hasWood: boolean, hasMine: boolean, progress: number): void {
        // Progress is a fraction: 0.4 draws the bar at 40 percent of its width.
        this.imgBar.scale.x = progress;
        // Gives 0 for neither, 1 for wood alone, 2 for ore alone and 3 for both. The initial -1
        // matches none of them, so the first call sets the colours.
        const state = (hasWood ? 1 : 0) + (hasMine ? 2 : 0);
        if (state === this.state) return;
        this.state = state;
        this.txtName.textColor = hasWood && hasMine ? Ink.plain : Ink.bad;
        this.txtWood.textColor = hasWood ? Ink.good : Ink.bad;
        this.txtMine.textColor = hasMine ? Ink.good : Ink.bad;
    }
}
