import type { Container } from "pixi.js";
import { Layers } from "../../core/Layers";
import type { HeroUI } from "../../home/hero/HeroUI";
import { AView_Guide_Cmd } from "./AView_Guide_Cmd";

/** Selects a hero with equipment in the hero window, as the buttons for equipment need some. */
export class Cmd_Show_Dressed extends AView_Guide_Cmd {
    protected override findView(): Container | null {
        return Layers.getUI("HeroUI", true);
    }

    protected override point(view: Container): void {
        (view as HeroUI).showDressed();
        this.skip();
    }
}
