/*
 * Frames the mansion with four tabs, three red dots and a group into which the pages place their
 * views. It knows nothing of the pages: a tab tap becomes a changeTab panel event, and the panel
 * reads tabIndex to choose one.
 */
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { DotChecker } from "../../model/dot/DotChecker";

/** The frame around the mansion's pages; the tabs are lanterns. */
export class MansionUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly btnTab3: Image;
    declare readonly groupMain: Box;
    declare readonly btnClose: Image;
    declare readonly imgDotTalent: Image;
    declare readonly imgDotTown: Image;
    declare readonly imgDotTrouble: Image;
    private readonly tabs: TabImgCompt;

    constructor() {
        super("MANSION_UI", true);
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2, this.btnTab3];
        this.tabs = new TabImgCompt(tabs, "BTN_LANTERN_UP_png", "BTN_LANTERN_DOWN_png", this.changeTab, this);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        // Only selects the tab; the panel calls its own changeTab afterwards to open the page.
        this.tabs.setFirstTab(0);
    }

    refreshDot(): void {
        this.imgDotTalent.visible = DotChecker.hasTalentDot;
        // One dot stands for three chores on the towns page, so it goes out only when employing,
        // taxing and probing all have nothing waiting.
        this.imgDotTown.visible = DotChecker.hasEmployDot || DotChecker.hasTaxDot || DotChecker.hasProbeDot;
        this.imgDotTrouble.visible = DotChecker.hasTroubleDot;
    }

    /**
     * Starts at 0 and is used directly as an index into the panel's pages.
     */
    override get tabIndex(): number {
        return this.tabs.selectIndex;
    }

    private changeTab(): void {
        EventManager.dispatchPanelEvent(this, "changeTab");
    }
}
