/*
 * Shows plain skins at once and fashion skins after loading, with a waiting state in between.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { SkinInforVO } from "../../config/hero/SkinInforVO";
import { FashionLoader } from "../../core/load/FashionLoader";

interface Figure {
    showSkin(id: number): void;
    showWaiting(): void;
}

/** Sets a figure's skin; of several overlapping requests only the last counts. */
export class SkinLook {
    private wanted = 0;
    private readonly loader = new FashionLoader(id => {
        if (id === this.wanted) this.figure.showSkin(id);
    });

    constructor(private readonly figure: Figure) {}

    show(skin: SkinInforVO | number): void {
        const row = typeof skin === "number" ? ConfigGame.instance.getInfo(skin, "skin") : skin;
        if (!row) return;
        // Set for plain skins too, so a late load can't replace them: if 7 is loading and 3 is
        // then shown, 7 arrives, differs from `wanted` and is dropped.
        this.wanted = row.id;
        if (!row.isFashion) this.figure.showSkin(row.id);
        else {
            this.figure.showWaiting();
            this.loader.load(row.id);
        }
    }

    destroy(): void {
        this.loader.destroy();
    }
}
