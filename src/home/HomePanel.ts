import { EventName } from "../core/EventName";
import type { IRender } from "../core/IRender";
import { Layers } from "../core/Layers";
import type { PanelEvent } from "../core/PanelEvent";
import { ScenePanel } from "../core/panel/ScenePanel";
import { GuideManager } from "../mission/guide/GuideManager";
import { TimeProxy } from "../net/clock/TimeProxy";
import { HomeTaskHandler } from "./HomeTaskHandler";
import { HomeUI } from "./HomeUI";
import { openModule, prepareModules, type TownButton } from "./modules";
import { WindowSet } from "./WindowSet";

/** The town, from which every window of the game is reached. */
export class HomePanel extends ScenePanel<HomeUI> implements IRender {
    protected override readonly view = HomeUI;
    private readonly windows = new WindowSet();
    private task: HomeTaskHandler | null = null;
    /** The badges have to be recalculated. */
    private stale = false;
    private leads = false;
    /** A new day has begun, and the activity buttons are not refreshed yet. */
    private newDay = false;
    /** A window is open. */
    private isCovered = false;

    constructor() {
        super(false);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        prepareModules();
    }

    override layout(): void {
        super.layout();
        this._ui.label = "HomeUI";
        this.animate("always");
        for (const change of [EventName.REFRESH_RED_DOT, EventName.REFRESH_ASSET]) this.listen(change, this.refreshDot);
        this.listen(EventName.NEW_DAY, () => {
            this.newDay = true;
        });
    }

    override onPanel({ nameType }: PanelEvent<HomeUI>): void {
        this.showModule(nameType as TownButton | "btnTask");
    }

    private get guide(): HomeTaskHandler {
        this.task ??= new HomeTaskHandler(this._ui);
        return this.task;
    }

    /** Shows the arrow to the next task, and moves it on when the task changes, except while a guide is running. */
    lead(): void {
        this.leads = this.stale = true;
    }

    /** Opens what belongs to a button of the town, or says why not. */
    showModule(name: TownButton | "btnTask", args?: unknown[]): void {
        if (name === "btnTask") {
            this.guide.check();
            return;
        }
        openModule(name, this.windows, args);
    }

    /** Only sets a flag: the badges are recalculated at most once a frame. */
    refreshDot(): void {
        this.stale = true;
    }

    /** What changes waits until no window is open: the badges, the arrow, and activity buttons, whose windows go with them. */
    update(): void {
        this._ui.showRest(TimeProxy.instance.rank);
        const wasCovered = this.isCovered;
        this.isCovered = !Layers.frameLayer.visible || Layers.popLayer.children.some(({ visible }) => visible);
        if (this.isCovered && !wasCovered) this.task?.hideAll();
        if (Layers.frameLayer.visible) this._ui.walker.update();
        if (this.isCovered) return;
        if (this.newDay) this._ui.activities.layout();
        this.newDay = false;
        if (!this.stale && !wasCovered) return;
        this.stale = false;
        this._ui.refreshDot();
        this._ui.refreshTask();
        if (this.leads && !GuideManager.instance.isLeading) this.guide.lead();
    }

    override destroy(): void {
        super.destroy();
        this.windows.destroy();
        this.task?.destroy();
        this.task = null;
    }
}
