import type { Container } from "pixi.js";
import { Layers } from "../../core/Layers";
import type { HeroUI } from "../../home/hero/HeroUI";
import { AView_Guide_Cmd } from "./AView_Guide_Cmd";

/** Turns the window of the heroes to somebody who wears something: work on gear shows only there. */
export class Cmd_Show_Dressed extends AView_Guide_Cmd {
    protected override findView(): Container | null {
        return Layers.getUI("HeroUI", true);
    }

    protected override point(view: Container): void {
        (view as HeroUI).showDressed();
        this.skip();
    }
}
