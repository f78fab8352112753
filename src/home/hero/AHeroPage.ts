import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroChildPanel } from "./HeroChildPanel";

interface HeroView extends LayoutEUI {
    initilize(hero: HeroGameVO): void;
}

/** A page of the hero window with a view of its own. */
export abstract class AHeroPage<View extends HeroView> extends HeroChildPanel<View> {
    override show(): void {
        super.show();
        this._ui.initilize(this.hero);
    }
}
