/*
 * Shows one numbered place of the team, with its hero or as free. SoloUI makes the places once and
 * fills them again after each change of the team, so a call has to undo what the last one showed.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { LordProxy } from "../../model/lord/LordProxy";
import { showFree, showHero } from "../../ui/faces";

/** A place of the team, in the order in which it fights. */
export class SoloTeamItem extends LayoutEUI {
    declare readonly txtIndex: Label;
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;

    constructor(index: number) {
        super("SOLO_TEAM_ITEM");
        this.txtIndex.text = String(index);
        this.eventMode = "static";
    }

    showHero(id: number): void {
        const hero = LordProxy.instance.vo.hero.getVO(id);
        // Set on each call, as a place that held a hero may now be free.
        this.imgIcon.visible = this.txtName.visible = !!hero;
        // Without "this" the name means the imported function, so the method does not call itself.
        if (hero) showHero(this, hero);
        else showFree(this);
    }
}
