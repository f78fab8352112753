/*
 * Runs the window of a single grail and switches between its level, wash and skill pages. The
 * grail lives in the view's `vo`, which the pages reach through the UI getter, so replacing it
 * there changes what the whole window works on. Tab changes arrive as panel events and lead
 * through changeTab() to showModule(), which keeps one page current. Changing or removing the
 * grail goes through HeroProxy and ends with REFRESH_GRAIL, to which this window listens as well.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { GrailVO } from "../../model/grail/GrailVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { GrailChoosePanel } from "./GrailChoosePanel";
import { GrailDetailUI } from "./GrailDetailUI";
import type { GrailFuncPanel } from "./GrailFuncPanel";
import { GrailLevelPanel } from "./GrailLevelPanel";
import { GrailSkillPanel } from "./GrailSkillPanel";
import { GrailWashPanel } from "./GrailWashPanel";

/**
 * The order must match the tab buttons of the view, since the tab index picks the class.
 */
const PAGES = [GrailLevelPanel, GrailWashPanel, GrailSkillPanel];

/** One grail and all that can be done with it; in front of its wearer it can be changed and taken off too. */
export class GrailDetailPanel extends TweenPanel<GrailDetailUI> {
    protected override readonly view = GrailDetailUI;
    /**
     * Filled by tab index on first use and kept until destroy(), so it can have gaps.
     */
    private readonly pages: GrailFuncPanel[] = [];
    private page: GrailFuncPanel | null = null;
    private chooser: GrailChoosePanel | null = null;

    constructor(private readonly isBag: boolean) {
        super(true, 1, isBag ? "UI_SCREEN_BG5_jpg" : "UI_SCREEN_BG6_jpg");
        this.sound_show = "AUDIO_PAPER";
    }

    override get UI(): GrailDetailUI {
        return this._ui;
    }

    initilize(grail: GrailVO): void {
        this.show();
        this._ui.initilize(grail);
        this.changeTab(0);
    }

    override layout(): void {
        super.layout();
        // From the bag the grail may have no wearer, and both buttons act on the wearer, so they
        // are hidden there.
        this._ui.btnOff.visible = this._ui.btnChange.visible = !this.isBag;
        this.listen(EventName.REFRESH_GRAIL, this.refresh);
    }

    override onPanel({ nameType, data }: PanelEvent<GrailDetailUI>): void {
        switch (nameType) {
            case "btnClose":
                this.close();
                break;
            case "btnOff":
                this.takeOff();
                break;
            case "btnChange":
                this.chooser ??= new GrailChoosePanel(this.chooseCallback, this);
                this.chooser.initilize(this._ui.vo.owner!);
                break;
            case "changeTab":
                this.changeTab(data as number);
        }
    }

    changeTab(index: number): void {
        this.pages[index] ??= new PAGES[index](this);
        this.showModule(this.pages[index]);
    }

    showModule(page: GrailFuncPanel): void {
        // Choosing the tab that is already open does nothing; going on would show the page and
        // then close it as its own predecessor.
        if (page.isOpen) return;
        page.show();
        this.page?.close();
        this.page = page;
    }

    chooseCallback(grail: GrailVO): void {
        // Must come before `vo` is replaced, because the wearer is read from the old grail.
        HeroProxy.instance.changeGrail(this._ui.vo.owner!, grail);
        this._ui.vo = grail;
        // Called directly, since showModule() returns early for an open page. On the level and
        // skill pages show() hands over the new grail.
        this.page?.show();
        this.chooser?.setVisible(false);
        EventManager.dispatchEvent(EventName.REFRESH_GRAIL);
    }

    private takeOff(): void {
        HeroProxy.instance.changeGrail(this._ui.vo.owner!, null);
        this.setVisible(false);
        this.leavePage();
        // Sent last, when the hero has already given up the grail, so listeners read the new
        // state.
        EventManager.dispatchEvent(EventName.REFRESH_GRAIL);
    }

    private refresh(): void {
        // The event can arrive while the window is closed.
        if (this.isOpen) this._ui.refresh();
    }

    override close(): void {
        super.close();
        this.leavePage();
    }

    private leavePage(): void {
        // Can be repeated without effect, because the page is forgotten after the first call.
        this.page?.close();
        this.page = null;
    }

    override destroy(): void {
        // Object.values skips the gaps: with tabs 0 and 2 visited it yields two pages and no
        // undefined.
        for (const page of Object.values(this.pages)) page.destroy();
        this.chooser?.destroy();
        super.destroy();
    }
}
