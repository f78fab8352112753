/*
 * Shows a street and leads from a tapped person to his service window. The view reports either its
 * close button or a chosen `NpcVO` to `onPanel`, and the choice goes to a single `NpcFuncPanel`
 * reused for all visits.
 */
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { NpcVO } from "../../model/lord/NpcVO";
import type { AStreetUI } from "./AStreetUI";
import { NpcFuncPanel } from "./NpcFuncPanel";

/** A street of the town with its people; each opens the service that he offers. */
export abstract class AStreetPanel extends TweenPanel<AStreetUI> {
    private readonly hub: NpcFuncPanel;

    constructor(tavern: boolean) {
        // `ground` is static because `this` can't be used before `super` returns.
        super(true, 1, NpcFuncPanel.ground(tavern));
        this.open_frame_hide = true;
        this.sound_show = tavern ? "AUDIO_OPEN_TAVERN" : "AUDIO_OPEN_MARKET";
        this.hub = new NpcFuncPanel(tavern);
    }

    override onPanel({ nameType, data }: PanelEvent<AStreetUI, NpcVO>): void {
        if (nameType === "btnClose") this.close();
        else this.visit(data);
    }

    private visit(npc: NpcVO): void {
        // The window opens only once the NPC assets are loaded.
        AssetDict.checkGroup(ConstData.GROUP_NPC, () => this.hub.initilize(npc));
    }

    override destroy(): void {
        super.destroy();
        // The street created the hub, so it also destroys it.
        this.hub.destroy();
    }
}
