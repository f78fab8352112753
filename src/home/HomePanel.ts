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
        if (nameType !== "btnTask") this.task?.hideAll();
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

    /** Only sets a flag: the badges are recalculated at most once a frame, and only while the town is visible. */
    refreshDot(): void {
        this.stale = true;
    }

    update(): void {
        this._ui.showRest(TimeProxy.instance.rank);
        if (!Layers.frameLayer.visible) {
            this.isCovered = true;
            return;
        }
        this._ui.walker.update();
        this.checkWindows();
        if (!this.stale) return;
        this.stale = false;
        this._ui.refreshDot();
        this._ui.refreshTask();
        if (this.leads && !GuideManager.instance.isLeading) this.guide.lead();
    }

    /** Once no window is open, the arrow returns, which hid when the player opened one, and a new day's activities show. */
    private checkWindows(): void {
        const wasCovered = this.isCovered;
        this.isCovered = Layers.popLayer.children.some(({ visible }) => visible);
        if (this.isCovered) return;
        if (wasCovered) this.stale = true;
        // this destroys the windows of the buttons that it replaces
        if (!this.newDay) return;
        this.newDay = false;
        this._ui.activities.layout();
    }

    override destroy(): void {
        super.destroy();
        this.windows.destroy();
        this.task?.destroy();
        this.task = null;
    }
}
