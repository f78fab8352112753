/*
 * Shows the NPC's favour and up to three gifts, of which one can be chosen. The gift items are
 * created once in the constructor; `initilize` switches the NPC and `refresh` updates the numbers
 * after presents. The panel reads `npc` and `chosen` from here.
 */
import { GoodUse } from "../../config/ids/Good";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { NpcVO } from "../../model/lord/NpcVO";
import { FeelAddItem } from "./FeelAddItem";

const GIFTS = 3;

export class FeelAddUI extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtCur: Label;
    declare readonly btnOne: Button;
    declare readonly btnFive: Button;
    npc!: NpcVO;
    /**
     * Null until the first tap. `initilize` doesn't clear it, so the choice stays when the window
     * opens for another NPC.
     */
    chosen: FeelAddItem | null = null;
    private readonly items: FeelAddItem[];

    constructor() {
        super("FEEL_ADD_UI");
        this.items = GoodProxy.instance
            .getInfoByType(GoodUse.NPC_GIFT)
            .slice(0, GIFTS)
            .map((gift, i) => {
                const item = new FeelAddItem(gift);
                // Places the items at x 286, 430 and 574.
                item.position.set(286 + 144 * i, 250);
                item.on("pointertap", () => this.choose(item));
                return this.addChild(item);
            });
        this.initBtnTouch([this.btnOne, this.btnFive]);
    }

    initilize(npc: NpcVO): void {
        this.npc = npc;
        this.imgIcon.source = npc.baseInfo.icon;
        this.refresh();
    }

    refresh(): void {
        this.txtCur.text = String(this.npc.value.v);
        for (const item of this.items) item.refresh();
    }

    private choose(item: FeelAddItem): void {
        // Tapping the chosen gift again neither deselects it nor plays the sound.
        if (item === this.chosen) return;
        // The old mark is removed first, so at most one item is marked.
        if (this.chosen) this.chosen.isChoose = false;
        item.isChoose = true;
        this.chosen = item;
        SoundManager.audio.play("AUDIO_TAB");
    }
}
