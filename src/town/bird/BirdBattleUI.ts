/*
 * Holds the ring of a bird fight with a health display for each side, and shifts the group of
 * birds as blows land. setTweenx only moves the goal; update brings the group closer to it step by
 * step. initilize puts both back to the middle before a fight.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { BirdHpItem } from "./BirdHpItem";

const START = 480;
/** Limits of x of the group with both birds. */
const LEAST = 168;
const MOST = 782;

/** The ring of a bird fight. */
export class BirdBattleUI extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly groupBird: Box;
    declare readonly imgWhite0: Image;
    declare readonly imgWhite1: Image;
    declare readonly imgHP0: Image;
    declare readonly imgHP1: Image;
    declare readonly txtHP0: Label;
    declare readonly txtHP1: Label;
    declare readonly txtName0: Label;
    declare readonly txtName1: Label;
    readonly hpFriend: BirdHpItem;
    readonly hpEnemy: BirdHpItem;
    /**
     * The x the group is heading for, which may differ from where it currently is.
     */
    private tweenx = START;

    constructor() {
        super("BIRD_BATTLE_UI", true, 0, 0, false);
        setTouch(this, "self");
        // With the pivot at half the width, x means the centre of the group.
        this.groupBird.pivot.x = this.groupBird.width / 2;
        this.hpFriend = new BirdHpItem(this.imgWhite0, this.imgHP0, this.txtHP0, this.txtName0);
        this.hpEnemy = new BirdHpItem(this.imgWhite1, this.imgHP1, this.txtHP1, this.txtName1);
    }

    initilize(): void {
        this.groupBird.x = this.tweenx = START;
    }

    /** Pushes both birds towards the one that was hit. */
    setTweenx(step: number): void {
        // The goal is clamped, not the visible position: from 770 a step of 30 ends at 782.
        this.tweenx = Math.min(MOST, Math.max(LEAST, this.tweenx + step));
    }

    update(): void {
        // Covers a tenth of the remaining distance per call, so the movement starts fast and fades
        // out: from 480 towards 580 it goes to 490, then 499.
        this.groupBird.x += 0.1 * (this.tweenx - this.groupBird.x);
    }

    override destroy(): void {
        // The health items are plain helpers around this layout's parts and are destroyed before
        // the layout itself.
        this.hpFriend.destroy();
        this.hpEnemy.destroy();
        super.destroy();
    }
}
