/*
 * Draws a town with its hit points and takes the damage dealt to it. A guarding hero lends the
 * town his name and HP; a hit lowers the HP and either flashes the picture or, at zero, turns it
 * gray and hides the labels. Both ways write the HP through setHP, which keeps the number and its
 * label equal. The flash advances through update, so the owner has to call that regularly.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HurtEffect } from "../../ui/effects/HurtEffect";

const FLASH = 5;

/** A town at the end of a path, with 1 HP, or with those of the hero who guards it. */
export class Fjz_Town_Item extends LayoutEUI {
    declare readonly imgTown: Image;
    declare readonly imgName: Image;
    declare readonly txtName: Label;
    declare readonly txtHP: Label;
    /**
     * Starts at 1, so without a hero one hit of any positive value brings the town down.
     */
    readonly hp = new snum(1);
    heroVO: HeroGameVO | null = null;
    private readonly flash: HurtEffect;

    /** The id of the ground that it stands on. */
    constructor(readonly id: number) {
        super("FJZ_TOWN_ITEM", false, 40, 58);
        this.flash = new HurtEffect(FLASH, this.imgTown);
        this.txtHP.visible = false;
        this.eventMode = "static";
    }

    setHero(hero: HeroGameVO): void {
        this.heroVO = hero;
        this.imgTown.source = "BTN_TOWN_LARGE_DOWN_png";
        this.txtName.text = hero.roleInfo.name;
        this.txtName.textColor = Ink.plain;
        this.txtHP.visible = true;
        this.setHP(hero.hp.v);
    }

    reduceHP(value: number): void {
        // A fallen town ignores further hits, so the fall and its sound do not repeat.
        if (this.hp.v <= 0) return;
        this.setHP(this.hp.v - value);
        if (this.hp.v > 0) {
            this.flash.start();
            SoundManager.audio.play("HIT_PUNCH");
        } else this.fall();
    }

    setHP(value: number): void {
        // Rounds down and stops at zero: 10 HP less 3.5 leaves 6, and 2 less 5 leaves 0. A rest
        // below 1 therefore counts as fallen.
        this.hp.setv(Math.max(0, Math.floor(value)));
        this.txtHP.text = String(this.hp.v);
    }

    private fall(): void {
        this.flash.enabled = false;
        FilterUtils.gray(this.imgTown, true);
        for (const part of [this.imgName, this.txtName, this.txtHP]) part.visible = false;
        SoundManager.audio.play("SKILL_STONE_OUT");
    }

    update(): void {
        this.flash.update();
    }

    override destroy(): void {
        super.destroy();
        this.flash.destroy();
    }
}
