/*
 * Puts the people of one street side by side and keeps their favour and dots up to date. Taps go
 * up to the parent view as a panel event, while refreshes come down from the global `EventManager`
 * to the items. The listeners live from the constructor to `destroy`.
 */
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Box } from "../../engine/Box";
import { LordProxy } from "../../model/lord/LordProxy";
import type { NpcVO } from "../../model/lord/NpcVO";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { NpcItem } from "./NpcItem";

const STEP = 200;

/** The people of a street side by side. */
export class NpcGroup extends Box {
    private readonly items: NpcItem[];

    constructor(street: number) {
        super();
        this.items = LordProxy.instance.vo.npc.getList(street).map((npc, i) => {
            const item = new NpcItem(npc);
            // People stand 200 apart: x is 0, 200, 400 and so on.
            item.x = STEP * i;
            item.on("pointertap", () => this.choose(npc));
            return this.addChild(item);
        });
        EventManager.addListener(EventName.REFRESH_FEEL, this.refreshFeel, this);
        EventManager.addListener(EventName.REFRESH_RED_DOT, this.refreshDot, this);
    }

    getItem(npcID: number): NpcItem | null {
        // Returns null for an NPC of another street.
        return this.items.find(({ npc }) => npc.baseInfo.id === npcID) ?? null;
    }

    private choose(npc: NpcVO): void {
        // A locked NPC sends no event, so the street panel never sees the tap. The parent is
        // needed because the event is sent from it.
        if (this.parent && UnlockProxy.instance.isOpen(npc.baseInfo.openID, true))
            EventManager.dispatchPanelEvent(this.parent, "selectItem", npc);
    }

    private refreshFeel({ data }: GameEvent<NpcVO>): void {
        // The event may concern an NPC who isn't in this group; then nothing happens.
        this.getItem(data.baseInfo.id)?.refreshFeel();
    }

    private refreshDot(): void {
        for (const item of this.items) item.refreshDot();
    }

    override destroy(): void {
        // Must match the registrations in the constructor; otherwise `EventManager` would go on
        // calling a destroyed group.
        EventManager.removeListener(EventName.REFRESH_FEEL, this.refreshFeel, this);
        EventManager.removeListener(EventName.REFRESH_RED_DOT, this.refreshDot, this);
        super.destroy();
    }
}
