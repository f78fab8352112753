/*
 * Builds the handlers of the dated activities from the activity rows and drives them together
 * through new game, load, save and daily refresh. The configs setter has to run first, because the
 * handlers do not exist until then and those steps read them. SoloProxy is not one of the
 * handlers, but it is started, loaded, saved and refreshed beside them, with its data in the same
 * section under its own label.
 */
import { Activity } from "../../config/ids/Activity";
import type { ActivityInforVO } from "../../config/pay/ActivityInforVO";
import { must } from "../../config/row";
import { once, single } from "../../engine/single";
import { SoloProxy } from "../duel/SoloProxy";
import type { Holder } from "../Holder";
import { GridBox_Data_Handler } from "./GridBox_Data_Handler";
import { HellGrow_Data_Handler } from "./HellGrow_Data_Handler";
import { Party_Data_Handler } from "./Party_Data_Handler";
import { PayReward_Data_Handler } from "./PayReward_Data_Handler";
import { Roulette_Data_Handler } from "./Roulette_Data_Handler";

/** The dated activities. Each keeps its state under the label of its row, so that a new label starts it afresh. */
export class ActivityProxy implements Holder {
    static get instance(): ActivityProxy {
        return single(ActivityProxy);
    }

    roulette!: Roulette_Data_Handler;
    pay!: PayReward_Data_Handler;
    grid!: GridBox_Data_Handler;
    party!: Party_Data_Handler;
    hellGrow!: HellGrow_Data_Handler;
    private rows: ActivityInforVO[] = [];

    constructor() {
        once(ActivityProxy);
    }

    set configs(rows: ActivityInforVO[]) {
        // Stored before the handlers are built, because activity() finds its rows through getInfo.
        // Setting configs again replaces the handlers together with the state they held.
        this.rows = rows;
        const activity = (id: Activity): ActivityInforVO => must(this.getInfo(id), "activity_time", id);
        this.roulette = new Roulette_Data_Handler(activity(Activity.ROULETTE));
        this.pay = new PayReward_Data_Handler(activity(Activity.PAY_REWARD));
        this.grid = new GridBox_Data_Handler(activity(Activity.GRID_BOX));
        this.party = new Party_Data_Handler(activity(Activity.PARTY));
        this.hellGrow = new HellGrow_Data_Handler(activity(Activity.HELL_GROW));
    }

    startNew(): void {
        for (const handler of this.handlers) handler.startNew();
        SoloProxy.instance.startNew();
    }

    set loadData(section: Record<string, string> | null | undefined) {
        // Reset first, so that a missing section or a label absent from the save leaves a fresh
        // activity and not the state of an earlier load.
        this.startNew();
        if (!section) return;
        for (const handler of this.handlers) {
            const text = section[handler.baseInfo.label];
            // A roulette with no prize taken saves an empty text, which is skipped here; the reset
            // above has already put it in that state.
            if (text) handler.loadData = text;
        }
        SoloProxy.instance.loadData = section[SoloProxy.instance.storeLabel];
    }

    get saveData(): Record<string, string> {
        return Object.fromEntries([
            ...this.handlers.map(handler => [handler.baseInfo.label, handler.saveData]),
            [SoloProxy.instance.storeLabel, SoloProxy.instance.saveData],
        ]);
    }

    dailyRefresh(): void {
        // The pay and hellGrow handlers stay out, since their rewards are taken once each and not
        // once a day.
        for (const holder of [this.roulette, this.grid, this.party, SoloProxy.instance]) holder.dailyRefresh();
    }

    getInfo(id: Activity): ActivityInforVO | null {
        return this.rows.find(row => row.id === id) ?? null;
    }

    /** In the order of the save. */
    private get handlers() {
        return [this.roulette, this.grid, this.pay, this.party, this.hellGrow];
    }
}
