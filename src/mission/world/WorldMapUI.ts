/*
 * Places an item for each open area and marks the one where the fighting goes on. A tapped item
 * sends its area with a panel event, which WorldMapPanel handles. initilize adds children without
 * removing earlier ones, so it is meant to run once per map.
 */
import { EventManager } from "../../core/EventManager";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import { MovieClip } from "../../engine/MovieClip";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import type { AreaVO } from "../../model/campaign/AreaVO";
import { WorldMapItem } from "./WorldMapItem";

/** The map of the whole land. */
export class WorldMapUI extends LayoutEUI {
    declare readonly btnClose: Button;

    constructor() {
        super("WORLD_MAP_UI");
        this.initBtnTouch([this.btnClose]);
    }

    initilize(): void {
        const { instance: areas } = AreaProxy;
        for (const area of areas.list) if (area.isOpen) this.addArea(area);
        const battle = areas.getBattleArea();
        // A finished battle area needs no tip.
        if (battle.isFinish) return;
        const [x, y] = battle.baseInfo.pos!;
        const tip = new MovieClip(AssetDict.getAni("SEQ_BATTLE_TIP"));
        tip.eventMode = "none";
        // For an area at 200, 150 the tip stands at 230, 134.
        tip.position.set(x + 30, y - 16);
        tip.play();
        // Added last, it is drawn above the areas, and with its events off the taps still reach
        // them.
        this.addChild(tip);
    }

    private addArea(area: AreaVO): void {
        const item = new WorldMapItem(area);
        const [x, y] = area.baseInfo.pos!;
        item.position.set(x, y);
        item.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", area));
        this.addChild(item);
    }
}
