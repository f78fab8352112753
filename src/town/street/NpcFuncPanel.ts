import { Npc } from "../../config/ids/Npc";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { single } from "../../engine/single";
import { type Window, WindowSet } from "../../home/WindowSet";
import type { NpcVO } from "../../model/lord/NpcVO";
import { FeelAddPanel } from "./FeelAddPanel";
import { NpcFuncUI } from "./NpcFuncUI";

/** The page with the service of each NPC, shown in `groupFunc` of this window. */
const PAGES: Record<keyof typeof Npc, string> = {
    TAVERN: "TavernBuyPanel",
    ERRANDS: "GenPanel",
    DIVINER: "DivinePanel",
    BIRDS: "BirdPanel",
    DIG: "DigPanel",
    SHOP: "ShopPackPanel",
    CRAFT: "CombinePanel",
    ESCORT: "EscortPanel",
    FORGE: "GrailMakePanel",
    PRACTICE: "PracticePanel",
};
const pageOf = (npc: number): string => PAGES[(Object.keys(Npc) as (keyof typeof Npc)[]).find(name => Npc[name] === npc)!];

class Opened {
    view: NpcFuncUI | null = null;
}

/** A visit to an NPC: his greeting, his favour and gifts for him, and the page of his service. */
export class NpcFuncPanel extends CenterPanel<NpcFuncUI> {
    protected override readonly view = NpcFuncUI;
    private readonly pages = new WindowSet();
    private page: Window | null = null;
    private gift: FeelAddPanel | null = null;

    constructor(tavern: boolean) {
        super(true, 1, NpcFuncPanel.ground(tavern));
    }

    /** The view of the hub that was opened last. */
    static get UI(): NpcFuncUI {
        return single(Opened).view!;
    }

    static ground(tavern: boolean): string {
        return tavern ? "UI_SCREEN_BG2_jpg" : "UI_SCREEN_BG3_jpg";
    }

    initilize(npc: NpcVO): void {
        this.show();
        single(Opened).view = this._ui;
        this._ui.initilize(npc);
        void this.showModule(npc);
    }

    async showModule(npc: NpcVO): Promise<void> {
        this.leavePage();
        const page = await this.pages.get(pageOf(npc.baseInfo.id));
        if (!this.isOpen || this._ui.vo !== npc) return;
        // The player went back while the page was loading.
        if (!page) this.close();
        else {
            this.page = page;
            page.show();
        }
    }

    override onPanel({ nameType }: PanelEvent<NpcFuncUI>): void {
        switch (nameType) {
            case "btnFeel":
                this._ui.showGroup(false);
                this._ui.scroll.reset();
                this._ui.refreshFeel();
                break;
            case "btnFunc":
                this._ui.showGroup(true);
                this.page?.show();
                break;
            case "btnGift":
                this.gift ??= new FeelAddPanel(() => this.showFavour());
                this.gift.initilize(this._ui.vo);
                break;
            case "btnClose":
                this.close();
        }
    }

    /** Also refreshes the service, whose costs and yields depend on the affection. */
    private showFavour(): void {
        this._ui.refreshFeel();
        if (this._ui.groupFunc.visible) this.page?.show();
    }

    override close(): void {
        super.close();
        this.leavePage();
    }

    private leavePage(): void {
        this.page?.close();
        this.page = null;
    }

    override destroy(): void {
        this.gift?.destroy();
        this.pages.destroy();
        super.destroy();
    }
}
