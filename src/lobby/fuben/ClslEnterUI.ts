/*
 * Offers the trial levels as cards and shows the drops of the chosen one. A tap goes through
 * `selectItem`, which filters it, to `showChoose`, which moves the frame, `curItem` and the drops
 * together. The panel later reads `curItem` to know which battle to start, so those three have to
 * change as one.
 */
import { CommonText } from "../../config/CommonText";
import { ConfigGame } from "../../config/ConfigGame";
import { Dungeon } from "../../config/ids/Dungeon";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { DropGroup } from "../../ui/items/DropGroup";
import { HelpTip } from "../../ui/tips/HelpTip";
import { ClslEnterItem } from "./ClslEnterItem";
import { showEntry } from "./checkEntry";

const LEVELS = 3;
/**
 * Three cards stand at x 252, 412 and 572.
 */
const CELLS = { x: 252, y: 152, gap: 160 };

export class ClslEnterUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnPet: Image;
    declare readonly btnEnter: Button;
    declare readonly txtNeed: Label;
    declare readonly btnClose: Image;
    curItem!: ClslEnterItem;
    private readonly items: ClslEnterItem[];
    private readonly drops: DropGroup;
    private readonly vo = FubenProxy.instance.getVO(Dungeon.CLSL);

    constructor() {
        super("CLSL_ENTER_UI");
        HelpTip.create(this.btnHelp, this.vo.baseInfo.des);
        // Only the first three configured levels get a card; with fewer in the config the row is
        // simply shorter.
        this.items = ConfigGame.instance.dict.fuben_clsl.slice(0, LEVELS).map((level, i) => {
            const item = this.addChild(new ClslEnterItem(level));
            item.position.set(CELLS.x + i * CELLS.gap, CELLS.y);
            item.on("pointertap", () => this.selectItem(item));
            return item;
        });
        this.drops = new DropGroup(5, 0, 322, 70, 0.75, true, this);
        this.initBtnTouch([this.btnEnter]);
        this.initDisplayTouch([this.btnPet, this.btnClose]);
    }

    initilize(): void {
        showEntry(this.vo, this.btnEnter, this.txtNeed);
        // Each opening goes back to the first card without asking whether it is open, so at least
        // one level must exist.
        this.showChoose(this.items[0]);
    }

    private selectItem(item: ClslEnterItem): void {
        // A locked level leaves the choice as it was and shows a message. A tap on the card
        // already chosen does nothing, which spares a redraw of the drops.
        if (!item.info.isOpen) EffectManager.addPopLang(CommonText.CLOSED);
        else if (!item.isChoose) this.showChoose(item);
    }

    private showChoose(chosen: ClslEnterItem): void {
        // Sets every card, not just the new one, so the old frame goes out and exactly one
        // remains.
        for (const item of this.items) item.isChoose = item === chosen;
        this.curItem = chosen;
        this.drops.show(chosen.info.dropInfo);
    }
}
